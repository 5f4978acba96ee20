/*
 * Checks the cutting of long texts for speech, and where speech resumes after a break.
 */
import { expect, test } from 'vitest'
import { piecesOf, restAfter } from './piecesOf'
import { timeToSay } from './timeToSay'

test.each([
  ['whole sentences', 'She waited. “Why?” he asked. '.repeat(40), /[.?”] $/],
  ['Chinese sentences', '她在桥上等着。灯灭了。'.repeat(40), /。$/],
  ['words of an endless sentence', 'and then '.repeat(200), /\b $/],
])('a long text is said in %s, and whole', (_, text, end) => {
  const pieces = piecesOf(text)
  expect(pieces.join('')).toBe(text)
  // An empty list means that no piece lasts over 15 seconds or ends inside a sentence or word.
  expect(pieces.filter((piece) => timeToSay(piece) > 15 || !end.test(piece))).toEqual([])
  // Not word by word.
  expect(pieces.length).toBeLessThan((timeToSay(text) / 15) * 1.5 + 1)
})

test('where speech broke off, it goes on with the sentence that was being said', () => {
  const text = 'She waited. The lamps went out. Nobody came.'
  expect(restAfter(text, 0)).toBe(text)
  // 16 letters take 1 second. The first sentence uses 0.75 of it, so the break falls in the
  // second, which is kept whole.
  expect(restAfter(text, timeToSay('She waited. The '))).toBe('The lamps went out. Nobody came.')
  expect(restAfter(text, 60)).toBe('')
})
