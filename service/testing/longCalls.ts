import { recordWith, type Field } from '../frame/fields'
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
const ofPieces = pieces.map((piece) => (length: number) => piece.repeat(length / piece.length))
/** Each of the last ones belongs in front of all the first. */
const accents = (length: number) => '\u{1D165}'.repeat(length / 2) + '\u{1D167}'.repeat(length / 2)
const lengths = [39_000, 9000, 1900, 490, 190]

/** Calls with a text of many equal pieces in each field that takes one, and in all of them at once. */
export function* longCalls(usual: Sent, fields: Record<string, Field<unknown>>): Generator<Sent> {
  for (const write of [...ofPieces, accents]) {
    const texts = lengths.map((length) => `a${write(length)}a`)
    const long: Sent = {}
    for (const [name, field] of Object.entries(fields)) {
      // Of ids and of other texts, fields take another length.
      const text = texts.find((text) => isTaken(recordWith({ [name]: field }), { [name]: text }))
      if (text) yield { ...usual, [name]: (long[name] = text) }
    }
    if (Object.keys(long).length > 1) yield { ...usual, ...long }
  }
}
