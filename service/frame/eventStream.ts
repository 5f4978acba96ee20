/** Without the last header, a proxy such as nginx holds an answer back until it ends. */
const headers = {
  'content-type': 'text/event-stream; charset=utf-8',
  'cache-control': 'no-store',
  'x-accel-buffering': 'no',
}

/** What is told event by event, for whoever listens: from the first one on, however late they come. */
export class EventStream<Name extends string = string> {
  readonly #events: string[] = []
  readonly #listeners = new Set<(event?: string) => void>()
  #isOver = false
  #settle = () => {}
  readonly ended = new Promise<void>((settle) => (this.#settle = settle))

  tell(name: Name, data: object = {}) {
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

  /** An answer that is read while it is written. `onLeave` is called when its reader goes before the end. */
  answer(onLeave = () => {}): Response {
    const encoder = new TextEncoder()
    let listener: (event?: string) => void
    const body = new ReadableStream<Uint8Array>({
      start: (reader) => {
        listener = (event) =>
          event === undefined ? reader.close() : reader.enqueue(encoder.encode(event))
        for (const event of this.#events) listener(event)
        if (this.#isOver) listener()
        else this.#listeners.add(listener)
      },
      cancel: () => {
        this.#listeners.delete(listener)
        onLeave()
      },
    })
    return new Response(body, { headers })
  }
}
