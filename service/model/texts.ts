import { isRecord } from '../frame/fields'
import { allJson, refuse } from './json'

/** The texts of an answer that was to be a list of them. */
export function textsInAnswer(answer: string): string[] {
  const found = allJson(answer)
  const [longest] = found.toSorted((one, other) => other.length - one.length)
  if (!longest) return refuse(answer)
  // Some write one record a line in place of a list.
  const isRow = found.length > 1 && isRecord(longest.value) && nameOfText(longest.value)
  return textsIn(isRow ? found.map(({ value }) => value) : longest.value)
}

/** Models write a list of texts plainly, as records, or within a record. */
export function textsIn(answer: unknown): string[] {
  if (typeof answer === 'string') return answer.trim() ? [answer.trim()] : []
  if (Array.isArray(answer))
    return answer.flatMap((one) => textsIn(isRecord(one) ? textOf(one) : one))
  if (!isRecord(answer)) return []
  const parts = Object.values(answer)
  return textsIn(parts.find(Array.isArray) ?? (nameOfText(answer) ? [answer] : parts))
}

const names = 'text reply suggestion option message content keyword word term name value'.split(' ')

const nameOfText = (record: object) => names.find((name) => name in record)

/** What a record is about. */
const textOf = (record: Record<string, unknown>) =>
  record[nameOfText(record) ?? Object.keys(record)[0]!]
