/** How many levels a value may have: more than the app sends, and few enough to write as JSON. */
const deepest = 40

/** Longer than any id that this service or an app store gives out. Records are found by ids. */
export const longestId = 200
const isIdName = /(?:^i|I)[dD]$/

/**
 * How large a value is: the letters of all its texts and names, and one for each part. Infinity for
 * one that is too deep, or holds a longer id than there are. `name` is that of its field.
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
