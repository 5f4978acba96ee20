/** Whether a field holds anything that it didn't before. An empty one holds nothing. */
export function isFieldValueChanged(value: unknown, initial: unknown): boolean {
  if (value === undefined || value === null || value === '') return false
  if (Array.isArray(value)) return value.length > 0 && !isSame(value, initial)
  if (typeof value === 'object') return !isSame(value, initial || {})
  if (typeof value !== 'string') return value !== (initial ?? '')
  return value.trim() !== (typeof initial === 'string' ? initial.trim() : (initial ?? ''))
}

/** Whether two values say the same. The order of members says nothing, nor does one without a value. */
export function isSame(one: unknown, other: unknown): boolean {
  if (!isObject(one) || !isObject(other) || Array.isArray(one) !== Array.isArray(other))
    return Object.is(one, other)
  return namesIn(one, other).every((name) => isSame(one[name], other[name]))
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null

/** Of all members, those of the first record first. */
export const namesIn = (...records: object[]) => [...new Set(records.flatMap(Object.keys))]
