/*
 * Works out what a finished turn does to a play-through, and stores nothing itself. The changes
 * that the writer asked for first become new stats and a list of real differences; that list, once
 * it is in the turn, decides who remembers what the reader wrote.
 */
import type { Outcome } from '../writer/storyWriter'
import type { PlayThrough } from '../playThrough'
import type { Premise } from '../premise'
import { highestValue, keyOfStat, stageAt, valueOf, type StoredChange } from '../stats'
import type { StoryTurn } from '../turn'

/** The stats after a turn, and what changed. */
export function applied(
  { changes }: Outcome,
  { statSystems }: Premise,
  before: PlayThrough['stats'] = {},
) {
  const stats = structuredClone(before)
  const made: StoredChange[] = []
  for (const { roleId, stat, by } of changes) {
    const system = statSystems.find((one) => keyOfStat(one) === stat)
    if (!system) continue
    const old = valueOf(stats, roleId, stat)
    // Rounded first, then kept between 0 and highestValue. From 3, a change of -5.4 counts as -5
    // and ends at 0, so the delta kept is -3.
    const value = Math.max(0, Math.min(highestValue, old + Math.round(by)))
    if (value === old) continue
    stats[roleId] = { ...stats[roleId], [stat]: value }
    const [from, to] = [stageAt(system, old), stageAt(system, value)]
    made.push({ roleId, stat, delta: value - old, value, stage: to === from ? undefined : to })
  }
  return { stats, changes: made }
}

/** How much of what the reader wrote a role remembers. */
const longestMemory = 120
const mostMemories = 8

export function afterTurn(
  playThrough: PlayThrough,
  { number, changes }: StoryTurn,
  stats: PlayThrough['stats'],
  input: string,
): PlayThrough {
  const memories = { ...playThrough.memories }
  // By signed delta, so +2 comes before -8, and the first of equals wins. The turn's own list
  // keeps its order.
  const [strongest] = changes.toSorted((one, other) => other.delta - one.delta)
  if (input && strongest)
    memories[strongest.roleId] = [
      { text: input.slice(0, longestMemory), time: `#${number}` },
      ...(memories[strongest.roleId] ?? []),
    ].slice(0, mostMemories)
  const lastActiveTime = new Date().toISOString()
  return { ...playThrough, stats, memories, currentTurn: number, lastActiveTime }
}
