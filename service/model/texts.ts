import { isRecord } from '../frame/fields'

/** Models write a list of texts plainly, as records, or within a record. */
export function textsIn(answer: unknown): string[] {
  if (typeof answer === 'string') return answer.trim() ? [answer.trim()] : []
  if (Array.isArray(answer))
    return answer.flatMap((one) => textsIn(isRecord(one) ? textOf(one) : one))
  if (!isRecord(answer)) return []
  const parts = Object.values(answer)
  return textsIn(parts.find(Array.isArray) ?? (nameOfText(answer) ? [answer] : parts))
}

const names = 'text reply suggestion option message content name value'.split(' ')

const nameOfText = (record: object) => names.find((name) => name in record)

/** What a record is about. */
const textOf = (record: Record<string, unknown>) =>
  record[nameOfText(record) ?? Object.keys(record)[0]!]
