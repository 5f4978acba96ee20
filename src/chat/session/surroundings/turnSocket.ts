import type { Socket } from '@/platform/socket'
import type { ChatTurnPayload } from '../turn/payload'
import type { Surroundings } from './surroundings'

/** What a socket is opened for. Only the first kind ever sends a turn. */
export type SocketPurpose =
  | { kind: 'turn'; payload: ChatTurnPayload }
  | { kind: 'stream'; streamId: string; lastEventId: number }
  | { kind: 'conversation'; conversationId: string }

/** How a socket was lost: in an orderly way, or broken off. */
export type SocketLoss = 'close' | 'error'

interface SocketOwner {
  turnSent(): void
  turnNotSent(error: unknown): void
  frame(text: string): void
  /** Nothing that counts as an answer has come for 15 seconds. */
  unanswered(): void
  /** The socket is lost: it never opened, broke off, or has gone silent. */
  dropped(loss: SocketLoss): void
}

/** What browsers call a socket that ended without a word. */
const brokenOff = 1006

const CHAT_OPEN_DEADLINE_MS = 10_000
const CHAT_ACCEPTED_DEADLINE_MS = 15_000
const heartbeatInterval = 10_000
const shortSilence = 1000
/** Servers that never answered a ping get more patience: they may not know what a ping is. */
const pingsWithoutAnswer = { known: 1, unknown: 5 }

/** One socket of the chat. Once closed it says nothing more, whatever still arrives. */
export class TurnSocket {
  readonly #socket: Socket
  #isOver = false
  #cancelDeadline = () => {}
  #cancelHeartbeat = () => {}
  #lastFrameAt: number
  #openPings = 0
  #answersPings = false

  constructor(
    readonly purpose: SocketPurpose,
    readonly surroundings: Surroundings,
    readonly owner: SocketOwner,
  ) {
    this.#lastFrameAt = surroundings.clock.now()
    this.#socket = surroundings.openSocket(queryOf(purpose), {
      open: () => this.#isOver || this.#opened(),
      message: (text) => this.#isOver || this.#received(text),
      // A page that is left loses its sockets first. Nothing must be settled there any more.
      close: (code) =>
        void this.#after(0, () => this.#lose(code === brokenOff ? 'error' : 'close')),
    })
    this.#cancelDeadline = this.#after(CHAT_OPEN_DEADLINE_MS, () => this.#lose())
  }

  /** A network that was gone leaves sockets behind that only look open. */
  get isSilent(): boolean {
    return this.surroundings.clock.now() - this.#lastFrameAt >= shortSilence
  }

  send(frame: object) {
    this.#socket.send(JSON.stringify(frame))
  }

  /** The server has answered what this socket was opened for. */
  answered() {
    this.#cancelDeadline()
  }

  close(reason: 'client_close' | 'next_turn') {
    this.#end()
    try {
      this.#socket.close(1000, reason)
    } catch (error) {
      console.warn('The chat socket did not close:', error)
    }
  }

  startHeartbeat() {
    this.stopHeartbeat()
    this.#cancelHeartbeat = this.#after(heartbeatInterval, () => this.#beat())
  }

  stopHeartbeat() {
    this.#cancelHeartbeat()
  }

  #opened() {
    this.#cancelDeadline()
    this.#lastFrameAt = this.surroundings.clock.now()
    this.startHeartbeat()
    if (this.purpose.kind !== 'stream')
      this.#cancelDeadline = this.#after(CHAT_ACCEPTED_DEADLINE_MS, () => this.owner.unanswered())
    if (this.purpose.kind !== 'turn') return
    try {
      this.send(this.purpose.payload)
    } catch (error) {
      this.owner.turnNotSent(error)
      return this.#lose()
    }
    this.owner.turnSent()
  }

  #received(text: string) {
    if (this.#openPings > 0) this.#answersPings ||= text.startsWith(':')
    this.#openPings = 0
    this.#lastFrameAt = this.surroundings.clock.now()
    this.owner.frame(text)
  }

  #beat() {
    this.startHeartbeat()
    const now = this.surroundings.clock.now()
    if (now - this.#lastFrameAt < heartbeatInterval) return
    if (this.#openPings >= pingsWithoutAnswer[this.#answersPings ? 'known' : 'unknown'])
      return this.#lose()
    this.#openPings += 1
    try {
      this.send({ type: 'ping', timestamp: now })
    } catch {
      this.stopHeartbeat()
    }
  }

  #lose(loss: SocketLoss = 'error') {
    if (this.#isOver) return
    this.close('client_close')
    this.owner.dropped(loss)
  }

  #end() {
    this.#isOver = true
    this.#cancelDeadline()
    this.#cancelHeartbeat()
  }

  #after(milliseconds: number, work: () => void) {
    return this.surroundings.clock.after(milliseconds, work)
  }
}

function queryOf(purpose: SocketPurpose): string {
  const query = new URLSearchParams({ protocolVersion: '2' })
  if (purpose.kind === 'stream') {
    query.set('resumeStreamId', purpose.streamId)
    query.set('lastEventId', String(purpose.lastEventId))
  } else if (purpose.kind === 'conversation') {
    query.set('mode', 'tryResume')
    query.set('conversationId', purpose.conversationId)
  }
  return query.toString()
}
