import { diffArrays } from 'diff/lib/diff/array.js'

/** A line, a word or a character of two texts, and which of them has it. */
export interface Change {
  kind: 'equal' | 'removed' | 'added'
  value: string
}

/** Two texts that differ from beginning to end would otherwise stop the page. */
export const mostEdits = 1000

/**
 * The shortest way from one list to the other. What goes stands before what comes. Where the way is
 * too long, all between the common beginning and the common end counts as changed.
 */
export function changesBetween(
  before: readonly string[],
  after: readonly string[],
  maxEditLength = mostEdits,
): Change[] {
  const runs = diffArrays([...before], [...after], { maxEditLength }) ?? endsOf(before, after)
  return runs.flatMap(({ removed, added, value }) => {
    const kind = removed ? 'removed' : added ? 'added' : 'equal'
    return value.map((one) => ({ kind, value: one }) as const)
  })
}

function endsOf(before: readonly string[], after: readonly string[]) {
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++
  const run = (list: readonly string[], removed = false, added = false) => ({
    value: list.slice(start, list.length - end),
    removed,
    added,
  })
  return [
    { value: before.slice(0, start), removed: false, added: false },
    run(before, true),
    run(after, false, true),
    { value: before.slice(before.length - end), removed: false, added: false },
  ]
}
