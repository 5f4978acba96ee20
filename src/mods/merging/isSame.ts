import { isRecord } from '../client/values'

/** Whether two values say the same. The order of members says nothing, nor does one without a value. */
export function isSame(one: unknown, other: unknown): boolean {
  if (Array.isArray(one) && Array.isArray(other))
    return one.length === other.length && one.every((entry, index) => isSame(entry, other[index]))
  if (!isRecord(one) || !isRecord(other)) return Object.is(one, other)
  return namesIn(one, other).every((name) => isSame(one[name], other[name]))
}

/** Of all members, those of the first record first. */
export const namesIn = (...records: object[]) => [...new Set(records.flatMap(Object.keys))]
