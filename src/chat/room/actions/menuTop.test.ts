/*
 * Checks where a menu 200 pixels high opens. With the finger at 200 on a screen of 300, that is
 * 300 - 200 - 10 = 90.
 */
import { expect, test } from 'vitest'
import { menuTop } from './menuTop'

test.each([
  ['near the top, below the finger', 150, 800, 170],
  ['near the end, above it', 700, 800, 480],
  ['on a low screen, pulled up', 200, 300, 90],
  ['on a screen that it fills, at the top', 100, 205, 10],
])('%s', (_, finger, screen, top) => expect(menuTop(finger, 200, screen)).toBe(top))
