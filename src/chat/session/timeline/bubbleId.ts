let last = 0

/** An id for a row that is made here. Ids only grow, also when the clock goes back. */
export function nextBubbleId(now = Date.now()): number {
  last = Math.max(now, last + 1)
  return last
}
