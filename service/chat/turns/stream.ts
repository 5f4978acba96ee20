/** What follows a reply: the socket of a chat, or that of a shared one. */
export interface Follower {
  send(frame: string): void
  /** Ends the socket in an orderly way. */
  end(): void
}

/** One socket, as the chat sees it. */
export interface SocketLine extends Follower {
  /** Breaks the socket off, as a lost network does. */
  cut(): void
}

/** An event as it goes out: one frame of three lines. Data that is a text goes out as it is. */
export function frameOf(id: number, event: string, data: object | string): string {
  const text = typeof data === 'string' ? data : JSON.stringify(data)
  return `id: ${id}\nevent: ${event}\ndata: ${text}`
}

/** The events of one reply. All are kept, so that a socket can come late or come back. */
export class ReplyStream {
  readonly #frames: string[] = []
  readonly #followers = new Set<Follower>()
  #ended = false

  constructor(
    readonly streamId: string,
    readonly conversationId: string,
  ) {}

  /** After the end of a stream, events are dropped. */
  emit(event: string, data: object | string) {
    if (this.#ended) return
    const frame = frameOf(this.#frames.length + 1, event, data)
    this.#frames.push(frame)
    for (const follower of [...this.#followers]) follower.send(frame)
  }

  end() {
    this.#ended = true
    for (const follower of [...this.#followers]) follower.end()
    this.#followers.clear()
  }

  /** Tells what came after the given event, then all that follows. */
  follow(follower: Follower, lastEventId = 0) {
    for (const [index, frame] of this.#frames.entries())
      if (index >= lastEventId) follower.send(frame)
    if (this.#ended) follower.end()
    else this.#followers.add(follower)
  }

  leave(follower: Follower) {
    this.#followers.delete(follower)
  }

  get isFollowed(): boolean {
    return this.#followers.size > 0
  }
}
