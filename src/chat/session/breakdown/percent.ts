/** Whole percents that add up to 100: the largest remainders get the missing points. */
export function withPercents<Item extends { estimatedTokens: number }>(
  items: readonly Item[],
): (Item & { percent: number })[] {
  const total = items.reduce((sum, item) => sum + item.estimatedTokens, 0)
  // Without tokens there is nothing to divide by, so each share is 0 and the sum is not 100.
  if (total <= 0) return items.map((item) => ({ ...item, percent: 0 }))
  const shares = items.map((item) => (item.estimatedTokens / total) * 100)
  const percents = shares.map(Math.floor)
  // Three items of 1 token each have floors of 33, which leaves 1 point missing.
  const missing = 100 - percents.reduce((sum, percent) => sum + percent, 0)
  const remainder = (index: number) => shares[index]! - percents[index]!
  // The sort is stable, so equal remainders favour the earlier item: 34, 33, 33.
  const order = [...shares.keys()].sort((one, other) => remainder(other) - remainder(one))
  const raised = new Set(order.slice(0, missing))
  return items.map((item, index) => ({
    ...item,
    percent: percents[index]! + (raised.has(index) ? 1 : 0),
  }))
}
