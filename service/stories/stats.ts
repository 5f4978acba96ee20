import { randomUUID } from 'node:crypto'
import type { LocaleCode } from '@/i18n'
import { statColorOf } from '@/stories/premise'
import type { CharacterStats, Memory } from '@/stories/session/stats'
import type { StatChange } from '@/stories/session/timeline'
import { wordsIn, type Words } from '../frame/words'
import type { DeletedStory } from './deletedStory'
import type { StatSystem } from './premise'

/** Values by role and by the key of the stat. */
export type PlayStats = Record<string, Record<string, number>>

/** A change as it is kept: readable in whatever language the reader has later. */
export interface StoredChange {
  roleId: string
  stat: string
  delta: number
  value: number
  /** Of the stage that was reached. */
  stage?: number
}

export const highestValue = 100

/** Names change with the language, and when an author wants it. Readers' values stay. */
export const keyOfStat = ({ key, name }: StatSystem) => key ?? wordsIn('en', name)

/** What a model reads and writes, whichever language it tells in. */
export const nameForModel = ({ name }: StatSystem) => wordsIn('en', name)

/**
 * The stats as their author has changed them. Each keeps the key of its namesake; with as many as
 * before, those that are left were renamed.
 */
export function withKeys(stats: StatSystem[], former: StatSystem[]): StatSystem[] {
  const left = [...former]
  const namesakes = stats.map((stat) => {
    const place = left.findIndex((one) => areNamesakes(one, stat))
    return place < 0 ? undefined : left.splice(place, 1)[0]
  })
  const renamed = stats.length === former.length ? left : []
  const keys = namesakes.map((one) => one ?? renamed.shift()).map((one) => one && keyOfStat(one))
  return stats.map((stat, place) => {
    const isTaken = keys.includes(keyOfStat(stat))
    return { ...stat, key: keys[place] ?? (isTaken ? randomUUID() : undefined) }
  })
}

const namesOf = ({ name }: StatSystem) =>
  typeof name === 'string' ? [name] : Object.values(name ?? {})
const areNamesakes = (one: StatSystem, other: StatSystem) =>
  namesOf(one).some((name) => namesOf(other).includes(name))

export const stageAt = ({ stages }: StatSystem, value: number) =>
  Math.min(stages.length - 1, Math.floor((value / highestValue) * stages.length))

/** An author may call a stat anything, `constructor` too. */
export const valueOf = (stats: PlayStats, roleId: string, key: string): number =>
  new Map(Object.entries(stats[roleId] ?? {})).get(key) ?? 0

/** What the reader is told of every role. */
export function statsFor(
  language: LocaleCode,
  { cast, statSystems }: DeletedStory,
  stats: PlayStats = {},
  memories: Record<string, Memory[]> = {},
): CharacterStats {
  const inWords = (words?: Words) => (words ? wordsIn(language, words) : '')
  return Object.fromEntries(
    cast.map(({ roleId }) => {
      const named = statSystems.map((system) => {
        const value = valueOf(stats, roleId, keyOfStat(system))
        return [
          inWords(system.name),
          { value, stage: inWords(system.stages[stageAt(system, value)]) },
        ]
      })
      const remembered = memories[roleId] && { _memories: memories[roleId] }
      return [roleId, { ...Object.fromEntries(named), ...remembered }]
    }),
  )
}

export function changesFor(
  language: LocaleCode,
  { statSystems }: DeletedStory,
  changes: StoredChange[],
): StatChange[] {
  return changes.flatMap(({ roleId, stat, delta, value, stage }) => {
    const system = statSystems.find((one) => keyOfStat(one) === stat)
    if (!system) return []
    return {
      name: wordsIn(language, system.name),
      delta,
      value,
      characterId: roleId,
      stage: stage === undefined ? '' : wordsIn(language, system.stages[stage] ?? ''),
      color: statColorOf(system.color),
    }
  })
}
