import type { ServerResponse } from 'node:http'

/** In milliseconds. Whoever takes nothing of an answer for so long has gone. */
const longestPause = 60_000

/** Letters that each reader of a shared answer takes beside it. Shorter answers aren’t shared. */
const sizeOfReader = 100_000

/** A long answer that several people are being sent. */
interface Shared {
  content: Uint8Array<ArrayBuffer>
  letters: number
  readers: number
}

/** The answers that are on their way to one account, or to the guests of one network. */
export class Unread {
  letters = 0
  /** Answers that guests haven't read, the oldest first. Strangers share a network. */
  readonly toGuests = new Set<ServerResponse>()
  readonly #shared = new Set<Shared>()

  /** Counts an answer until its caller has all of it, or has gone. Returns what to send. */
  add(text: string, answer: ServerResponse, isGuest: boolean): BodyInit {
    const shared = text.length > sizeOfReader ? this.#share(text) : undefined
    const letters = shared ? sizeOfReader : text.length
    this.letters += letters
    if (isGuest) this.toGuests.add(answer)
    answer.setTimeout(longestPause)
    answer.once('close', () => {
      this.letters -= letters
      this.toGuests.delete(answer)
      if (shared) this.#leave(shared)
    })
    return shared ? inOnePiece(shared.content) : text
  }

  /** A whole class may open the same world book at once, and there is no room for thirty. */
  #share(text: string): Shared {
    const content = new TextEncoder().encode(text)
    const isSame = (one: Shared) => !Buffer.compare(one.content, content)
    const shared = [...this.#shared].find(isSame) ?? { content, letters: text.length, readers: 0 }
    if (!shared.readers++) this.letters += text.length
    this.#shared.add(shared)
    return shared
  }

  #leave(shared: Shared) {
    if (--shared.readers) return
    this.letters -= shared.letters
    this.#shared.delete(shared)
  }
}

/**
 * A response copies what it is given, but not what a stream brings. While others are heard, each
 * further piece would wait.
 */
const inOnePiece = (content: Uint8Array) =>
  new ReadableStream<Uint8Array>({
    start(reader) {
      reader.enqueue(content)
      reader.close()
    },
  })
