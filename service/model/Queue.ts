import { configuredModel } from './languageModel'
import { patience } from './patience'

/** Takes what a writer writes. */
interface Pen {
  fail(error: 'server_error'): void
}

/**
 * How many replies to guests, all guests together, may wait for their first word at once. An
 * account has one.
 */
const mostForGuests = 4

/**
 * In milliseconds. After it the next reply of the same account is asked for, as the server may have
 * forgotten this one. Only one at a time is passed: a model that is merely slow would else be asked
 * for all of them, and the last ones would wait in vain. Replies to guests are never passed, as
 * there are always more.
 */
const longestSilence = 30_000
/** The same for an answer that is heard when all of it is there. */
const longestAnswer = 120_000

/** What a pen may be told before there is a word. */
const newsOnly = ['prepare', 'retry']
const endings = ['finish', 'fail']

interface Place {
  /** Where a guest is. */
  network: string
  /** Asks the model, until that was asked. */
  ask?: () => void
}

/** In order of arrival, by the pens that wait for a word. */
type Line = Map<object, Place>

/**
 * Whose reply a model is asked for next. Its server writes one after the other, or all of them the
 * slower: whoever asked for many at once would keep everybody else waiting.
 */
export class Queue {
  /** By account: the replies without a word. */
  readonly #lines = new Map<string, Line>()
  /** By account: the reply that the others have passed. Until it ends, a slow model may be writing it. */
  readonly #passed = new Map<string, object>()

  /** Has a reply written when its turn comes, or now without a model. Returns what stops it. */
  write<P extends Pen>(
    accountId: string,
    pen: P,
    write: (pen: P) => () => void,
    { network = '', longest = longestSilence } = {},
  ): () => void {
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
    const waitOn = () => void (stopWaiting = patience.clock.after(longest, letPass))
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
    this.#lines.set(accountId, line.set(pen, { network, ask }))
    this.#goOn(accountId)
    return () => {
      end()
      stop()
    }
  }

  /**
   * Asks when its turn comes, and has its place until the whole answer is there. Whoever leaves before
   * asks nothing.
   */
  ask<Answer>(
    accountId: string,
    ask: () => Promise<Answer>,
    signal?: AbortSignal,
  ): Promise<Answer> {
    return new Promise((finish, fail) => {
      const write = (pen: { finish: typeof finish; fail: typeof fail }) => {
        ask().then(pen.finish, pen.fail)
        return () => {}
      }
      const stop = this.write(accountId, { finish, fail }, write, { longest: longestAnswer })
      const leave = () => {
        stop()
        fail(signal!.reason)
      }
      signal?.addEventListener('abort', leave, { once: true })
    })
  }

  #leave(accountId: string, pen: object) {
    const line = this.#lines.get(accountId)
    if (!line?.delete(pen)) return
    if (!line.size) this.#lines.delete(accountId)
    // Not at once: where many replies fail in a row, other calls must be served in between.
    else setImmediate(() => this.#goOn(accountId))
  }

  /** A place has become free, or somebody has come: one more is asked for at most. */
  #goOn(accountId: string) {
    const line = [...(this.#lines.get(accountId)?.values() ?? [])]
    const asked = line.filter(({ ask }) => !ask)
    if (asked.length >= (accountId ? 1 : mostForGuests)) return
    // Whoever opens many chats as a guest would else have all places of the others.
    const shareOf = (one: Place) => asked.filter(({ network }) => network === one.network).length
    const waiting = line.filter(({ ask }) => ask)
    const [next] = waiting.sort((one, other) => shareOf(one) - shareOf(other))
    const ask = next?.ask
    delete next?.ask
    ask?.()
  }

  /** Whether a guest’s reply still stands in line. */
  hasGuest(pen: object): boolean {
    return !!this.#lines.get('')?.get(pen)?.ask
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
