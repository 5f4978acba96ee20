/** Whether a field holds anything that it didn't before. An empty one holds nothing. */
export function isFieldValueChanged(value: unknown, initial: unknown): boolean {
  if (value === undefined || value === null || value === '') return false
  if (Array.isArray(value)) return value.length > 0 && !isSame(value, initial)
  if (typeof value === 'object') return !isSame(value, initial || {})
  if (typeof value !== 'string') return value !== (initial ?? '')
  return value.trim() !== (typeof initial === 'string' ? initial.trim() : (initial ?? ''))
}

export function isSame(one: unknown, other: unknown): boolean {
  return JSON.stringify(one) === JSON.stringify(other)
}
