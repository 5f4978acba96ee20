import type { LocaleCode } from '@/i18n'
import { statColorOf } from '@/stories/premise'
import type { CharacterStats, Memory } from '@/stories/session/stats'
import type { StatChange } from '@/stories/session/timeline'
import { wordsIn, type Words } from '../frame/words'
import type { Premise, StatSystem } from './premise'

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

/** Names change with the language, so that a stat is kept by one of them. */
export const keyOfStat = ({ name }: StatSystem) => (typeof name === 'string' ? name : name.en)

export const stageAt = ({ stages }: StatSystem, value: number) =>
  Math.min(stages.length - 1, Math.floor((value / highestValue) * stages.length))

/** What the reader is told of every role. */
export function statsFor(
  language: LocaleCode,
  { cast, statSystems }: Premise,
  stats: PlayStats = {},
  memories: Record<string, Memory[]> = {},
): CharacterStats {
  const inWords = (words?: Words) => (words ? wordsIn(language, words) : '')
  return Object.fromEntries(
    cast.map(({ roleId }) => {
      const named = statSystems.map((system) => {
        const value = stats[roleId]?.[keyOfStat(system)] ?? 0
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
  { statSystems }: Premise,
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
