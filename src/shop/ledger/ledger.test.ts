/*
 * Checks the pure helpers of the ledger: the words for batches, the query made from a period, and
 * the heights and labels of bars. No component or request is involved.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { countdownTo, expiryOf, isUrgent, sourceName } from './batches'
import { barsOf } from './chart'
import { queryOf } from './period'

// The expectations are the real texts, so these must be there before the first test.
beforeAll(() => loadTexts(['points']))

const hour = 3600_000

test.each([
  [-1, 'Expired', true],
  [hour / 2, '0h', true],
  [23 * hour, '23h', true],
  [50 * hour, '2d 2h', false],
])('%d ms before they go, bonus credits say %s', (left, words, urgent) => {
  // A fixed `now` goes in, so the real clock has no say in the result.
  expect(countdownTo(1e12 + left, 1e12)).toBe(words)
  expect(isUrgent(1e12 + left, 1e12)).toBe(urgent)
})

test('a batch names its source and its end', () => {
  expect(sourceName('milestone_14')).toBe('Two-week milestone')
  expect(sourceName('gift')).toBe('gift')
  // Built from local parts and read back in local time, so it holds in every time zone.
  expect(expiryOf(new Date(2026, 2, 7, 9, 5).getTime())).toBe('3/7 09:05')
})

test('a period ends with its last day', () => {
  const { startTime, endTime } = queryOf({ range: { first: '2026-03-07', last: '2026-03-07' } })
  expect(new Date(startTime!)).toEqual(new Date(2026, 2, 7))
  expect(new Date(endTime!)).toEqual(new Date(2026, 2, 7, 23, 59, 59))
  expect(queryOf({ preset: 'last3Days' })).not.toHaveProperty('startTime')
})

test('bars share their height, and nothing is a small one', () => {
  const bucket = (date: string, income: number, expense: number) => ({ date, income, expense })
  // The greatest value, 100, gets the full 50 px, so 50 gets 25. Zeros are raised to 2 px.
  const bars = barsOf([bucket('2026-03-07 09', 100, 50), bucket('2026-03-08', 0, 0)])
  expect(bars.map(({ heights, labels }) => [heights, labels])).toEqual([
    [
      [50, 25],
      ['09:00', '3/7'],
    ],
    [[2, 2], ['3/8']],
  ])
})
