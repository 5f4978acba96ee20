import { isRecord } from '../../frame/fields'
import { enclosed, parseLoosely } from '../../model/json'

const nextRecord = /\n[^\S\n]*\{/g

/**
 * Finds the records in an answer while it is written. Models put one on a line, spread it over
 * several, or make a list of all.
 */
export class Records {
  #open = ''

  take(text: string): Record<string, unknown>[] {
    this.#open += text
    // Only this sign can complete one.
    return text.includes('}') ? [...this.#complete()] : []
  }

  *#complete() {
    for (let begin; (begin = this.#open.indexOf('{')) >= 0;) {
      const piece = enclosed(this.#open, begin)
      nextRecord.lastIndex = begin
      const next = piece ? undefined : nextRecord.exec(this.#open)
      // One that was never closed takes no other with it.
      if (!piece && !next) return
      this.#open = this.#open.slice(next ? next.index : begin + piece.length)
      const record = parseLoosely(piece)
      if (isRecord(record)) yield record
    }
    this.#open = ''
  }
}
