/** Whether a field holds anything that it didn't before. An empty one holds nothing. */
export function isFieldValueChanged(value: unknown, initial: unknown): boolean {
  if (value === undefined || value === null || value === '') return false
  if (Array.isArray(value)) return value.length > 0 && !isSame(value, initial)
  if (typeof value === 'object') return !isSame(value, initial || {})
  if (typeof value !== 'string') return value !== (initial ?? '')
  return value.trim() !== (typeof initial === 'string' ? initial.trim() : (initial ?? ''))
}

/** A text that was emptied has changed as well. What was never set is as good as empty. */
export const isChanged = (value: unknown, before: unknown) =>
  isFieldValueChanged(value, before) || isFieldValueChanged(before, value)

type Fields = Record<string, unknown>

/** Whether the service has another text by now than `before`, when its author has `written` theirs. */
export const isOvertaken = (written: Fields, before: Fields, now: Fields): boolean =>
  Object.keys(sameNamed(before, written)).some(
    (name) => isChanged(now[name], before[name]) && isChanged(now[name], written[name]),
  )

/** Of a record, what another one has as well. */
export const sameNamed = (record: object, other: object): Fields =>
  Object.fromEntries(Object.entries(record).filter(([name]) => name in other))

/** Whether two values say the same. The order of members says nothing, nor does one without a value. */
export function isSame(one: unknown, other: unknown): boolean {
  if (!isObject(one) || !isObject(other) || Array.isArray(one) !== Array.isArray(other))
    return Object.is(one, other)
  return namesIn(one, other).every((name) => isSame(one[name], other[name]))
}

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null

/** Of all members, those of the first record first. */
export const namesIn = (...records: object[]) => [...new Set(records.flatMap(Object.keys))]
