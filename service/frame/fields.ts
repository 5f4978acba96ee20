import { fail } from './failure'
import { badFields } from './texts'

/** Reads one field of a call. Numbers and flags also come as text, as a query sends them. */
export interface Field<T> {
  (value: unknown): T
  /** How many bytes a call with this field may have. */
  largestCall?: number
}

type Fields = Record<string, Field<unknown>>
type OptionalName<F extends Fields> = {
  [Name in keyof F]: undefined extends ReturnType<F[Name]> ? Name : never
}[keyof F]

/** The values of the named fields. Optional ones that weren't sent are absent, never undefined. */
export type Values<F extends Fields> = {
  [Name in Exclude<keyof F, OptionalName<F>>]: ReturnType<F[Name]>
} & { [Name in OptionalName<F>]?: Exclude<ReturnType<F[Name]>, undefined> }

export const text: Field<string> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : fail(400, badFields)

export const number: Field<number> = (value) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value
  return typeof read === 'number' && Number.isFinite(read) ? read : fail(400, badFields)
}

/** A whole number from 1: of a page, or of its rows. */
export const count: Field<number> = (value) => {
  const read = number(value)
  return Number.isSafeInteger(read) && read > 0 ? read : fail(400, badFields)
}

export const flag: Field<boolean> = (value) => {
  if (value === true || value === 'true') return true
  if (value === false || value === 'false') return false
  return fail(400, badFields)
}

export const record: Field<Record<string, unknown>> = (value) =>
  isRecord(value) ? value : fail(400, badFields)

/** One part of an upload. */
export const file: Field<File> = (value) => (value instanceof File ? value : fail(400, badFields))
file.largestCall = 11 * 2 ** 20

export const oneOf =
  <const T extends string>(choices: readonly T[]): Field<T> =>
  (value) =>
    choices.find((choice) => choice === value) ?? fail(400, badFields)

export const listOf =
  <T>(item: Field<T>): Field<T[]> =>
  (value) =>
    Array.isArray(value) ? value.map(item) : fail(400, badFields)

export function optional<T>(field: Field<T>): Field<T | undefined> {
  const read: Field<T | undefined> = (value) =>
    value === undefined || value === null ? undefined : field(value)
  read.largestCall = field.largestCall
  return read
}

export function readFields<F extends Fields>(fields: F, sent: Record<string, unknown>): Values<F> {
  const values: Record<string, unknown> = {}
  for (const [name, read] of Object.entries(fields)) {
    const value = read(Object.hasOwn(sent, name) ? sent[name] : undefined)
    if (value !== undefined) values[name] = value
  }
  return values as Values<F>
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value)
}
