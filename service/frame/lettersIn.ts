/** Deeper than anything that the app sends. What parses and writes JSON has an end, too. */
const deepest = 40

/** Longer than any that this service gives out, or a store. Records are kept and found by them. */
export const longestId = 200
const isIdName = /(?:^i|I)[dD]$/

/**
 * How large a value is: the letters of all its texts and names, and one for each part. One that is too
 * deep has no end, nor has one that holds a longer id than there are. `name` is what it is called.
 */
export function lettersIn(value: unknown, name = '', depth = 0): number {
  if (typeof value === 'string')
    return value.length > longestId && isIdName.test(name) ? Infinity : value.length
  if (typeof value !== 'object' || value === null) return 1
  if (depth === deepest) return Infinity
  let letters = 1
  if (Array.isArray(value)) {
    const ofEach = name.replace(/s$/, '')
    for (const part of value) letters += lettersIn(part, ofEach, depth + 1)
  } else
    for (const [name, part] of Object.entries(value))
      letters += name.length + lettersIn(part, name, depth + 1)
  return letters
}
