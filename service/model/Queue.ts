import { configuredModel } from './languageModel'
import { patience } from './patience'

/** Takes what a writer writes. */
interface Pen {
  fail(error: 'server_error'): void
}

/** So many replies to all guests together wait for their first word at once. To each account, one does. */
const mostForGuests = 4

/**
 * A server may have forgotten a question, and an account’s other replies wait for its first word no
 * longer than this. They pass one at a time: a model that is merely slow would be asked for all of
 * them, and the last ones would wait in vain. Of guests there are always more, and none is passed.
 */
const longestSilence = 30_000

/** What a pen may be told before there is a word. */
const newsOnly = ['prepare', 'retry']
const endings = ['finish', 'fail']

/** In the order of their coming. Those whose turn it was already have nothing left to ask. */
type Line = Map<object, (() => void) | undefined>

/**
 * Whose reply a model is asked for next. Its server writes one after the other, or all of them the
 * slower: whoever asked for many at once would keep everybody else waiting.
 */
export class Queue {
  /** By account: the replies without a word. */
  readonly #lines = new Map<string, Line>()
  /** By account: the reply that the others have passed. Until it ends, a slow model may be writing it. */
  readonly #passed = new Map<string, object>()

  /** Has it written when its turn comes, without a model at once. Returns what stops it. */
  write<P extends Pen>(accountId: string, pen: P, write: (pen: P) => () => void): () => void {
    if (!configuredModel()) return write(pen)
    let stop = () => {}
    let stopWaiting = () => {}
    const leave = () => {
      stopWaiting()
      this.#leave(accountId, pen)
    }
    const end = () => {
      if (this.#passed.get(accountId) === pen) this.#passed.delete(accountId)
      leave()
    }
    const waitOn = () => void (stopWaiting = patience.clock.after(longestSilence, letPass))
    const letPass = () => {
      if (this.#passed.has(accountId)) return waitOn()
      this.#passed.set(accountId, pen)
      this.#leave(accountId, pen)
    }
    const ask = () => {
      if (accountId) waitOn()
      const heard = hearing(pen, leave, end)
      try {
        stop = write(heard)
      } catch (error) {
        console.error('The writer failed', error)
        heard.fail('server_error')
      }
    }
    const line: Line = this.#lines.get(accountId) ?? new Map()
    this.#lines.set(accountId, line.set(pen, ask))
    this.#goOn(accountId)
    return () => {
      end()
      stop()
    }
  }

  #leave(accountId: string, pen: object) {
    const line = this.#lines.get(accountId)
    if (!line?.delete(pen)) return
    if (!line.size) this.#lines.delete(accountId)
    // Many may fail at once, and others want to go on meanwhile.
    else setImmediate(() => this.#goOn(accountId))
  }

  #goOn(accountId: string) {
    const line: Line = this.#lines.get(accountId) ?? new Map()
    let places = accountId ? 1 : mostForGuests
    for (const [pen, ask] of line) {
      if (!places--) return
      if (!ask) continue
      line.set(pen, undefined)
      ask()
    }
  }

  /** Whether a guest’s reply still stands in line. */
  hasGuest(pen: object): boolean {
    return !!this.#lines.get('')?.get(pen)
  }
}

/** The same pen. Whoever listens is called at each word, and at the end. */
const hearing = <P extends Pen>(pen: P, spoke: () => void, ended: () => void): P =>
  new Proxy(pen, {
    get(pen, name) {
      const tell: unknown = Reflect.get(pen, name)
      if (typeof tell !== 'function') return tell
      return (...told: unknown[]) => {
        if (endings.includes(String(name))) ended()
        else if (!newsOnly.includes(String(name))) spoke()
        return tell.apply(pen, told)
      }
    },
  })
