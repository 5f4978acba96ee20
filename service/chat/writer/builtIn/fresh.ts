/** No line comes twice within this many replies. */
const replyMemory = 30

/** A line that wasn't told lately, from the first list that has one. */
export function freshOf(
  lists: string[][],
  told: string[],
  random: () => number,
): string | undefined {
  for (const lines of lists) {
    const fresh = lines.filter((line) => ageOf(line, told) > replyMemory)
    if (fresh.length) return fresh[Math.floor(random() * fresh.length)]
  }
  return undefined
}

/** The line that was told the longest ago. */
export const oldestOf = (lines: string[], told: string[]): string =>
  lines.reduce((one, other) => (ageOf(other, told) > ageOf(one, told) ? other : one))

/** How many replies ago a line was told. */
export function ageOf(line: string, told: string[]): number {
  const index = told.findLastIndex((text) => text.includes(line))
  return index < 0 ? Infinity : told.length - index
}
