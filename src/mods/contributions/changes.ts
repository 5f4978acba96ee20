/** A line, a word or a character of two texts, and which of them has it. */
export interface Change {
  kind: 'equal' | 'removed' | 'added'
  value: string
}

/** Two texts that differ from beginning to end would otherwise stop the page. */
const mostCells = 4_000_000

/**
 * The shortest way from one list to the other. Where there are several, what goes stands before
 * what comes. Lists that are too long to compare count as changed from the first difference on.
 */
export function changesBetween(before: readonly string[], after: readonly string[]): Change[] {
  const changes: Change[] = []
  let [left, right] = [0, 0]
  const add = (kind: Change['kind'], value: string) => changes.push({ kind, value })

  function takeEqual() {
    while (left < before.length && before[left] === after[right]) {
      add('equal', before[left++]!)
      right++
    }
  }

  takeEqual()
  const common = commonLengths(before.slice(left), after.slice(right))
  const [leftStart, rightStart] = [left, right]
  while (left < before.length && right < after.length) {
    const [row, column] = [left - leftStart, right - rightStart]
    if (common(row + 1, column) >= common(row, column + 1)) add('removed', before[left++]!)
    else add('added', after[right++]!)
    takeEqual()
  }
  for (const value of before.slice(left)) add('removed', value)
  for (const value of after.slice(right)) add('added', value)
  return changes
}

/** How much the rests of both lists have in common, from any two places on. */
function commonLengths(before: readonly string[], after: readonly string[]) {
  const width = after.length + 1
  if ((before.length + 1) * width > mostCells) return () => 0
  const lengths = new Uint32Array((before.length + 1) * width)
  for (let row = before.length - 1; row >= 0; row--)
    for (let column = after.length - 1; column >= 0; column--)
      lengths[row * width + column] =
        before[row] === after[column]
          ? lengths[(row + 1) * width + column + 1]! + 1
          : Math.max(lengths[(row + 1) * width + column]!, lengths[row * width + column + 1]!)
  return (row: number, column: number) => lengths[row * width + column]!
}
