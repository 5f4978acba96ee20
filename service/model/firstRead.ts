export interface Room {
  tokens: number
  /** How many messages may be read, however short. */
  count?: number
}

/**
 * Where to begin in a growing list of messages, by their sizes, so that it fits. Half of them are left
 * off at a time: until then each prompt begins like the one before, and a model reads only what is new.
 */
export function firstRead(sizes: readonly number[], { tokens, count = Infinity }: Room): number {
  let first = 0
  let sum = 0
  for (const [index, size] of sizes.entries()) {
    sum += size
    const [begin, all] = [first, sum]
    const fits = () => sum <= tokens && index - first < count
    const isStep = () => first - begin >= count / 2 || all - sum >= tokens / 2
    if (fits()) continue
    while (first < index && !(fits() && isStep())) sum -= sizes[first++]!
  }
  return first
}

/** Where to begin in a growing list of turns, so that there are no more than so many. */
export const firstOfLast = (most: number, turns: readonly unknown[]) =>
  firstRead(
    turns.map(() => 1),
    { tokens: most },
  )
