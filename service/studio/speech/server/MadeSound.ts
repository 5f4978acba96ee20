import { EventEmitter, once } from 'node:events'

type End = 'whole' | 'broken'

/** A sound that is heard while it is made. */
export class MadeSound {
  size = 0
  state: 'making' | End = 'making'
  /** How many times faster than it is heard its last piece was made. */
  speed = 0
  /** Whom it is for has asked for another one since. */
  isOvertaken = false
  readonly #pieces: Uint8Array[] = []
  readonly #news = new EventEmitter().setMaxListeners(Infinity)

  /** `accountId` is whom it is made for; empty for a guest. */
  constructor(readonly accountId: string) {}

  add(piece: Uint8Array) {
    this.#pieces.push(piece)
    this.size += piece.byteLength
    this.#news.emit('news')
  }

  end(state: End) {
    if (this.state !== 'making') return
    this.state = state
    this.#news.emit('news')
  }

  /** Until there is something to hear, or never will be. */
  async begins() {
    while (!this.size && this.state === 'making') await once(this.#news, 'news')
  }

  /** All of it, as it comes, and an error where it breaks off. */
  stream(): ReadableStream<Uint8Array> {
    let at = 0
    return new ReadableStream({
      pull: async (reader) => {
        while (at === this.#pieces.length && this.state === 'making') await once(this.#news, 'news')
        if (at < this.#pieces.length) reader.enqueue(this.#pieces[at++]!)
        else if (this.state === 'broken') reader.error(new Error('The sound broke off'))
        else reader.close()
      },
    })
  }

  /** All of it, when it is there; nothing if it broke off. */
  async whole(): Promise<Uint8Array<ArrayBuffer> | undefined> {
    while (this.state === 'making') await once(this.#news, 'news')
    return this.state === 'whole' ? Buffer.concat(this.#pieces) : undefined
  }
}
