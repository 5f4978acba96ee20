/*
 * Sums up the prices of a family's lanes for display: the lowest one, whether others differ from
 * it, and the one before a discount. Lanes without a readable price are left out, and if none has
 * one the answer is null.
 */
import type { ModelOption, ModelVariant } from './model'
import { readNumber, readPositive } from './reading'

export interface FamilyPriceDisplay {
  /** Points a message; "~" before an estimate. */
  amountText: string
  /** Other lanes cost more. */
  from: boolean
  dynamic: boolean
  /** The price before a discount. */
  original: number | null
}

export function familyPriceDisplay(family: ModelOption): FamilyPriceDisplay | null {
  const lanes = family.variants ?? []
  const amount = lowestPrice(family)
  if (amount === undefined) return null
  // Only lanes at the lowest price are asked for an earlier one, so both belong together.
  const cheapest = lanes.filter((lane) => priceOf(lane) === amount)
  const isDiscounted = readPositive(family.discountUntilTs) !== undefined
  const before = cheapest.map((lane) => readPositive(lane.originalCostScore)).find(Boolean)
  // One dynamic lane is enough for the "~", even when the lowest price is a fixed one: fixed 5 and
  // dynamic from 8 give "~5" with from set.
  const dynamic = lanes.some(isDynamic)
  return {
    amountText: `${dynamic ? '~' : ''}${amount}`,
    from: pricesOf(family).some((price) => price !== amount),
    dynamic,
    original: (isDiscounted && before) || null,
  }
}

export function lowestPrice(family: ModelOption): number | undefined {
  const prices = pricesOf(family)
  return prices.length ? Math.min(...prices) : undefined
}

const pricesOf = ({ variants = [] }: ModelOption) =>
  variants.map(priceOf).filter((price) => price !== undefined)

/**
 * A dynamic lane counts with the low end of its estimate, and with its fixed score when that can't
 * be read.
 */
const priceOf = (lane: ModelVariant) =>
  (isDynamic(lane) ? readNumber(lane.estMinScore) : undefined) ?? readNumber(lane.costScore)

const isDynamic = (lane: ModelVariant) => lane.billingType === 'dynamic'
