/*
 * Orders the families of the picker by turning each into one number per mode, smallest first.
 * Modes that look at a lane use the one chosen by `primaryVariantOf`, so a caller can let the
 * selected lane speak for its family. The same ranks tell `isOrder` whether a mode is worth
 * offering.
 */
import { lowestPrice } from './familyPrice'
import { getModelLatencySignal, hasFewSamples } from './health'
import type { ModelOption, ModelVariant } from './model'
import { readNumber, readPositive } from './reading'

export const SORT_MODES = [
  'default',
  'popular',
  'price',
  'latency',
  'throughput',
  'intelligence',
  'stability',
] as const
export type SortMode = (typeof SORT_MODES)[number]
export type Order = Exclude<SortMode, 'default'>

type PrimaryVariantOf = (family: ModelOption) => ModelVariant | undefined

/** What a mode ranks by, the smallest first. */
type Rank = (family: ModelOption, lane: ModelVariant | undefined) => number | undefined

/**
 * Undefined means that nothing is known, and sorts last. A latency of 0 is taken as unknown, but a
 * failure rate of 0 is a real value and the best one.
 */
const ranks: Record<Order, Rank> = {
  popular: (family) => largestFirst(readPositive(family.usageShare)),
  price: lowestPrice,
  latency: (_, lane) => getModelLatencySignal(lane?.status).latencyMs || undefined,
  throughput: (_, lane) =>
    largestFirst(readPositive(lane?.status?.performance?.tokensPerSecond?.current)),
  intelligence: (family) => largestFirst(readPositive(family.aaIntelligenceIndex)),
  stability: (_, lane) =>
    lane?.status && !hasFewSamples(lane.status) ? readNumber(lane.status.failureRate) : undefined,
}

/** Whether a mode tells some families from others. Nobody has measured the models of one's own. */
export const isOrder = (families: readonly ModelOption[], mode: Order) =>
  new Set(families.map((family) => ranks[mode](family, firstMeasured(family)))).size > 1

/** Families without a value for the mode come last; equal ones keep their order. */
export function sortFamilies(
  families: readonly ModelOption[],
  mode: SortMode,
  { primaryVariantOf = firstMeasured }: { primaryVariantOf?: PrimaryVariantOf } = {},
): readonly ModelOption[] {
  // The given array itself comes back here; the other modes build a new one.
  if (mode === 'default') return families
  const isAhead = (family: ModelOption) => mode === 'popular' && !!family.badges?.includes('new')
  // Two families without a rank are both at Infinity, and Infinity - Infinity is NaN, hence the
  // test for equality before subtracting.
  return families
    .map((family) => ({
      family,
      ahead: isAhead(family) ? 0 : 1,
      rank: ranks[mode](family, primaryVariantOf(family)) ?? Infinity,
    }))
    .sort((a, b) => a.ahead - b.ahead || (a.rank === b.rank ? 0 : a.rank - b.rank))
    .map(({ family }) => family)
}

/**
 * Turns 40 into -40, so that it sorts before -10.
 */
const largestFirst = (value: number | undefined) => value && -value

const firstMeasured: PrimaryVariantOf = ({ variants = [] }) =>
  variants.find(({ status }) => status) ?? variants[0]
