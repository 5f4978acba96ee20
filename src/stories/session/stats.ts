import { readJson } from '../premise'
import type { StatChange } from './timeline'

interface Stat {
  value?: number
  stage?: string
}

/** What a character remembers of the reader. */
export interface Memory {
  text: string
  tag?: string
  time?: string
  color?: string
}

type NamedStats = Record<string, Stat> & { _memories?: Memory[] }

/** By character: its stats by their names, or the one that the story names. */
export type CharacterStats = Record<string, NamedStats | Stat>

export interface ShownStat {
  name: string
  value: number
  stage: string
}

/** Undefined when it can't be read. */
export function readStats(sent: unknown): CharacterStats | undefined {
  const read = readJson(sent)
  return typeof read === 'object' && read !== null ? (read as CharacterStats) : undefined
}

const isSingle = (stats: NamedStats | Stat): stats is Stat =>
  typeof stats.value === 'number' || typeof stats.stage === 'string'

/** A story with a single stat names it itself; nothing else about a character is one. */
export function statsOf(all: CharacterStats, id: string, singleName: string): ShownStat[] {
  const stats = all[id]
  if (!stats) return []
  const named = isSingle(stats) ? { [singleName]: stats } : stats
  return Object.entries(named)
    .filter(([name]) => name !== '_memories')
    .map(([name, stat]) => {
      const { value = 0, stage = '' } = stat as Stat
      return { name, value, stage }
    })
}

/** How close the character is to the reader: the stage of its first stat. */
export const stageOf = (all: CharacterStats, id = ''): string =>
  statsOf(all, id, '')[0]?.stage ?? ''

export function memoriesOf(all: CharacterStats, id: string): Memory[] {
  const { _memories: memories } = (all[id] ?? {}) as NamedStats
  return Array.isArray(memories) ? memories : []
}

export function valueOf(all: CharacterStats, id: string, name: string): number {
  const stats = all[id]
  if (!stats) return 0
  return (isSingle(stats) ? stats.value : stats[name]?.value) ?? 0
}

/** The stats after changes that came without them. */
export function withChanges(all: CharacterStats, changes: StatChange[]): CharacterStats {
  const next = JSON.parse(JSON.stringify(all)) as CharacterStats
  for (const { characterId, name, value, stage } of changes) {
    if (value === null) continue
    const stats = (next[characterId] ??= {})
    const stat: Stat = isSingle(stats) ? stats : ((stats as NamedStats)[name] ??= {})
    stat.value = value
    if (stage) stat.stage = stage
  }
  return next
}
