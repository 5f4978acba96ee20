import type { ServerResponse } from 'node:http'
import { letOthersGoOn } from '../store/inSteps'
import { memory } from '../store/memory'
import { fail } from './failure'
import { lettersIn } from './lettersIn'
import { manyCalls } from './texts'
import { Unread } from './Unread'

/** Milliseconds until others are heard. With fewer, a page with much on it would wait too often. */
const longestTurn = 50

/**
 * Other callers are heard for a quarter of the time that a turn took, or until they have nothing to
 * say. Their calls need several rounds of the event loop, and each round takes one new connection.
 */
const othersShare = 0.25
const rounds = 300

/** Bytes that the waiting calls of one caller may hold: thousands of calls, or ten large files. */
const mostHeld = 110_000_000
const sizeOfCall = 10_000
/** What a header takes beside its letters. */
const sizeOfHeader = 200
/** So many calls of a caller are still made after their senders have left: none holds a connection. */
const mostLeft = 100

/** Letters on their way to an account, or to the guests of a network, beyond which the next call waits. */
const mostUnread = 20_000_000

/** The calls of one caller. */
interface CallerLine {
  /** What lets each waiting call begin. */
  waiting: Set<() => void>
  /** Waiting calls whose senders have left. */
  left: Set<() => void>
  /** Bytes of the waiting calls. */
  held: number
  isAtWork: boolean
  /** Milliseconds since others were heard. */
  taken: number
  hearing?: Promise<void>
  unread: Unread
}

/**
 * One process answers everybody, so whoever asks for much at once goes on when others were heard.
 * A call that has to wait for anything lets the next one of its caller begin.
 */
export class CallQueue {
  readonly #lines = new Map<string, CallerLine>()
  #lastTurn = Promise.resolve()

  /**
   * Waits until a call with a body of so many bytes may begin. Whoever leaves before gets no
   * answer, but what they have saved is kept.
   */
  async wait(caller: string, bodySize = 0, answer?: ServerResponse) {
    const line = this.#lineOf(caller)
    const size = sizeOfCall + bodySize + sizeOfHeaders(answer?.req.rawHeaders)
    if (line.held + size > mostHeld) fail(429, manyCalls)
    await new Promise<void>((done) => {
      const forget = () => {
        line.left.delete(begin)
        if (line.waiting.delete(begin)) line.held -= size
      }
      const begin = () => {
        forget()
        done()
      }
      const leave = () => {
        if (answer?.req.method === 'GET' || line.left.size === mostLeft) forget()
        else if (line.waiting.has(begin)) line.left.add(begin)
      }
      line.waiting.add(begin)
      line.held += size
      answer?.once('close', leave)
      void this.#goOn(caller, line)
    })
  }

  /** What to send of an answer, which counts until its caller has all of it, or has gone. */
  send(caller: string, text: string, answer?: ServerResponse, isGuest = false): BodyInit {
    if (!answer || answer.destroyed) return text
    const line = this.#lineOf(caller)
    const body = line.unread.add(text, answer, isGuest)
    answer.once('close', () => void this.#goOn(caller, line))
    return body
  }

  #lineOf(caller: string): CallerLine {
    const none = { held: 0, isAtWork: false, taken: 0 }
    const calls = { waiting: new Set<never>(), left: new Set<never>() }
    const line: CallerLine = this.#lines.get(caller) ?? { ...none, ...calls, unread: new Unread() }
    this.#lines.set(caller, line)
    return line
  }

  async #goOn(caller: string, line: CallerLine) {
    const [begin] = line.waiting
    if (!begin && !line.hearing && !line.unread.letters) this.#lines.delete(caller)
    if (!begin || line.isAtWork || line.taken > longestTurn) return
    if (line.unread.letters > mostUnread) {
      // A guest who reads nothing would keep all others of the network from signing in.
      const [oldest] = line.unread.toGuests
      return void oldest?.destroy()
    }
    line.isAtWork = true
    line.hearing ??= this.#hearOthers(caller, line)
    const start = performance.now()
    begin()
    await firstPause()
    line.taken += performance.now() - start
    line.isAtWork = false
    void this.#goOn(caller, line)
  }

  async #hearOthers(caller: string, line: CallerLine) {
    await letOthersGoOn()
    if (line.taken > longestTurn) {
      const share = line.taken * othersShare
      await (this.#lastTurn = this.#lastTurn.then(() => hear(share)))
    }
    line.hearing = undefined
    line.taken = 0
    void this.#goOn(caller, line)
  }
}

/** Node gives the names and values of headers in one list. */
const sizeOfHeaders = (headers: string[] = []) =>
  lettersIn(headers) + (sizeOfHeader * headers.length) / 2

async function hear(longest: number) {
  const end = performance.now() + longest
  for (let round = 0; round < rounds && performance.now() < end; round++) await letOthersGoOn()
}

/** Resolves when the call that has just begun first waits for anything. */
async function firstPause() {
  await undefined
  await new Promise<void>((done) => process.nextTick(done))
}

export const callQueueOf = memory(() => new CallQueue())
