/*
 * Pins the words, colours and numbers that the compass shows, and the rules by which it picks tags
 * and categories. The calls go to the real helpers, with only the translations and the clock
 * replaced. So an expected text is a bare key with its number appended, and the month cases count
 * from a fixed June 2026.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { OwnCard, TagRow, TrendingRow } from './client'
import { changeLabel, opportunityLabel, performanceLabel, recommendationText } from './labels'
import { rangeFault, rangeLabel, type Month } from './months'
import { hasHotTags, opportunities, tagGaps } from './suggestions'
import { chartPoints, recentTrend } from './trend'

// Drops the shared prefix of a key and appends n, so 'performanceStrong' with 88 reads
// 'performanceStrong88'. The two units get short texts of their own, which gives '2025/12' for a
// month with its year.
vi.mock('@/i18n', () => ({
  t: (key: string, { n = '' } = {}) => {
    const units: Record<string, string> = { yearUnit: '/', monthUnit: '' }
    const name = key.replace('mine.analytics.', '')
    return (units[name] ?? name) + n
  },
}))
// Months count from 0 in Date, so 5 is June. Without a fixed day the future and length cases below
// would change with the calendar.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 5, 15) }))
afterEach(() => void vi.useRealTimers())

const month = (code: string): Month => {
  const [year, month] = code.split('-').map(Number)
  return { year: year!, month: month! }
}

// December to May is six months and passes, while June makes seven. September to August 2026 is
// also in the future, but the wrong order is told first.
test.each([
  ['2025-12', '2026-05', undefined],
  ['2026-06', '2026-06', undefined],
  ['2025-12', '2026-06', 'rangeExceeded'],
  ['2026-09', '2026-08', 'startAfterEnd'],
  ['2026-06', '2026-07', 'futureMonth'],
  ['2025-11', '2026-02', 'beforeDataStart'],
])('%s to %s: %s', (start, end, fault) => {
  const found = rangeFault({ start: month(start), end: month(end) })
  expect(found?.replace('mine.analytics.', '')).toBe(fault)
})

test('a range names its years when there are two', () => {
  expect(rangeLabel({ start: month('2026-03'), end: month('2026-05') })).toBe('3~5')
  expect(rangeLabel({ start: month('2025-12'), end: month('2026-02') })).toBe('2025/12~2026/2')
})

// Equal totals have a range of 0, which counts as 1 so that nothing divides by zero; both points
// then sit at y 100. In the last case 5 is halfway, so y is 20 + 0.5 * 80 = 60.
test('a chart spans its box, and an even one lies at the bottom', () => {
  expect(chartPoints([5])).toEqual([])
  expect(chartPoints([5, 5])).toEqual([
    { x: 20, y: 100 },
    { x: 280, y: 100 },
  ])
  expect(chartPoints([0, 5, 10])[1]).toEqual({ x: 150, y: 60 })
})

// Weeks at zero don't count, so the second row has three totals left where four are needed. The
// halves of the third average 100 and 87.5, and Math.round takes -12.5 up to -12. In the last one
// the means differ by 0.04%, which rounds to 0 but still colours the text.
test.each([
  [[1, 2, 3], '-', 'plain'],
  [[0, 1, 2, 3], '-', 'plain'],
  [[100, 100, 87, 88], '↓12%', 'bad'],
  [[10000, 10000, 10004, 10004], '0%', 'good'],
])('the trend of %j is %s', (totals, text, tone) => {
  expect(recentTrend(totals)).toEqual({ text, tone })
})

test.each([
  [{ performanceTier: 'strong', categoryPercentile: 87.5 }, 'performanceStrong88', 'good'],
  [{ performanceTier: 'typical' }, 'performanceTypical', 'none'],
  [{ vsAvg: 3 }, 'aboveAvg 3.0x', 'good'],
  [{ vsAvg: 1.25 }, 'aboveAvg 25%', 'good'],
  [{ vsAvg: 0.6 }, 'belowAvg 40%', 'bad'],
  [{}, '-', 'bad'],
])('a card of %o reads %s', (card, text, tone) => {
  expect(performanceLabel(card)).toEqual({ text, tone })
})

test('labels that decide nothing fall back on the zone', () => {
  const opportunityZone = 'oversaturated'
  expect(opportunityLabel({ opportunityLabel: 'watch', opportunityZone })).toEqual({
    text: 'opportunityWatch',
    tone: 'bad',
  })
  expect(opportunityLabel({ opportunityZone })).toEqual({ text: 'oversaturated', tone: 'bad' })
  expect(opportunityLabel({})).toEqual({ text: 'insufficientData', tone: 'plain' })
})

// Arrow and tone follow the rate before rounding, so a small change keeps its direction beside 0%.
test.each([
  [0.3, '↑0%', 'good'],
  [-0.4, '↓0%', 'bad'],
  [0, '0%', 'plain'],
  [undefined, '-', 'plain'],
])('a growth of %s reads %s', (rate, text, tone) => {
  expect(changeLabel(rate)).toEqual({ text, tone })
})

test('a recommendation without a name shows how much better it does', () => {
  expect(recommendationText({ multiplier: 1.5 })).toBe('1.5x')
  expect(recommendationText({ recommendationLabel: 'new', multiplier: 0 })).toBe('-')
})

/**
 * Holds just the two fields that the suggestions read, hence the cast.
 */
const card = (category: string, ...tags: string[]) => ({ category, tags }) as unknown as OwnCard
const tag = (name: string, multiplier: number, more: Partial<TagRow> = {}): TagRow => ({
  tag: name,
  heatLevel: 'hot',
  multiplier,
  ...more,
})
const row = (category: string, opportunityLabel: string, opportunityZone = '') =>
  ({ category, opportunityLabel, opportunityZone }) as TrendingRow

// The tag 'cars' has the highest multiplier but is merely optional, and 'tea' is on a card
// already. The rest is sorted by multiplier, and campus has no hot tags and so gives no entry.
test('tips are the liked tags that no card of the category has', () => {
  const hotTags = new Map([
    [
      'city',
      [
        tag('rain', 1),
        tag('night', 3),
        tag('tea', 2),
        tag('cars', 9, { recommendationLabel: 'optional' }),
      ],
    ],
  ])
  const gaps = tagGaps([card('city', 'tea'), card('city'), card('campus')], hotTags)
  expect(gaps.map(({ category, missing }) => [category, ...missing.map(({ tag }) => tag)])).toEqual(
    [['city', 'night', 'rain']],
  )
})

test.each([
  ['city', {}, true],
  ['city', { recommendationLabel: 'insufficient_data' }, false],
  ['space', {}, false],
])('an author of the city covers a tag of the %s that is %o: %s', (category, more, isHot) => {
  const hotTags = new Map([[category, [tag('tea', 1, more)]]])
  expect(hasHotTags([card('city', 'tea')], hotTags)).toBe(isHot)
})

// The label 'watch' outweighs the blue ocean of the sea, while the empty label of space lets its
// zone decide. Space has four recommended tags and keeps three; home has none and is still listed.
test('opportunities are promising categories without a card of the author', () => {
  const trending = [
    row('city', 'emerging_opportunity'),
    row('sea', 'watch', 'blue_ocean'),
    row('space', '', 'blue_ocean'),
    row('home', 'viable_opportunity'),
  ]
  const hotTags = new Map([['space', [tag('a', 1), tag('b', 9), tag('c', 1), tag('d', 1)]]])
  const found = opportunities(trending, [card('city')], hotTags)
  expect(found.map((one) => [one.row.category, one.topTags.length])).toEqual([
    ['space', 3],
    ['home', 0],
  ])
})
