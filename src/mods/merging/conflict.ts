import type { Conflict, TextSpan } from '../contributions/mergePlan'
import { changesBetween, mostEdits, type Change } from './changes'

/**
 * Two texts for one place, with the words in which they differ. The more such places, the fewer edits
 * are looked for in each: the work grows with the square.
 */
export function conflictOf(mine: string, theirs: string, places = 1): Conflict {
  const most = Math.min(mostEdits, (2 * mostEdits) / Math.sqrt(places))
  const changes = changesBetween(wordsOf(mine), wordsOf(theirs), most)
  const spans = (side: 'removed' | 'added') =>
    spansOf(changes.filter(({ kind }) => kind === 'equal' || kind === side))
  return {
    type: 'conflict',
    mine,
    theirs,
    mineWordSpans: spans('removed'),
    theirsWordSpans: spans('added'),
  }
}

/** Scripts without spaces are compared sign by sign. */
const wordsOf = (text: string) => text.match(/[\p{Script=Latin}\p{N}']+|\s+|./gsu) ?? []

function spansOf(words: Change[]): TextSpan[] {
  const spans: TextSpan[] = []
  let at = 0
  for (const { kind, value } of words) {
    const [start, end] = [at, (at += [...value].length)]
    const last = spans.at(-1)
    if (kind === 'equal') continue
    if (last?.end === start) last.end = end
    else spans.push({ start, end })
  }
  return spans
}
