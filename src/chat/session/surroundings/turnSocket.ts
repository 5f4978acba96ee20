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
const shortSilence = 1000
/** After so much silence the service is asked for a sign of life. */
const longSilence = 5000
/** A service that answers pings does so in this time, or the line is lost. */
const answerTime = 3000
/** Any other service may not know what a ping is. It gets so many, so far apart. */
const unknown = { pings: 5, apart: 10_000 }

/** One socket of the chat. Once closed it says nothing more, whatever still arrives. */
export class TurnSocket {
  readonly #socket: Socket
  #isOver = false
  #cancelDeadline = () => {}
  #cancelHeartbeat = () => {}
  #lastFrameAt: number
  #pingedAt = -Infinity
  #openPings = 0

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
    this.#beatIn(longSilence)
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
    if (this.purpose.kind === 'turn' && !this.#sendTurn(this.purpose.payload)) return
    // Finds out whether the service answers pings. On a silent line that would be too late.
    if (!this.surroundings.service.answersPings) this.#ping()
  }

  #sendTurn(payload: ChatTurnPayload): boolean {
    try {
      this.send(payload)
    } catch (error) {
      this.owner.turnNotSent(error)
      this.#lose()
      return false
    }
    this.owner.turnSent()
    return true
  }

  #received(text: string) {
    const now = this.surroundings.clock.now()
    const isPong = text.startsWith(':') && now - this.#pingedAt <= answerTime
    if (isPong) this.surroundings.service.answersPings = true
    this.#openPings = 0
    this.#lastFrameAt = now
    this.owner.frame(text)
  }

  #beatIn(milliseconds: number) {
    this.stopHeartbeat()
    this.#cancelHeartbeat = this.#after(milliseconds, () => this.#beat())
  }

  #beat() {
    const { clock, service } = this.surroundings
    const silence = clock.now() - this.#lastFrameAt
    if (silence < longSilence) return this.#beatIn(longSilence - silence)
    if (this.#openPings >= (service.answersPings ? 1 : unknown.pings)) return this.#lose()
    this.#openPings += 1
    this.#beatIn(service.answersPings ? answerTime : unknown.apart)
    this.#ping()
  }

  #ping() {
    this.#pingedAt = this.surroundings.clock.now()
    try {
      this.send({ type: 'ping', timestamp: this.#pingedAt })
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
