import { countUnicodeCodePoints } from '@/ui/format/codePoints'
import { fail } from './failure'
import type { Text } from './language'
import { lettersIn } from './lettersIn'
import { badFields, longList, longText, tooLarge } from './texts'

/**
 * Reads one field of a call. Numbers and flags also come as text, as a query sends them. What is no
 * larger than the `stored` value that it takes the place of may go beyond the field's limit.
 */
export interface Field<T> {
  (value: unknown, stored?: () => number): T
  /** How many bytes a call with this field may have. */
  largestCall?: number
  /** All values that the field takes, where they are a few. */
  choices?: readonly string[]
}

type Fields = Record<string, Field<unknown>>
type OptionalName<F extends Fields> = {
  [Name in keyof F]: undefined extends ReturnType<F[Name]> ? Name : never
}[keyof F]

/** The values of the named fields. Optional ones that weren't sent are absent, never undefined. */
export type Values<F extends Fields> = {
  [Name in Exclude<keyof F, OptionalName<F>>]: ReturnType<F[Name]>
} & { [Name in OptionalName<F>]?: Exclude<ReturnType<F[Name]>, undefined> }

const nothing = () => 0

/** A text of so many letters at most, as people count them. */
export const textUpTo =
  (longest: number, refusal?: Text): Field<string> =>
  (value, stored = nothing) => {
    if (typeof value === 'number') return String(value)
    if (typeof value !== 'string') return fail(400, badFields)
    const isShort = value.length <= longest || countUnicodeCodePoints(value) <= longest
    if (isShort || value.length <= stored()) return value
    return fail(400, refusal ?? longText(value, longest))
  }

/** Twice as long as anything that a form of the app takes. */
export const text = textUpTo(40_000)

export const longestLine = 200

/** A name, a title, a word: what lists show beside others. */
export const line = textUpTo(longestLine)

/** A field that comes as JSON text. An empty text counts as not sent. */
export const jsonOf =
  <T>(field: Field<T>): Field<T> =>
  (value, stored) => {
    let read: unknown
    try {
      if (value) read = JSON.parse(String(value))
    } catch {
      fail(400, badFields)
    }
    return field(read, stored)
  }

export const number: Field<number> = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : fail(400, badFields)
}

/** More rows than any list has. */
const highestPlace = 1e9

/** A whole number from 0. */
export const placeUpTo =
  (highest: number): Field<number> =>
  (value) => {
    const read = number(value)
    return Number.isInteger(read) && read >= 0 && read <= highest ? read : fail(400, badFields)
  }

/** A place in a list. */
export const place = placeUpTo(highestPlace)

/** A whole number from 1. */
export const count: Field<number> = (value) => place(value) || fail(400, badFields)

/** How many rows a page has. Whoever asks for more gets as many as there may be. */
export const rowsUpTo =
  (most: number): Field<number> =>
  (value) =>
    Math.min(most, count(value))

export const rowCount = rowsUpTo(200)

/** For lists that the app has to have whole, such as those to choose from. */
export const wholeList = rowsUpTo(2000)

/** Milliseconds since 1970, in years of four figures. */
export const moment: Field<number> = (value) => {
  const read = number(value)
  return Math.abs(read) < 1e14 ? read : fail(400, badFields)
}

export const flag: Field<boolean> = (value) => {
  if (value === true || value === 'true') return true
  if (value === false || value === 'false') return false
  return fail(400, badFields)
}

/** A record of whatever the caller likes, with so many letters in it at most. */
export const recordUpTo =
  (largest: number): Field<Record<string, unknown>> =>
  (value, stored = nothing) => {
    if (!isRecord(value)) return fail(400, badFields)
    const size = lettersIn(value)
    return size <= largest || size <= stored() ? value : fail(400, tooLarge)
  }

export const record = recordUpTo(100_000)

/** A record of these fields. Whatever else was sent in it is left out. */
export const recordWith =
  <F extends Fields>(fields: F): Field<Values<F>> =>
  (value, stored = nothing) =>
    readFields(fields, isRecord(value) ? value : fail(400, badFields), stored)

/** Bytes. */
export const largestFile = 10 * 2 ** 20

/** One part of an upload. */
export const file: Field<File> = (value) => (value instanceof File ? value : fail(400, badFields))
file.largestCall = largestFile + 2 ** 20

export const oneOf = <const T extends string>(choices: readonly T[]): Field<T> =>
  Object.assign(
    (value: unknown) => choices.find((choice) => choice === value) ?? fail(400, badFields),
    { choices },
  )

export const listOf =
  <T>(item: Field<T>, most = 1000): Field<T[]> =>
  (value, stored = nothing) => {
    if (!Array.isArray(value)) return fail(400, badFields)
    if (value.length > most && value.length > stored()) fail(400, longList(most))
    return value.map((one) => item(one, stored))
  }

export const optional = <T>(field: Field<T>): Field<T | undefined> =>
  Object.assign(
    (value: unknown, stored?: () => number) =>
      value === undefined || value === null ? undefined : field(value, stored),
    field,
  )

/** `stored` is asked only for what is too large otherwise. */
export function readFields<F extends Fields>(
  fields: F,
  sent: Record<string, unknown>,
  stored: (name: string) => number = nothing,
): Values<F> {
  const values: Record<string, unknown> = {}
  for (const [name, read] of Object.entries(fields)) {
    const value = read(Object.hasOwn(sent, name) ? sent[name] : undefined, () => stored(name))
    if (lettersIn(value, name) === Infinity) fail(400, badFields)
    if (value !== undefined) values[name] = value
  }
  return values as Values<F>
}

/** For `readFields`: how large the members of a stored record are. */
export const sizesIn =
  (find: () => object | undefined) =>
  (name: string): number =>
    lettersIn((find() as Record<string, unknown> | undefined)?.[name] ?? '')

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}
