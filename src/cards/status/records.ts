import { tify } from '@/i18n'

/** A model writes the state, and may put anything where a record belongs. */
export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null

export const recordsIn = <Entry extends object>(list: readonly Entry[] | undefined): Entry[] =>
  Array.isArray(list) ? list.filter((entry: Entry) => isRecord(entry)) : []

/** Models write null for what they don't know. */
export const isKnown = <Value>(value: Value): value is NonNullable<Value> =>
  value !== undefined && value !== null

/** A text of a state in the script of its reader. */
export const shownWords = (value: unknown) => tify(isKnown(value) ? String(value) : '')
