/** Deeper than anything that the app sends. What parses and writes JSON has an end, too. */
const deepest = 40

/** How large a value is: the letters of all its texts and names, and one for each part. */
export function lettersIn(value: unknown, depth = 0): number {
  if (typeof value === 'string') return value.length
  if (typeof value !== 'object' || value === null) return 1
  if (depth === deepest) return Infinity
  let letters = 1
  if (Array.isArray(value)) for (const part of value) letters += lettersIn(part, depth + 1)
  else
    for (const [name, part] of Object.entries(value))
      letters += name.length + lettersIn(part, depth + 1)
  return letters
}
