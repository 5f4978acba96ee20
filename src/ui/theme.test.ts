/*
 * Pins resolveMode to a table of choice, system theme and hour. Rows lie on both sides of 6, 18
 * and 23 o'clock, where a wrong comparison would show.
 */
import { expect, test } from 'vitest'
import { resolveMode } from './theme'

test.each([
  ['system', undefined, 17, 'light'],
  ['system', undefined, 18, 'dark'],
  ['system', undefined, 22, 'dark'],
  ['system', undefined, 23, 'midnight'],
  ['system', undefined, 5, 'midnight'],
  ['system', undefined, 6, 'light'],
  ['system', 'dark', 12, 'dark'],
  ['system', 'dark', 2, 'midnight'],
  ['system', 'light', 2, 'light'],
  ['light', 'dark', 2, 'light'],
] as const)('mode %s with system %s at %i h is %s', (mode, system, hour, look) => {
  expect(resolveMode(mode, system, hour)).toBe(look)
})
