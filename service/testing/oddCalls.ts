import { isRecord } from '../frame/fields'
import type { Sent } from './requestOf'

/** What becomes of a part of a call. */
type Change = (part: unknown) => unknown

/** JSON that is a text, or stands in one. */
// eslint-disable-next-line regexp/no-super-linear-move -- of a usual call
const json = /[[{].*[\]}]/s

/** JSON in a text has parts, too. */
const partsOf = (value: unknown): unknown =>
  typeof value === 'string' && json.test(value) ? JSON.parse(json.exec(value)![0]) : value

/** The names that lead to each part of a value, the outer parts first. */
export function* placesIn(value: unknown): Generator<string[]> {
  const parts = partsOf(value)
  if (!isRecord(parts) && !Array.isArray(parts)) return
  for (const [name, part] of Object.entries(parts)) {
    yield [name]
    for (const place of placesIn(part)) yield [name, ...place]
  }
}

export function changedAt<Value>(value: Value, place: string[], change: Change): Value
export function changedAt(value: unknown, place: string[], change: Change): unknown {
  const [name, ...rest] = place
  if (name === undefined) return change(value)
  if (typeof value === 'string')
    return value.replace(json, () => JSON.stringify(changedAt(partsOf(value), place, change)))
  const part = changedAt((value as Sent)[name], rest, change)
  return Array.isArray(value)
    ? value.with(Number(name), part)
    : { ...(value as Sent), [name]: part }
}

/** Nothing can make a text of it. */
export const noText = { toString: 1 }

const eachText =
  (odd: unknown): Change =>
  (part) =>
    typeof part === 'string' && !json.test(part) ? odd : part

/** What an attacker sends in place of what is meant. */
export const oddities: [what: string, change: Change][] = [
  [
    'figures that are none, and members called like languages',
    (part) =>
      typeof part === 'number' ? noText : isRecord(part) ? { ...part, 'zh-Hans': 'a' } : part,
  ],
  ['records in place of texts', eachText(noText)],
  ['“constructor” for every name', eachText('constructor')],
  ['“__proto__” for every name', eachText('__proto__')],
]
