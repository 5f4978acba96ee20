import type { TurnEvent } from '@/stories/session/events'

/** The events of one turn, for whoever listens: from the first one on, however late they come. */
export class TurnStream {
  readonly #events: string[] = []
  readonly #listeners = new Set<(event?: string) => void>()
  #isOver = false
  #settle = () => {}
  readonly ended = new Promise<void>((settle) => (this.#settle = settle))

  tell<Name extends TurnEvent['name']>(name: Name, data: object = {}) {
    const event = `event: ${name}\ndata: ${JSON.stringify(data)}\n\n`
    this.#events.push(event)
    for (const listener of this.#listeners) listener(event)
  }

  end() {
    this.#isOver = true
    for (const listener of this.#listeners) listener()
    this.#listeners.clear()
    this.#settle()
  }

  /** The body of an answer. A reader who goes leaves the turn as it is. */
  body(): ReadableStream<Uint8Array> {
    const encoder = new TextEncoder()
    let listener: (event?: string) => void
    return new ReadableStream({
      start: (reader) => {
        listener = (event) =>
          event === undefined ? reader.close() : reader.enqueue(encoder.encode(event))
        for (const event of this.#events) listener(event)
        if (this.#isOver) listener()
        else this.#listeners.add(listener)
      },
      cancel: () => void this.#listeners.delete(listener),
    })
  }
}
