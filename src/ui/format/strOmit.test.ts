/*
 * The family emoji takes 8 units, 2 to 9: a limit of 5 drops it, 10 keeps it whole.
 */
import { expect, test } from 'vitest'
import { strOmit } from './strOmit'

test.each([
  ['0123456789', 10, '0123456789'],
  ['0123456789', 9, '012345678…'],
  ['ab👨‍👩‍👧 and more', 2, 'ab…'],
  ['ab👨‍👩‍👧 and more', 5, 'ab…'],
  ['ab👨‍👩‍👧 and more', 10, 'ab👨‍👩‍👧…'],
  [undefined, 5, ''],
])('%s in %d units is %s', (text, length, expected) => {
  expect(strOmit(text, length)).toBe(expected)
})
