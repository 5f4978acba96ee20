import { leastTalk, roomForPrompt, roomForTalk } from '../../../model/context'
import { sizeOfLine } from '../../../model/tokens'
import { ownContext } from '../../settings/ownModels'
import type { Task } from '../writer'
import { sizeOfNotebook } from './notebook'
import type { Section } from './section'
import { recapIn } from './talk'

/** How many tokens each part of a prompt may take beside the rules. */
export interface TokenBudget {
  notebook: number
  recap: number
  lore: number
  memories: number
  talk: number
}

/** What a recap, and each kind of asides, may take of all that a model holds. */
export const partOfRecap = 1 / 8
const partOfAsides = 1 / 16
/** Where nobody tells how much a model holds: some servers cut what is too long without a word. */
const usualAsides = 1024

/** What memories and lore may take, each by itself. */
export const roomForAsides = (holds?: number) => (holds ? holds * partOfAsides : usualAsides)

/**
 * The room for lore and memories is kept free, however little they need at the moment: if the talk
 * took it, each entry that comes up would move the talk’s beginning, and call for a recap.
 */
export function budgetFor(task: Task, rules: readonly Section[]): TokenBudget {
  const { holds, memories } = task
  const asides = roomForAsides(holds)
  if (!holds)
    return { notebook: Infinity, recap: Infinity, lore: asides, memories: asides, talk: Infinity }
  const recap = Math.min(holds * partOfRecap, sizeOf(recapIn(task, Infinity)))
  const talk = holds * leastTalk
  let taken = sizeOf(rules) + recap + talk
  const take = (wanted: number) => {
    const room = Math.max(0, Math.min(wanted, roomForPrompt(holds) - taken))
    taken += room
    return room
  }
  // Where it gets tight, the last of these gives way first.
  return {
    recap,
    notebook: take(sizeOfNotebook(task)),
    lore: take(asides),
    memories: take(memories?.length ? asides : 0),
    talk: Math.min(ownContext(task.settings, holds).tokens, talk + roomForTalk(holds, taken)),
  }
}

/** Of a long character something is told in any case. */
const leastCharacter = 1 / 8

/**
 * What the other rules leave to a character beside a talk and its recap. It is the same for every
 * reply: else each prompt would be cut elsewhere, and read anew.
 */
export function roomForCharacter({ holds }: Task, rules: readonly Section[]): number {
  if (!holds) return Infinity
  const taken = sizeOf(rules) + holds * (leastTalk + partOfRecap)
  return Math.max(holds * leastCharacter, roomForTalk(holds, taken))
}

export const sizeOf = (sections: readonly Section[]) =>
  sections.reduce((sum, { text }) => sum + sizeOfLine(text), 0)

/** As many sections as there is room for, each whole. What is wanted most comes first. */
export function fitting<Told extends Section>(wanted: readonly Told[], room: number): Told[] {
  let left = room
  return wanted.filter(({ text }) => {
    const size = sizeOfLine(text)
    if (!text || size > left) return false
    left -= size
    return true
  })
}
