import { configuredModel } from './languageModel'
import { patience } from './patience'

/** A reply in line. What takes its words from the model tells the queue when it begins and ends. */
export class QueuedReply {
  /** Called at the first word or thought: then the next reply is asked for. */
  begins = () => {}
  ends = () => {}

  /** `fail` is called when the writer throws. */
  constructor(readonly fail: (error: 'server_error') => void) {}
}

/**
 * How many replies to guests, all guests together, may wait for their first word at once. An
 * account has one.
 */
const mostForGuests = 4

/**
 * Milliseconds without a word, after which the next reply of an account is asked for: the server
 * may have forgotten this one. Only one at a time is passed: a model that is merely slow would else
 * be asked for all of them, and the last ones would wait in vain. Replies to guests are never
 * passed, as there are always more.
 */
const longestSilence = 30_000
/** In place of `longestSilence`, for an answer that is heard when all of it is there. */
const longestAnswer = 120_000

interface Place {
  /** Where a guest is. */
  network: string
  /** Asks the model. Gone as soon as that was done. */
  ask?: () => void
}

/** The replies that wait for a word, in order of arrival. */
type ReplyLine = Map<QueuedReply, Place>

/**
 * Whose reply a model is asked for next. Its server writes one after the other, or all of them the
 * slower: whoever asked for many at once would keep everybody else waiting.
 */
export class ModelQueue {
  /** By account: the replies without a word. */
  readonly #lines = new Map<string, ReplyLine>()
  /** By account: the reply that the others have passed. Until it ends, a slow model may be writing it. */
  readonly #passed = new Map<string, QueuedReply>()

  /** Has a reply written when its turn comes, or now without a model. Returns what stops it. */
  write(
    accountId: string,
    reply: QueuedReply,
    write: () => () => void,
    { network = '', longest = longestSilence } = {},
  ): () => void {
    if (!configuredModel()) return write()
    let stop = () => {}
    let stopWaiting = () => {}
    reply.begins = () => {
      stopWaiting()
      this.#leave(accountId, reply)
    }
    reply.ends = () => {
      if (this.#passed.get(accountId) === reply) this.#passed.delete(accountId)
      reply.begins()
    }
    const waitOn = () => void (stopWaiting = patience.clock.after(longest, letPass))
    const letPass = () => {
      if (this.#passed.has(accountId)) return waitOn()
      this.#passed.set(accountId, reply)
      this.#leave(accountId, reply)
    }
    const ask = () => {
      if (accountId) waitOn()
      try {
        stop = write()
      } catch (error) {
        console.error('The writer failed', error)
        reply.ends()
        reply.fail('server_error')
      }
    }
    const line: ReplyLine = this.#lines.get(accountId) ?? new Map()
    this.#lines.set(accountId, line.set(reply, { network, ask }))
    this.#goOn(accountId)
    return () => {
      reply.ends()
      stop()
    }
  }

  /**
   * Asks a question when its turn comes, and keeps its place until the whole answer is there.
   * Whoever leaves before asks nothing.
   */
  ask<Answer>(
    accountId: string,
    ask: () => Promise<Answer>,
    signal?: AbortSignal,
  ): Promise<Answer> {
    return new Promise((finish, fail) => {
      const reply = new QueuedReply(fail)
      const write = () => {
        void ask().finally(reply.ends).then(finish, fail)
        return () => {}
      }
      const stop = this.write(accountId, reply, write, { longest: longestAnswer })
      const leave = () => {
        stop()
        fail(signal!.reason)
      }
      signal?.addEventListener('abort', leave, { once: true })
    })
  }

  #leave(accountId: string, reply: QueuedReply) {
    const line = this.#lines.get(accountId)
    if (!line?.delete(reply)) return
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
  hasGuest(reply: QueuedReply): boolean {
    return !!this.#lines.get('')?.get(reply)?.ask
  }
}
