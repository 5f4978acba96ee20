/** What a plan costs for a month, or for its points. Prices of the service may be anything. */
interface Priced {
  avg?: unknown
}

/** The monthly price, where it can be compared with others. */
export function toComparableAvg(plan?: Priced): number | null {
  const avg = Number(plan?.avg)
  return Number.isFinite(avg) && avg > 0 ? avg : null
}

/** The best value first; plans that can't be compared come last. All know where they stood. */
export const orderPlansByValue = <Plan extends Priced>(plans: readonly Plan[]) =>
  plans
    .map((item, index) => ({ item, index, avg: toComparableAvg(item) ?? Infinity }))
    .sort((one, other) => (one.avg === other.avg ? one.index - other.index : one.avg - other.avg))
    .map(({ item, index }) => ({ item, index }))

/** Where the best value stands; -1 when nothing can be compared. */
export function bestValueIndexOf(plans: readonly Priced[]): number {
  const [best] = orderPlansByValue(plans)
  return best && toComparableAvg(best.item) ? best.index : -1
}

/** What the cheapest month saves over the dearest, in percent. */
export function savePercentOf(plans: readonly Priced[]): number {
  const prices = plans.map(toComparableAvg).filter((avg) => avg !== null)
  if (prices.length < 2) return 0
  const saved = 1 - Math.min(...prices) / Math.max(...prices)
  return Math.min(99, Math.round(100 * saved))
}

export function pointsPerCurrencyUnit({ points, price }: { points: number; price: number }) {
  return points > 0 && price > 0 ? Math.floor(points / price) : null
}
