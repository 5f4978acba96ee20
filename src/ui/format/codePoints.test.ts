/*
 * The emoji takes two UTF-16 units and still counts once; null counts as empty, a negative limit
 * as 0.
 */
import { expect, test } from 'vitest'
import { countUnicodeCodePoints, truncateUnicodeCodePoints } from './codePoints'

test('an emoji counts once and is never cut', () => {
  expect(countUnicodeCodePoints('a😀b')).toBe(3)
  expect(countUnicodeCodePoints(null)).toBe(0)
  expect(truncateUnicodeCodePoints('a😀b', 2)).toBe('a😀')
  expect(truncateUnicodeCodePoints('a😀b', -5)).toBe('')
})
