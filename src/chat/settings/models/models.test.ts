/*
 * Pins down how models are offered, priced, rated and sorted, mostly in tables whose titles show
 * the input and the expected result. Two builders keep the cases short: one makes a lane with
 * fixed budgets, the other a family out of partial lanes. The functions are called directly with
 * plain objects, and the cases share nothing but these builders. Many rows sit right at a
 * threshold or leave a field out, so a changed default or comparison shows up here.
 */
import { expect, test } from 'vitest'
import * as context from './contextBudget'
import { familyPriceDisplay } from './familyPrice'
import { dedupeFamilies, monogramHue, pinFamilyToTop } from './families'
import { findModelByValue } from './findModel'
import { mergeFreeModelFamilies } from './freeModels'
import { getModelHealthMetrics, type ModelHealthStatus } from './health'
import { lanePrice } from './lanePrice'
import { detailMetrics, laneMetrics } from './metrics'
import type { ContextBudgetInput, ModelOption, ModelVariant } from './model'
import { getNoLimitCoverageState } from './noLimitCoverage'
import { sortFamilies, type SortMode } from './sortFamilies'
import { getVisibleThinkingDepthOptions } from './thinking'
import { familyStatusTone, uptimeBucketTone } from './tones'

/**
 * The flag matters as much as the list: it marks the budgets as fixed ones, which other rules,
 * such as that for the pass, ask about.
 */
const stable = (...contextBudgetOptions: ContextBudgetInput[]): ModelVariant => ({
  value: 'm',
  isCacheStable: true,
  contextBudgetOptions,
})
/**
 * Each lane gets the id "m" unless the case gives its own, so a case names only the fields it is
 * about.
 */
const lanes = (...variants: Partial<ModelVariant>[]): ModelOption => ({
  variants: variants.map((lane) => ({ value: 'm', ...lane })),
})

// An empty list and a lone budget of 0 both give the standard five. Budgets of equal size are
// offered once: two of 168000 tokens become a single 168K with the value 5, which neither had,
// while two of 200000 keep the value 6 and its text. A size of 128 * 1024 reads as 128K, just as
// 128000 would.
test.each<[ContextBudgetInput[], string]>([
  [[], '48K=1 64K=2 80K=3 96K=4 128K=5'],
  [[{ value: 0 }], '48K=1 64K=2 80K=3 96K=4 128K=5'],
  [
    [
      { value: 100, tokens: 168000, text: 'Max' },
      { value: 7, tokens: 168000 },
    ],
    '168K=5',
  ],
  [
    [
      { value: 100, tokens: 200000 },
      { value: 6, tokens: 200000, text: 'Long' },
    ],
    'Long=6',
  ],
  [[{ value: 1, tokens: 128 * 1024 }, { value: 2 }, { value: 3 }], '128K=1 96K=2 125K=3'],
  [[{ value: 64 }], '64K=64'],
])('the budgets %j are offered as %s', (given, offered) => {
  const options = context.getContextBudgetOptions(stable(...given))
  expect(options.map(({ text, value }) => `${text}=${value}`).join(' ')).toBe(offered)
})

// Without a lane, 100 stands for the largest standard budget, 5, while an unknown 9 falls back to
// 1. With a lane the result is one of its own values: 100 becomes 8, 5 or 2, whichever is the
// largest there, and a stored 3 finds its 128000 tokens under the value 30.
test.each([
  [100, undefined, 5],
  [3, undefined, 3],
  [9, undefined, 1],
  [100, stable({ value: 2, tokens: 96000 }, { value: 8, tokens: 168000 }), 8],
  [100, stable({ value: 2, tokens: 96000 }, { value: 5, tokens: 150000 }), 5],
  [100, stable({ value: 2, tokens: 96000 }), 2],
  [3, stable({ value: 1 }, { value: 30, tokens: 128000 }), 30],
])('a stored context of %d becomes, for %j, %d', (stored, lane, value) => {
  expect(context.normalizeContextValue(stored, lane)).toBe(value)
})

// The flag and the budgets stand on the family alone, so the lane must inherit them when it is
// looked up. The stored choice is false, yet a stable lane turns recaps on; an id that isn't found
// leaves the choice as it was.
test('a lane has the budgets of its family, and so its recaps are automatic', () => {
  const family = { ...stable({ value: 1 }), family: 'Willow', variants: [{ value: 'w' }] }
  const groups = [{ group: 'a', families: [family] }]
  const lane = findModelByValue(groups, 'w')
  expect(lane?.family).toBe('Willow')
  expect(context.getEffectiveAutoCompactEnabled(false, lane)).toBe(true)
  expect(context.getEffectiveAutoCompactEnabled(false, findModelByValue(groups, 'x'))).toBe(false)
})

// An unknown control counts as toggleable and so keeps "off", which an adaptive model loses. With
// "none" the depths are dropped even though the lane lists them.
test.each([
  ['adaptive', 'high max'],
  ['none', ''],
  ['other', 'off high max'],
])('%s thinking offers "%s"', (thinkingControl, offered) => {
  const thinkingDepthOptions = ['off', 'high', 'max'].map((value) => ({ value }))
  const options = getVisibleThinkingDepthOptions({
    value: 'm',
    thinkingControl,
    thinkingDepthOptions,
  })
  expect(options.map(({ value }) => value).join(' ')).toBe(offered)
})

// An ordinary lane is covered when it is eligible, unless `noLimitCovered` is false. A stable lane
// needs `noLimitCovered` itself, so being eligible is not enough there.
test.each<[boolean, ModelVariant | undefined, string | null]>([
  [false, { value: 'm', noLimitCovered: true }, null],
  [true, undefined, 'unavailable'],
  [true, { value: 'm' }, 'unavailable'],
  [true, { value: 'm', noLimitEligible: true }, 'available'],
  [true, { value: 'm', noLimitEligible: true, noLimitCovered: false }, 'unavailable'],
  [true, { ...stable({ value: 1 }), noLimitEligible: true }, 'unavailable'],
  [true, { ...stable({ value: 1 }), noLimitCovered: true }, 'available'],
])('pass %s and lane %j: %s', (isNoLimitMember, lane, state) => {
  expect(getNoLimitCoverageState({ isNoLimitMember }, lane)).toBe(state)
})

// The estimate of 2 beats the fixed 3, so the price is "~2" with `from` set. Two lanes at 4 have
// one price, so `from` is false, and the original 6 appears while the discount runs. A family
// without any score has no price, which differs from a price of 0.
test('the price of a family is its lowest, and says when that is not all', () => {
  const dynamic = { billingType: 'dynamic', estMinScore: 2, estMaxScore: 6 }
  expect(familyPriceDisplay(lanes({ costScore: 3 }, dynamic))).toMatchObject({
    amountText: '~2',
    from: true,
  })
  const cheap = lanes({ costScore: 4, originalCostScore: 6 }, { costScore: 4 })
  expect(familyPriceDisplay({ ...cheap, discountUntilTs: 1 })).toEqual({
    amountText: '4',
    from: false,
    dynamic: false,
    original: 6,
  })
  expect(familyPriceDisplay(lanes({}))).toBeNull()
})

// Families A and C have only free lanes and merge at the place of the first. Mixed has a paid lane
// too, so it stays whole, as the same object. Families without a name are not repeats of each
// other: both empty ones survive.
test('free families become one; repeats go; the selected one comes first', () => {
  const family = (name: string, ...values: string[]): ModelOption => ({
    family: name,
    variants: values.map((value) => ({ value })),
  })
  const mixed = family('Mixed', 'VelmoraFree-3', 'paid')
  const all = [family('A', 'VelmoraFree-1'), mixed, family('C', 'VelmoraFree-2')]
  const merged = mergeFreeModelFamilies(all, 'Free')
  expect(merged).toEqual([
    { ...family('Free', 'VelmoraFree-1', 'VelmoraFree-2'), isFreeModelGroup: true },
    mixed,
  ])
  expect(pinFamilyToTop(merged, 'paid')[0]).toBe(mixed)
  expect(dedupeFamilies([mixed, {}, { ...mixed }, {}])).toEqual([mixed, {}, {}])
})

// Popular puts c first for its "new" badge, though it has no usage share. By price c comes last
// because it has none, and by latency a does, since its 0 means not measured.
test.each<[SortMode, string]>([
  ['default', 'abc'],
  ['popular', 'cba'],
  ['price', 'bac'],
  ['latency', 'bca'],
  ['stability', 'acb'],
])('sorted by %s: %s', (mode, order) => {
  const busy = { windowTotalCalls: 50 }
  const status = (failureRate: number, current: number) => ({
    failureRate,
    performance: { firstTokenLatencyMs: { current } },
  })
  const families: ModelOption[] = [
    { family: 'a', ...lanes({ costScore: 5, status: { ...status(2, 0), ...busy } }) },
    { family: 'b', usageShare: 40, ...lanes({ costScore: 1, status: status(1, 300) }) },
    { family: 'c', badges: ['new'], ...lanes({ status: { ...status(3, 900), ...busy } }) },
  ]
  // With low confidence and no count of calls, b has no rank for stability and comes last,
  // although its failure rate of 1 is the lowest. Its latency of 300 still counts.
  families[1]!.variants![0]!.status!.confidence = 'low'
  const sorted = sortFamilies(families, mode)
  expect(sorted.map(({ family }) => family).join('')).toBe(order)
})

// A given state wins over the figures, so "normal" is green even at 10 percent. Without one, 4
// samples are too few for a colour and 5 are enough; 95 is still green, and anything below 75 is
// red.
test.each([
  [{ state: 'normal', percent: 10, total: 9 }, 'green'],
  [{ total: 4, percent: 100 }, 'none'],
  [{ total: 5, percent: 95 }, 'green'],
  [{ total: 5, percent: 94.9 }, 'amber'],
  [{ total: 5, percent: 74.9 }, 'red'],
])('an hour of %j is %s', (bucket, tone) => {
  expect(uptimeBucketTone(bucket)).toBe(tone)
})

// A lane without a status has no say, so one vague lane makes the whole family unknown. An empty
// status does count as measured and not vague, which clears the tone. The case of `bestStatus`
// doesn't matter.
test('a family that nobody has measured well is unknown', () => {
  expect(familyStatusTone(lanes({ status: { confidence: 'low' } }, {}))).toBe('unknown')
  expect(familyStatusTone(lanes({ status: { confidence: 'low' } }, { status: {} }))).toBeNull()
  expect(familyStatusTone({ bestStatus: 'RED' })).toBe('danger')
})

// Beside 99 percent for the day, 98.5 over three days is too close to be worth showing, while 98
// is shown. An output rate alone doesn't count as usage data.
test('readings show when they say something', () => {
  const uptime = (percent72h: number) => ({ percent24h: 99, samples24h: 20, percent72h })
  const shown = (percent72h: number) =>
    detailMetrics({}, { value: 'm', status: { uptime: uptime(percent72h) } }).uptime?.percent72h
  expect([shown(98.5), shown(98)]).toEqual([null, 98])
  expect(laneMetrics({ performance: { outputRate: { current: 9 } } }).noUsageData).toBe(true)
})

// The first row has 1234 ms, shown as 1.2s, with two bars for "elevated". Two samples are too few
// to show a speed, so a warning stands in its place. A failure rate of 30 warns only beside a
// green status; a yellow one already tells of trouble.
test.each<[ModelHealthStatus, string, string]>([
  [{ performance: { firstTokenLatencyMs: { current: 1234, signal: 'elevated' } } }, '1.2s ••', ''],
  [{ gatewayHealth: { totalRequests: 30, avgTtfbMs: 800 } }, '800ms ••••', ''],
  [{ sampleCount: 2, avgLatencyMs: 5000 }, ' ', 'InsufficientSample'],
  [
    {
      confidence: 'low',
      latencyBaseline: { signal: 'extreme' },
      gatewayHealth: { streamReliability: 0.5 },
    },
    ' ',
    'InsufficientSample LatencyExtreme',
  ],
  [{ status: 'green', failureRate: 30 }, ' ', 'ErrorRateHigh'],
  [{ status: 'yellow', failureRate: 30 }, ' ', ''],
])('the health %j shows "%s" and warns of "%s"', (status, speed, warnings) => {
  // The text is the value, a space and one dot per lit bar, so a lane without a speed reads as a
  // single space.
  const { latency, badges } = getModelHealthMetrics(status)
  expect(`${latency.valueText} ${latency.bars.map((lit) => (lit ? '•' : '')).join('')}`).toBe(speed)
  expect(badges.map(({ key }) => key.replace('modelSelect.signal', '')).join(' ')).toBe(warnings)
})

// Points grow with the context, 2 * 3 = 6, but the largest context takes `maxScore` instead. For
// this model "max" raises 2 to 12 when the lane has a list of depths, even an empty one, and
// changes nothing when the list is absent. A dynamic lane keeps its estimated range of 3 to 8 at
// context 4.
test.each<[Partial<ModelVariant>, number, string, object]>([
  [{ costScore: 2 }, 3, '', { points: 6 }],
  [{ costScore: 2, maxScore: 9, isSupportMax: true }, 100, '', { points: 9 }],
  [
    { value: 'deepseek-v4-flash', costScore: 2, thinkingDepthOptions: [] },
    1,
    'max',
    { points: 12 },
  ],
  [{ value: 'deepseek-v4-flash', costScore: 2 }, 1, 'max', { points: 2 }],
  [{ billingType: 'dynamic', estMinScore: 3, estMaxScore: 8 }, 4, 'max', { least: 3, most: 8 }],
])('a message over %j with context %d and depth "%s" costs %j', (lane, context, depth, price) => {
  expect(lanePrice({ value: 'm', ...lane }, context, depth)).toEqual(price)
})

// An empty name must still give a usable hue.
test('the hue of a monogram', () => {
  expect([monogramHue('abc'), monogramHue('')]).toEqual([260, 350])
})
