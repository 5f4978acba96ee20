/** Reads records that come from the service or from storage, where any field may be anything. */
export type Fields = Record<string, unknown>

export function isFields(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}

export const fieldsOf = (value: unknown): Fields => (isFields(value) ? value : {})

export function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : ''
}

export const trimmed = (value: unknown): string => textOf(value).trim()

/** The first of these values that says something. */
export function firstText(...values: unknown[]): string {
  return values.map(trimmed).find((text) => text !== '') ?? ''
}

export function wholeNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' || typeof value === 'number' ? Number(value) : NaN
  return Number.isInteger(number) && number >= 0 ? number : undefined
}

/** Ids come as numbers and as texts; an absent one equals nothing. */
export function sameId(one: unknown, other: unknown): boolean {
  return textOf(one) !== '' && textOf(one) === textOf(other)
}
