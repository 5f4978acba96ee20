import type { TextValues } from './keys'
import { tify } from './tify'

/** "{n} follower | {n} followers": the form for the count. Three forms are none, one and more. */
export function selectPluralBranch(message: string, count?: number): string {
  if (!message.includes('|') || !Number.isFinite(count)) return message
  const forms = message.split('|').map((form) => form.trim())
  if (forms.length === 2) return forms[count === 1 ? 0 : 1]!
  return forms[count === 0 ? 0 : count === 1 ? 1 : 2]!
}

/**
 * Placeholders without a value stay as they are written. Names may be in the other Chinese script
 * than the sentence around them.
 */
export function formatMessage(message: string, values: TextValues = {}, count?: number): string {
  return selectPluralBranch(message, count).replace(/\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? tify(String(values[name])) : placeholder,
  )
}
