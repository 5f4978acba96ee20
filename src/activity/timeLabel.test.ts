/*
 * Checks timeLabel on both sides of its limits, with each time given as milliseconds and as ISO
 * text.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { timeLabel } from './timeLabel'

vi.mock('@/i18n', () => ({
  t: (key: string, { n = '' } = {}) => key.replace('interaction.time', '') + n,
}))
/**
 * Months count from 0, so this is 14 March. Noon keeps seven days earlier on 3/7 even if a clock
 * change shifts the hour.
 */
const now = new Date(2026, 2, 14, 12).getTime()
beforeEach(() => void vi.useFakeTimers({ now }))
afterEach(() => void vi.useRealTimers())

const minute = 60_000
const day = 24 * 60 * minute

test.each([
  [-5 * minute, 'JustNow'],
  [minute - 1, 'JustNow'],
  [minute, 'Minutes1'],
  [60 * minute - 1, 'Minutes59'],
  [60 * minute, 'Hours1'],
  [day, 'Days1'],
  [7 * day - 1, 'Days6'],
  [7 * day, '3/7'],
])('%i ms ago is %s', (passed, label) => {
  expect(timeLabel(now - passed)).toBe(label)
  expect(timeLabel(new Date(now - passed).toISOString())).toBe(label)
})

test('no time has no label', () => {
  // 0 counts as no time, not as 1970.
  expect([undefined, 0, '', 'soon'].map(timeLabel)).toEqual(['', '', '', ''])
})
