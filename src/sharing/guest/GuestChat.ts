import {
  attachPassBlock,
  nextBubbleId,
  readFrame,
  type ChatMessage,
  type StreamEvent,
} from '@/chat/session'
import type { Clock } from '@/platform/clock'
import type { Socket, SocketEvents } from '@/platform/socket'

/** One row. A message that hasn't gone out yet waits for the reply before it, or for a connection. */
export interface GuestRow extends ChatMessage {
  isUnsent?: boolean
}

/** All that the chat needs of the page around it. */
export interface GuestSurroundings {
  clock: Clock
  openSocket(events: SocketEvents): Socket
  payload(message: string): object
  pictures(): { role: string; user: string }
  /** Something has changed that a reload must not lose. */
  changed(): void
  finished(reply: string): void
  /** A reply ended early, or there is no connection to send with. */
  failed(what: 'reply' | 'connection'): void
  /** The service doesn't know the conversation any more. */
  conversationLost(): void
}

interface RunningReply {
  id: ChatMessage['id']
  message: string
  cancelWatch(): void
}

/** Longer than any model thinks. */
const longestSilence = 90_000
const proofTime = 4000
const reconnectPause = 3000
const savePause = 1000

/**
 * A chat over one socket, one reply at a time. What is said meanwhile stands there at once, and
 * goes out in its turn.
 */
export class GuestChat {
  #socket?: Socket
  #isOpen = false
  #reply?: RunningReply
  #cancelRetry?: () => void
  #cancelSaving?: () => void
  #isReady = false

  constructor(
    readonly rows: GuestRow[],
    readonly world: GuestSurroundings,
  ) {}

  /** There is a conversation to write in. */
  start() {
    this.#isReady = true
    this.#goOn()
  }

  say(content: string) {
    const pic = this.world.pictures().user
    this.rows.push({ id: nextBubbleId(), type: 1, content, pic, isUnsent: true })
    this.world.changed()
    this.#goOn()
  }

  connect() {
    this.#cancelRetry?.()
    this.#cancelRetry = undefined
    if (this.#socket) return
    const isCurrent = () => this.#socket === socket
    const socket: Socket = this.world.openSocket({
      open: () => {
        if (!isCurrent()) return
        this.#isOpen = true
        this.#goOn()
      },
      message: (text) => isCurrent() && this.#read(text),
      close: () => isCurrent() && this.#lose(),
    })
    this.#socket = socket
  }

  /** The network was gone: a socket of before may only look open. A reply shows whether it is. */
  reconnect() {
    if (this.#reply) return this.#watch(proofTime)
    if (this.#socket) this.#drop()
    this.connect()
  }

  leave() {
    const socket = this.#socket
    this.#socket = undefined
    this.#reply?.cancelWatch()
    this.#cancelRetry?.()
    this.#cancelSaving?.()
    socket?.close(1000, '')
  }

  #goOn() {
    const next = this.rows.findIndex((row) => row.isUnsent)
    if (this.#reply || !this.#isReady || next < 0) return
    if (!this.#isOpen) return this.connect()
    const row = this.rows[next]!
    try {
      this.#socket!.send(JSON.stringify(this.world.payload(row.content)))
    } catch (error) {
      console.warn('A message did not go out:', error)
      return this.#drop()
    }
    const id = `reply-${row.id}`
    this.#reply = { id, message: row.content, cancelWatch: () => {} }
    this.#watch()
    this.rows[next] = { ...row, isUnsent: false }
    const pic = this.world.pictures().role
    this.rows.splice(next + 1, 0, { id, type: 0, content: '', pic, chatLoading: true })
    this.world.changed()
  }

  /** A reply of which nothing more comes is over. */
  #watch(patience = longestSilence) {
    const reply = this.#reply!
    reply.cancelWatch()
    reply.cancelWatch = this.world.clock.after(patience, () => this.#drop())
  }

  #read(text: string) {
    for (const event of readFrame(text)) {
      if (event.name === 'passBlock') this.#attach(event)
      else if (!this.#reply) continue
      else if (event.name === 'error') return this.#fail(event)
      else if (event.name === 'answer') this.#take(event)
      else if (event.name === 'flowNodeStatus') this.#name(event)
    }
  }

  #name({ data }: StreamEvent) {
    const id = fieldOf(data, 'name')
    if (!id) return
    this.#change({ id })
    this.#reply!.id = id
  }

  #take({ data }: StreamEvent) {
    if (!data || data === '[DONE]') return this.#finish()
    const piece = pieceOf(data)
    if (!piece) return
    this.#watch()
    this.#change({ content: this.#row.content + piece, chatLoading: false })
    this.#cancelSaving ??= this.world.clock.after(savePause, () => {
      this.#cancelSaving = undefined
      this.world.changed()
    })
  }

  #attach({ data }: StreamEvent) {
    if (attachPassBlock(this.rows, data, this.#reply?.id)) this.world.changed()
  }

  get #row(): GuestRow {
    return this.rows.find((row) => row.id === this.#reply!.id)!
  }

  #change(fields: Partial<GuestRow>) {
    const row = this.#row
    this.rows[this.rows.indexOf(row)] = { ...row, ...fields }
  }

  #finish() {
    const { content } = this.#row
    this.#end()
    if (content) this.world.finished(content)
    else this.world.failed('reply')
    this.#goOn()
  }

  #fail({ data }: StreamEvent) {
    const { message } = this.#reply!
    this.#end()
    if (fieldOf(data, 'error_type') === 'conversation_stale') {
      this.#isReady = false
      const row = this.rows.findLast(({ type, content }) => type === 1 && content === message)!
      this.rows[this.rows.indexOf(row)] = { ...row, isUnsent: true }
      return this.world.conversationLost()
    }
    this.world.failed('reply')
    this.#goOn()
  }

  /** What stands there stays; a row without a word goes. */
  #end() {
    const row = this.#row
    if (row.content || row.passBlocks) this.#change({ chatLoading: false, chatFinish: true })
    else this.rows.splice(this.rows.indexOf(row), 1)
    this.#reply!.cancelWatch()
    this.#reply = undefined
    this.#cancelSaving?.()
    this.#cancelSaving = undefined
    this.world.changed()
  }

  #drop() {
    const socket = this.#socket
    this.#lose()
    socket?.close(1000, '')
  }

  #lose() {
    this.#socket = undefined
    this.#isOpen = false
    const wasReplying = !!this.#reply
    if (wasReplying) this.#end()
    const isWaiting = this.rows.some((row) => row.isUnsent)
    if (wasReplying || isWaiting) this.world.failed(wasReplying ? 'reply' : 'connection')
    if (isWaiting) this.#cancelRetry = this.world.clock.after(reconnectPause, () => this.connect())
  }
}

function parse(data: string): Record<string, unknown> {
  try {
    return JSON.parse(data) ?? {}
  } catch (error) {
    console.warn('An event of the chat can’t be read:', data.slice(0, 80), error)
    return {}
  }
}

function fieldOf(data: string, name: string): string {
  const value = parse(data)[name]
  return typeof value === 'string' ? value.trim() : ''
}

/** The text in a piece of a completion. */
function pieceOf(data: string): string {
  const { choices } = parse(data) as { choices?: { delta?: { content?: unknown } }[] }
  const piece = choices?.[0]?.delta?.content
  return typeof piece === 'string' ? piece : ''
}
