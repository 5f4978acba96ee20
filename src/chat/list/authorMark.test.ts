/*
 * Checks the letter and colour that stand for an author, with empty names and keys among the
 * cases.
 */
import { expect, test } from 'vitest'
import { authorFallbackColor, authorMonogram } from './authorMark'

test.each([
  ['ann', 'A'],
  ['élan', 'é'],
  ['', '·'],
  ['🦊 fox', '🦊'],
])('%s is marked by %s', (name, mark) => expect(authorMonogram(name)).toBe(mark))

// The code of `abc` is 96354, which 6 divides evenly, so it gets the first colour like the empty
// key.
test.each([
  ['', '#7c3aed'],
  ['abc', '#7c3aed'],
  ['author_1024', '#0ea5e9'],
])('the author %s has the colour %s', (key, colour) =>
  expect(authorFallbackColor(key)).toBe(colour),
)
