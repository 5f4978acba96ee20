/*
 * Writes a day for the reader, leaves unreadable text alone and gives nothing for null.
 */
import { expect, test } from 'vitest'
import { localDate } from './localDate'

test.each([
  ['2026-03-07T12:00:00', '3/7/2026'],
  ['soon', 'soon'],
  [null, ''],
  [undefined, ''],
])('%s is written "%s"', (time, written) => expect(localDate(time)).toBe(written))
