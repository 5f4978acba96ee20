import { isRecord } from '../../../frame/fields'
import { parseLoosely } from '../../../model/json'
import { secretPlace } from '../../../roles/replyExample'

const beginning = /<(?:(state|secret)\b[^<>]*>|!--)/i
const ends = { state: /<\/state\s*>/i, secret: /<\/secret\s*>/i, comment: /-->/ }
/** Where an unclosed part ends: small models go on with their choices, so at the next tag. */
const lastEnds = { state: /(?=<\/?[a-z])|$/i, secret: /(?=<\/?[a-z])|$/i, comment: /$/ }
/** The end of a text that may become a beginning. */
const maybeBeginning = /<(?:!-?|s[a-z]{0,5}(?:\s[^<>]*)?)?$/i

/**
 * Keeps back what only the writer of a reply may know:
 *
 *     <state>{"status":[],"secret":"The gardener."}</state>  →  <state>{"status":[]}</state>
 *     <secret>The gardener.</secret>                          →
 *     <section>…</section> <!-- The gardener. -->             →  <section>…</section>
 */
export class Secrets {
  /** What is hidden now, as far as the reply says. */
  found?: string
  #held = ''
  #open?: keyof typeof ends
  /** The last comment. It is a secret if no tag follows: others only say something about the page. */
  #comment?: string

  /** Only of the last text it is known whether the reply was cut off. */
  take(text: string, end?: { isWhole: boolean }): string {
    this.#held += text
    let shown = ''
    for (;;) {
      const piece = this.#open ? this.#close(this.#open, end) : this.#openNext(!!end)
      if (piece === undefined) break
      if (/<[a-z]/i.test(piece)) this.#comment = undefined
      shown += piece
    }
    return shown
  }

  end(isWhole = true): string {
    const rest = this.take('', { isWhole })
    this.#keep(this.#comment)
    return rest
  }

  /** All that may be shown before the next secret; nothing where it has to wait. */
  #openNext(isLast: boolean): string | undefined {
    const found = beginning.exec(this.#held)
    if (!found) {
      const length = isLast ? this.#held.length : this.#held.search(maybeBeginning)
      return this.#cut(length < 0 ? this.#held.length : length) || undefined
    }
    this.#open = (found[1]?.toLowerCase() ?? 'comment') as keyof typeof ends
    const before = this.#cut(found.index + found[0].length)
    return this.#open === 'state' ? before : before.slice(0, -found[0].length)
  }

  #close(what: keyof typeof ends, last?: { isWhole: boolean }): string | undefined {
    const end = ends[what].exec(this.#held) ?? (last && lastEnds[what].exec(this.#held))
    if (!end) return undefined
    // A state that was cut off is left out: its last figure may lack digits.
    const isCutOff = last?.isWhole === false && end.index === this.#held.length
    const inside = this.#cut(end.index)
    this.#cut(end[0].length)
    this.#open = undefined
    if (what === 'state') return `${isCutOff ? '' : this.#readState(inside)}</state>`
    if (what === 'secret') this.#keep(inside)
    else this.#comment = inside
    return ''
  }

  /** A state that is no record is left out: the app could not read it either. */
  #readState(json: string): string {
    const state = parseLoosely(json)
    if (!isRecord(state)) return ''
    const secrets: string[] = []
    // Models put the secret into the scene, too.
    const known = JSON.stringify(state, (key, value: unknown) => {
      if (!/^secrets?$/i.test(key)) return value
      secrets.push(typeof value === 'string' ? value : JSON.stringify(value))
    })
    if (secrets.length) this.#keep(secrets.join('\n'))
    return known
  }

  /** An empty secret says that all has come out. */
  #keep(secret = this.found) {
    if (!secret?.includes(secretPlace)) this.found = secret?.trim()
  }

  #cut(length: number): string {
    const piece = this.#held.slice(0, length)
    this.#held = this.#held.slice(length)
    return piece
  }
}

/** What a reader may have of markup that somebody else has written. */
export function withoutSecrets(markup: string): { text: string; secret?: string } {
  const secrets = new Secrets()
  const text = secrets.take(markup) + secrets.end()
  return { text, secret: secrets.found }
}
