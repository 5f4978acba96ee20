type Form = Record<string, unknown>

/** Whether a draft holds anything that an empty form doesn't. */
export function hasValidDraftContent(draft: Form, initial: Form): boolean {
  return Object.entries(draft).some(
    ([field, value]) => field !== '_draftMeta' && isFieldValueChanged(value, initial[field]),
  )
}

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
