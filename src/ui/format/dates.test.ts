/*
 * Checks the long form, and how the short one grows the further its date is from now.
 */
import { expect, test } from 'vitest'
import { formatDate, formatSimpleDate, formatTimestamp } from './dates'

/**
 * Months count from 0: this is 7 March, in local time.
 */
const morning = new Date(2024, 2, 7, 9, 5, 3)

test('long dates are complete', () => {
  expect(formatTimestamp(morning.getTime() / 1000)).toBe('2024-03-07 09:05:03')
  expect(formatDate('no date')).toBe('')
})

test.each([
  [new Date(2024, 2, 7, 23), '09:05'],
  [new Date(2024, 5, 1), '3-7 09:05'],
  [new Date(2025, 2, 7), '2024-3-7 09:05'],
])('short dates say what %o leaves open', (now, text) => {
  expect(formatSimpleDate(morning, now)).toBe(text)
})
