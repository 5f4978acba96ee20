import { listOf } from '../client/values'

/** What a mod remembers, as the model wrote it: nothing in it is certain. */
export interface ModStateCardData {
  title?: unknown
  fields?: unknown
}

export interface ModCardField {
  label?: unknown
  type?: unknown
  value?: unknown
  max?: unknown
  /** What a choice puts into the composer. */
  send?: unknown
}

const kinds = ['progress', 'tag', 'text', 'choice'] as const

export const fieldsOf = ({ fields }: ModStateCardData) => listOf<ModCardField>(fields)

export const kindOf = ({ type, send }: ModCardField): (typeof kinds)[number] =>
  kinds.find((kind) => typeof type === 'string' && type.trim().toLowerCase() === kind) ??
  (isSpoken(send) ? 'choice' : 'text')

const isSpoken = (text: unknown): text is string => typeof text === 'string' && text.trim() !== ''

/** Unlike `asText`, 0 is a value here. */
export const textOf = (value: unknown): string => (value == null ? '' : String(value))

/** How full a bar is, in whole percent. */
export function progressOf({ value, max }: ModCardField): number {
  const share = numberOf(value) / numberOf(max)
  const isKnown = Number.isFinite(share) && numberOf(max) > 0
  return isKnown ? Math.min(100, Math.max(0, Math.round(share * 100))) : 0
}

const numberOf = (value: unknown) => (typeof value === 'object' && value ? NaN : Number(value))

export const captionOf = ({ value, send }: ModCardField) => textOf(value ?? send)

/** What taking a choice says. */
export const messageOf = ({ value, send }: ModCardField) => (isSpoken(send) ? send : textOf(value))
