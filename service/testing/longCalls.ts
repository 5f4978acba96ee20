import type { Field } from '../frame/fields'
import { Json, type Sent } from './requestOf'
import { isTaken } from './usualCalls'

/** What no field takes, and what takes long to refuse. */
export const tooLarge = [
  `"${'a'.repeat(2 ** 20 - 5000)}"`,
  `[${Array(100_000).fill('"a"').join()}]`,
  '['.repeat(100_000) + ']'.repeat(100_000),
].map((json) => new Json(json))

/** Whoever reads on from each of forty thousand of them to the last one needs more than a second. */
const pieces = [' ', '.', '[', '*', '<a', '（<([', '@a.', '\n- ']
const lengths = [39_000, 9000, 1900, 490, 190]

/** Calls with a text of many equal pieces in each field that takes one, and in all of them at once. */
export function* longCalls(usual: Sent, fields: Record<string, Field<unknown>>): Generator<Sent> {
  for (const piece of pieces) {
    const texts = lengths.map((length) => `a${piece.repeat(length / piece.length)}a`)
    const long: Sent = {}
    for (const [name, field] of Object.entries(fields)) {
      const text = texts.find((text) => isTaken(field, text))
      if (text) yield { ...usual, [name]: (long[name] = text) }
    }
    if (Object.keys(long).length > 1) yield { ...usual, ...long }
  }
}
