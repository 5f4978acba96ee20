/*
 * Checks what the daily check-in computes: milestones, the week's row, the subtitle, the reel of a
 * chest and the expiry of bonus credits. Clock and chance are passed in, so every result is fixed.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { expiriesOf, tempScoreExpiryDays } from './expiry'
import { tiers } from './pools'
import { milestonesOf, subtitleOf, weekOf } from './progress'
import { reelOf } from './reel'

// Milestones and subtitles are translated, so their texts must be there first.
beforeAll(() => loadTexts(['checkin']))

/**
 * A streak that has never been broken; from the seventh day on, the whole week is ticked.
 */
const progress = (cycleDays: number, checkedInToday = false) => ({
  cycleDays,
  checkedInToday,
  cumulativeDays: cycleDays,
  weekProgress: Array.from({ length: 7 }, (_, day) => day < cycleDays),
})

test.each([
  [0, 'next locked locked locked'],
  [6, 'active next locked locked'],
  [7, 'done next locked locked'],
  [28, 'done done done done'],
])('after %d days the milestones are %s', (days, states) => {
  expect(
    milestonesOf(progress(days))
      .map(({ state }) => state)
      .join(' '),
  ).toBe(states)
})

// After 4 days without today's check-in, today is the fifth place. Wednesday stands there, so the
// row begins on a Saturday, and 3 of the 6 gaps are filled.
test.each([
  [0, false, 'WTFSSMT', 0, '0%'],
  [1, true, 'WTFSSMT', -1, '0%'],
  [4, false, 'SSMTWTF', 4, '50%'],
  [7, true, 'TFSSMTW', -1, '100%'],
])('on a Wednesday after %d days (checked in: %s) the week reads %s', (...given) => {
  const [days, isDone, letters, today, filled] = given
  const week = weekOf(progress(days, isDone), new Date('2026-03-04T12:00:00Z'))
  expect(week.days.map(({ letter }) => letter).join('')).toBe(letters)
  expect(week.days.findIndex(({ state }) => state === 'today')).toBe(today)
  expect(week.filled).toBe(filled)
})

test('the subtitle tells what comes next', () => {
  // Built from local parts because the subtitle prints the local date, while the week above reads
  // the UTC day.
  const now = new Date(2026, 2, 7)
  expect(subtitleOf(progress(0), now)).toContain('start your streak')
  expect(subtitleOf(progress(2), now)).toContain('3-day streak')
  expect(subtitleOf(progress(5, true), now)).toBe('✓ Signed today (3/7) · 2 more days to D7')
  expect(subtitleOf(progress(28, true), now)).toContain('Cycle complete')
})

// The chances fall on different sides of the limits at which the reel picks other tiles.
test.each([0, 0.3, 0.5, 0.7, 0.999])(
  'a reel always stops at what was won (chance %d)',
  (chance) => {
    for (const tier of tiers) {
      const { tiles, stop } = reelOf('weekly', tier, () => chance)
      expect(tiles[stop]!.tier).toBe(tier)
      expect(tiles.every(Boolean)).toBe(true)
      // 20 lead tiles, 1 to 3 of approach and 1 or 2 near misses come before the stop; the prize
      // and 6 more tiles follow.
      expect(stop).toBeGreaterThanOrEqual(22)
      expect(stop).toBeLessThanOrEqual(25)
      expect(tiles).toHaveLength(stop + 7)
    }
    // A tier that isn't in the pool stops at the lowest prize instead of at an empty place.
    const unknown = reelOf('weekly', 'mythic' as never, () => chance)
    expect(unknown.tiles[unknown.stop]!.tier).toBe('common')
  },
)

test('bonus credits tell when they go', () => {
  const now = new Date(2026, 2, 7, 12)
  const batch = (remaining: number, day: number) => ({
    source: 'checkin',
    amount: 50,
    remaining,
    expiresAt: new Date(2026, 2, day, 23).getTime(),
  })
  // The batches are given out of order, and the one of the 8th ends after tonight's midnight.
  expect(expiriesOf([batch(10, 8), batch(40, 7)], now)).toEqual({
    tonight: 40,
    nearest: { amount: 40, date: '3/7' },
  })
  expect(expiriesOf([], now)).toEqual({ tonight: 0, nearest: undefined })
})

test.each([
  [undefined, 0],
  ['never', 0],
  [-1, 0],
  [1, 1],
  [24 * 3600_000, 1],
  [24 * 3600_000 + 1, 2],
])('%s ms from now is %d days', (left, days) => {
  // Numbers are offsets from the fixed time 1e12; other values go in as they are.
  expect(tempScoreExpiryDays(typeof left === 'number' ? 1e12 + left : left, 1e12)).toBe(days)
})
