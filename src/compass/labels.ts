/*
 * Turns the codes and ratios of the service into translated words, most of them paired with a tone
 * for the colour. Tables map each known code to a text key, and the functions look a code up there
 * and fall back on a zone, a ratio, a dash or the code itself. So a new code from the service
 * still gives something to show. Nothing is stored between calls.
 */
import { t, type TextKey } from '@/i18n'
import type { Market, Performance, Recommended } from './client'

/** What a colour means here: well, poorly, contested, and nothing to go by. */
export type Tone = 'good' | 'bad' | 'contested' | 'gold' | 'plain' | 'none'

/**
 * The text is translated when the label is made, so it is a plain string from then on.
 */
export interface Label {
  text: string
  tone: Tone
}

/**
 * Partial, because a name from the service may have no entry; a lookup has to reckon with
 * undefined.
 */
type Known = Partial<Record<string, readonly [key: TextKey, tone: Tone]>>

/**
 * The combination of "as const" and "satisfies" checks the entries against Known and yet keeps the
 * exact keys, from which Zone is derived.
 */
const zones = {
  blue_ocean: ['mine.analytics.blueOcean', 'good'],
  competitive: ['mine.analytics.competitive', 'contested'],
  oversaturated: ['mine.analytics.oversaturated', 'bad'],
} as const satisfies Known
export type Zone = keyof typeof zones

/**
 * A missing zone and an unknown one read the same: insufficient data, in plain.
 */
export const zoneLabel = (zone = ''): Label =>
  labelIn(zones, zone) ?? { text: t('mine.analytics.insufficientData'), tone: 'plain' }

/**
 * Gives undefined for an empty, missing or unknown name, so that each caller can choose its own
 * fallback with ??.
 */
const labelIn = (known: Known, name?: string): Label | undefined => {
  // Object.hasOwn keeps a name such as 'constructor' from finding what every object inherits.
  const found = name && Object.hasOwn(known, name) ? known[name] : undefined
  return found && { text: t(found[0]), tone: found[1] }
}

const opportunities = {
  emerging_opportunity: ['mine.analytics.opportunityEmerging', 'good'],
  viable_opportunity: ['mine.analytics.opportunityViable', 'good'],
  hot_competitive: ['mine.analytics.opportunityHotCompetitive', 'contested'],
  saturated: ['mine.analytics.opportunitySaturated', 'bad'],
} as const satisfies Known
/**
 * Words without a tone, since the zone lends these its colour.
 */
const undecided = {
  watch: 'mine.analytics.opportunityWatch',
  insufficient_data: 'mine.analytics.insufficientData',
} as const

/** A market by its label. One that decides nothing takes the colour of the zone, none its words too. */
export function opportunityLabel({ opportunityLabel = '', opportunityZone }: Market): Label {
  // Worked out first because both ways out may need it: 'watch' borrows its tone, and a missing or
  // unknown label takes it whole.
  const zone = zoneLabel(opportunityZone)
  if (Object.hasOwn(undecided, opportunityLabel))
    return { ...zone, text: t(undecided[opportunityLabel as keyof typeof undecided]) }
  return labelIn(opportunities, opportunityLabel) ?? zone
}

/**
 * A level that isn't listed here gives an empty text in plain, which differs from the undefined of
 * a missing level.
 */
const confidences = {
  high: ['mine.analytics.confidenceHigh', 'good'],
  medium: ['mine.analytics.confidenceMedium', 'gold'],
  low: ['mine.analytics.confidenceLow', 'plain'],
  experimental: ['mine.analytics.confidenceExperimental', 'plain'],
  insufficient_data: ['mine.analytics.confidenceInsufficient', 'plain'],
} as const satisfies Known

/** Nothing while the service doesn't say how sure it is. */
export const confidenceLabel = (level?: string): Label | undefined =>
  level ? (labelIn(confidences, level) ?? { text: '', tone: 'plain' }) : undefined

const heats = {
  very_hot: 'mine.analytics.heatVeryHot',
  hot: 'mine.analytics.heatHot',
  popular: 'mine.analytics.heatPopular',
  stable: 'mine.analytics.heatStable',
  cold: 'mine.analytics.heatCold',
} as const
export type Heat = keyof typeof heats
/**
 * Object.keys keeps the order of writing, so the levels run from hottest to coldest. Moving an
 * entry of the table moves it here too.
 */
export const heatLevels = Object.keys(heats) as Heat[]

/**
 * Narrows whatever the service sends to a key of the table, so the lookup in heatLabel finds a
 * text even for an unknown level.
 */
export const heatOf = (level?: string): Heat =>
  heatLevels.find((known) => known === level) ?? 'stable'
export const heatLabel = (level?: string) => t(heats[heatOf(level)])

const reasons: Partial<Record<string, TextKey>> = {
  market_gap: 'mine.analytics.reasonMarketGap',
  viable_market: 'mine.analytics.reasonViableMarket',
  competitive_heat: 'mine.analytics.reasonCompetitiveHeat',
  growth_surging: 'mine.analytics.reasonGrowthSurging',
  growth_positive: 'mine.analytics.reasonGrowthPositive',
  low_supply: 'mine.analytics.reasonLowSupply',
  high_demand: 'mine.analytics.reasonHighDemand',
  personal_elite: 'mine.analytics.reasonPersonalElite',
  personal_strength: 'mine.analytics.reasonPersonalStrength',
  personal_above_median: 'mine.analytics.reasonPersonalAboveMedian',
  tag_gap: 'mine.analytics.reasonTagGap',
  category_top_quartile: 'mine.analytics.reasonTopQuartile',
  stable_success_pattern: 'mine.analytics.reasonStablePattern',
  promising_pattern: 'mine.analytics.reasonPromisingPattern',
  tag_top_percentile: 'mine.analytics.reasonTagTop',
  aligned_with_opportunity: 'mine.analytics.reasonAligned',
}

/**
 * A code without an entry, say 'new_reason', is shown as it came.
 */
export function reasonLabel(code: string): string {
  const key = reasons[code]
  return key ? t(key) : code
}

const watchouts = {
  high_supply: ['mine.analytics.watchoutHighSupply', 'mine.analytics.watchoutHighSupplyText'],
  insufficient_data: [
    'mine.analytics.watchoutInsufficient',
    'mine.analytics.watchoutInsufficientText',
  ],
  other: ['mine.analytics.briefWatchout', 'mine.analytics.watchoutInsufficientText'],
} as const

/**
 * Kinds without words of their own share the entry 'other', which has a general heading but the
 * same text as insufficient data.
 */
export function watchoutWords(kind: string) {
  const known = kind === 'high_supply' || kind === 'insufficient_data' ? kind : 'other'
  const [label, text] = watchouts[known]
  return { label: t(label), text: t(text) }
}

const recommendations: Partial<Record<string, TextKey>> = {
  stable_high: 'mine.analytics.recommendationStableHigh',
  promising: 'mine.analytics.recommendationPromising',
  optional: 'mine.analytics.recommendationOptional',
  weak_signal: 'mine.analytics.recommendationWeak',
  experimental: 'mine.analytics.recommendationExperimental',
  insufficient_data: 'mine.analytics.insufficientData',
}

/**
 * A known label wins over the multiplier. Otherwise 1.5 reads '1.5x', and a multiplier that is 0
 * or missing gives a dash.
 */
export function recommendationText({ recommendationLabel = '', multiplier }: Recommended): string {
  const key = recommendations[recommendationLabel]
  if (key) return t(key)
  return multiplier ? `${multiplier.toFixed(1)}x` : '-'
}

/**
 * Kept apart from the tiers below because these texts take the percentile as n, and all of them
 * are good.
 */
const aboveOthers = {
  elite: 'mine.analytics.performanceElite',
  strong: 'mine.analytics.performanceStrong',
  above_median: 'mine.analytics.performanceAboveMedian',
} as const
const nearOrBelow = {
  typical: ['mine.analytics.performanceTypical', 'none'],
  below_median: ['mine.analytics.performanceBelowMedian', 'bad'],
  insufficient_data: ['mine.analytics.performanceInsufficient', 'none'],
} as const satisfies Known

/** How a card does among its likes. */
export function performanceLabel(card: Performance): Label {
  const { performanceTier: tier = '', categoryPercentile = 0, vsAvg } = card
  // Without a tier the ratio decides alone. Exactly 1, the average, counts as good; a missing
  // ratio counts as 0 and so as bad.
  if (!tier) return { text: vsAverage(vsAvg), tone: (vsAvg ?? 0) >= 1 ? 'good' : 'bad' }
  if (Object.hasOwn(aboveOthers, tier)) {
    // Held within 0 to 100 before rounding, so 87.5 gives 88 and 104 gives 100. A missing
    // percentile gives 0.
    const n = Math.round(Math.min(100, Math.max(0, categoryPercentile)))
    return { text: t(aboveOthers[tier as keyof typeof aboveOthers], { n }), tone: 'good' }
  }
  // A tier that neither table knows still shows the ratio, but in the tone 'none', as the tier
  // can't be judged.
  return labelIn(nearOrBelow, tier) ?? { text: vsAverage(vsAvg), tone: 'none' }
}

/**
 * Writes a ratio as its distance from the average: 0.6 is 40% below, 1.25 is 25% above. From 200%
 * on it shows the ratio itself, so 3 reads '3.0x'. A ratio of 0 gives a dash, like a missing one.
 */
function vsAverage(ratio?: number): string {
  if (!ratio) return '-'
  const percent = Math.round(100 * (ratio - 1))
  if (percent < 0) return `${t('mine.analytics.belowAvg')} ${-percent}%`
  const above = t('mine.analytics.aboveAvg')
  return percent >= 200 ? `${above} ${ratio.toFixed(1)}x` : `${above} ${percent}%`
}

/** A change in percent, with its direction. */
export function changeLabel(rate?: number): Label {
  // A check of the type and not of truth, since 0 is a real answer that must read '0%'.
  if (typeof rate !== 'number') return { text: '-', tone: 'plain' }
  const [arrow, tone] =
    rate > 0
      ? (['↑', 'good'] as const)
      : rate < 0
        ? (['↓', 'bad'] as const)
        : (['', 'plain'] as const)
  // The arrow stands for the sign, so the number goes without its minus: -12.4 reads '↓12%'.
  return { text: `${arrow}${Math.abs(Math.round(rate))}%`, tone }
}
