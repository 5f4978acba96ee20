/*
 * Holds the league rules to exact results at their edges, such as the last second of a day or the
 * first rank off the board. The countdown cases compare translated text, so the English texts are
 * loaded before them.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts, setLocale } from '@/i18n'
import {
  countdownText,
  formatPeriodKey,
  holdsRank,
  isRanked,
  progressPercent,
  rewardSlots,
  totalPool,
} from './league'

beforeAll(async () => {
  await setLocale('en')
  await loadTexts(['sharing'])
})

const now = new Date(2026, 0, 30, 12).getTime()

// A start still ahead is looked at before the end, so the second case hasn't ended. One second
// left rounds up to 1 day, 36 hours to 2.
test.each([
  [undefined, 'Ends soon'],
  [{ startTime: '2026-02-01 00:00:00', endTime: '2026-01-01 00:00:00' }, 'Event Starting Soon'],
  [{ endTime: '2026-01-30 12:00:01' }, '1d until'],
  [{ endTime: '2026-02-01 00:00:00' }, '2d until'],
  [{ endTime: '2026-01-30 12:00:00' }, 'Event Ended'],
  [{ endTime: 'tomorrow' }, 'Ends soon'],
])('%j ends: %s', (config, text) => expect(countdownText(config, now)).toContain(text))

// A score of 0 is divided by as 1: 3 gives 300 percent, cut to 100.
test.each([
  [450, { score: 1000 }, 45],
  [1005, { score: 1000 }, 100],
  [3, { score: 0 }, 100],
  [0, undefined, 100],
])('%d credits of %j are %d percent', (eligibleScore, nextTier, percent) =>
  expect(progressPercent({ eligibleScore, nextTier })).toBe(percent),
)

test('the pool is what all ranks get together', () => {
  const tiers = [
    { rankStart: 1, score: 10_000 },
    { rankStart: 2, rankEnd: 3, score: 5000 },
    { rankStart: 4, rankEnd: 10, score: 1000 },
  ]
  // 1 × 10,000 + 2 × 5000 + 7 × 1000 makes 27,000.
  expect([totalPool(tiers), rewardSlots(tiers), totalPool([]), rewardSlots([])]).toEqual([
    27_000, 10, 0, 0,
  ])
})

test('a rank from 9999 on is none', () => {
  expect([0, 1, 9998, 9999].map(isRanked)).toEqual([false, true, true, false])
  expect(holdsRank({ rankStart: 4, rankEnd: 10 }, 10)).toBe(true)
  expect(holdsRank({ rankStart: 4 }, 9999)).toBe(false)
})

test('a month reads as one', () => {
  expect(['202501', '20251'].map(formatPeriodKey)).toEqual(['2025/01', '20251'])
})
