/** One socket, as the chat sees it. */
export interface Line {
  send(frame: string): void
  /** Ends it in an orderly way. */
  end(): void
  /** Breaks it off, as a lost network does. */
  cut(): void
}

/** An event as it goes out: one frame of three lines. Data that is a text goes out as it is. */
export function frameOf(id: number, event: string, data: object | string): string {
  return `id: ${id}\nevent: ${event}\ndata: ${typeof data === 'string' ? data : JSON.stringify(data)}`
}

/** The events of one reply. All are kept, so that a socket can come late or come back. */
export class ReplyStream {
  readonly #frames: string[] = []
  readonly #lines = new Set<Line>()
  #ended = false

  constructor(
    readonly streamId: string,
    readonly conversationId: string,
  ) {}

  /** After its end it says nothing more. */
  emit(event: string, data: object | string) {
    if (this.#ended) return
    const frame = frameOf(this.#frames.length + 1, event, data)
    this.#frames.push(frame)
    for (const line of [...this.#lines]) line.send(frame)
  }

  end() {
    this.#ended = true
    for (const line of [...this.#lines]) line.end()
    this.#lines.clear()
  }

  /** Sends what came after the given event, then all that follows. */
  follow(line: Line, lastEventId = 0) {
    for (const frame of this.#frames.slice(lastEventId)) line.send(frame)
    if (this.#ended) line.end()
    else this.#lines.add(line)
  }

  leave(line: Line) {
    this.#lines.delete(line)
  }
}
