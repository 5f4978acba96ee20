/** What a text says; nothing, zero, false and records say the fallback. */
export const asText = (value: unknown, fallback = ''): string =>
  value && typeof value !== 'object' ? String(value) : fallback

/** A number, or a text that holds one. Nothing at all is 0, a record is not a number. */
export const asNumber = (value: unknown): number =>
  typeof value === 'object' && value !== null ? NaN : Number(value)

export const asFinite = (value: unknown): number | undefined => {
  const read = asNumber(value)
  return Number.isFinite(read) ? read : undefined
}

export type Fields = Record<string, unknown>

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const recordOf = (value: unknown): Fields => (isRecord(value) ? value : {})

export const listOf = <Item = unknown>(value: unknown): Item[] =>
  Array.isArray(value) ? value : []

/** The named fields that a record has. Screens never see what else the service sends. */
export function pickFields<Picked extends object>(
  source: unknown,
  names: readonly (keyof Picked & string)[],
): Partial<Picked> {
  const sent = recordOf(source)
  const kept = names.filter((name) => Object.hasOwn(sent, name)).map((name) => [name, sent[name]])
  return Object.fromEntries(kept) as Partial<Picked>
}
