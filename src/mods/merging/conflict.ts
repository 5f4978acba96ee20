import type { Conflict, TextSpan } from '../contributions/mergePlan'
import { changesBetween, type Change } from './changes'

/** Two texts for one place, with the words in which they differ. */
export function conflictOf(mine: string, theirs: string): Conflict {
  const changes = changesBetween(wordsOf(mine), wordsOf(theirs))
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
