import {
  applyReplayPassBlocks,
  attachPassBlock,
  nextBubbleId,
  readFrame,
  type ChatMessage,
  type StreamEvent,
} from '@/chat/session'
import type { Clock } from '@/platform/clock'
import type { Socket, SocketEvents } from '@/platform/socket'
import { fieldOf, isTold, pieceOf } from './eventData'
import { fateOf, lostOf, type Recorded } from './fateOf'

/** One row. A message that hasn't gone out yet waits for the reply before it, or for a connection. */
export interface GuestRow extends ChatMessage {
  isUnsent?: boolean
}

/** All that the chat needs of the page around it. */
interface GuestSurroundings {
  clock: Clock
  openSocket(events: SocketEvents): Socket
  payload(message: string): object
  pictures(): { role: string; user: string }
  /** Something has changed that a reload must not lose. */
  changed(): void
  finished(reply: GuestRow): void
  /** What the service has stored of the conversation, newest first; nothing while it can't be asked. */
  readRecord(): Promise<readonly Recorded[] | undefined>
  /** Nobody answers this message: its writer gets it back. */
  giveBack(message: string): void
  /** A reply ended early, for the reason that the service gives, if any. */
  replyFailed(errorType: string): void
  /** There is no connection to send with. */
  connectionFailed(): void
  /** The service doesn't know the conversation any more. */
  conversationLost(): void
}

/** A reply whose end hasn't come. */
export const isBegun = ({ type, chatFinish }: GuestRow) => type === 0 && !chatFinish

interface RunningReply {
  id: ChatMessage['id']
  /** Its connection broke off: now the record tells of it. */
  isLost?: true
  cancelWatch(): void
}

/** Longer than any model thinks. */
const longestSilence = 90_000
/** The service tells every ten seconds that a reply still comes. */
const proofTime = 12_000
const reconnectPause = 3000
const savePause = 1000
const lookPause = 2000
/** A message may still be on its way when its connection is gone. */
const looksForMessage = 3
/** Half an hour: slow models write for many minutes. */
const looksForReply = 900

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
  #cancelHeeding?: () => void
  #isReady = false

  constructor(
    readonly rows: GuestRow[],
    readonly world: GuestSurroundings,
  ) {}

  /** There is a conversation to write in. */
  start() {
    this.#isReady = true
    this.#takeUpBegun()
  }

  /** Of a reply that was begun elsewhere the record tells the end. Those behind it wait for that. */
  #takeUpBegun() {
    this.#heedOthers()
    const begun = this.rows.find(isBegun)
    if (this.#reply || !begun) return this.#goOn()
    this.#reply = { id: begun.id, cancelWatch: () => {} }
    void this.#lookUp()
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
    if (this.#reply?.isLost) return
    if (this.#reply) return this.#watch(proofTime)
    if (this.#socket) this.#drop()
    this.connect()
  }

  /** Shows what another tab has stored. What is under way here goes on. */
  takeOver(stored: readonly GuestRow[]) {
    // The other tab may have heard how the reply ended, while this one still looks for it.
    if (this.#reply?.isLost && !stored.some(isBegun)) {
      this.#reply.cancelWatch()
      this.#reply = undefined
    }
    const rows = [...stored]
    if (this.#reply) {
      const replyAt = this.rows.indexOf(this.#row)
      const own = this.rows.slice(replyAt - 1, replyAt + 1)
      // The other tab may have taken over this message, too, with its reply as far as it was.
      const copyAt = stored.findIndex(({ id }) => id === own[0]!.id)
      rows.splice(copyAt < 0 ? rows.length : copyAt, 2, ...own)
    }
    const unsent = this.rows.filter((row) => row.isUnsent)
    this.rows.splice(0, this.rows.length, ...rows, ...unsent)
    this.#goOn()
    this.#heedOthers()
  }

  /** A tab that was closed tells no more of its reply: the record does. */
  #heedOthers() {
    this.#cancelHeeding?.()
    if (!this.rows.some(isBegun)) return
    const takeUp = () => this.#isReady && this.#takeUpBegun()
    this.#cancelHeeding = this.world.clock.after(proofTime, takeUp)
  }

  /** The message whose reply is on its way. */
  get unanswered(): string | undefined {
    return this.#reply && this.rows[this.rows.indexOf(this.#row) - 1]?.content
  }

  /** What hasn't gone out yet is given back. */
  leave() {
    for (const row of this.rows.filter((row) => row.isUnsent)) {
      this.rows.splice(this.rows.indexOf(row), 1)
      this.world.giveBack(row.content)
    }
    const socket = this.#socket
    this.#socket = undefined
    this.#reply?.cancelWatch()
    this.#reply = undefined
    this.#cancelRetry?.()
    this.#cancelSaving?.()
    this.#cancelHeeding?.()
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
    this.#reply = { id, cancelWatch: () => {} }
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
      else if (event.name === 'messageMeta')
        this.#change({
          namesHelp: isTold(event.data, 'namesHelp'),
          hasLifeline: isTold(event.data, 'hasLifeline'),
        })
      else if (event.name === 'waiting') {
        this.#watch()
        // Other tabs hear by it that the reply still comes.
        this.world.changed()
      }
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
    const reply = this.#row
    if (!reply.content) return this.#giveUp()
    this.#end()
    this.world.finished(reply)
    this.#goOn()
  }

  #fail({ data }: StreamEvent) {
    const errorType = fieldOf(data, 'error_type')
    if (errorType !== 'conversation_stale') return this.#giveUp(errorType)
    this.#isReady = false
    this.#takeBack()
    this.world.conversationLost()
  }

  #giveUp(errorType = '') {
    const unanswered = this.#end()
    if (unanswered) {
      this.rows.splice(this.rows.indexOf(unanswered), 1)
      this.world.changed()
      this.world.giveBack(unanswered.content)
    }
    this.world.replyFailed(errorType)
    this.#goOn()
  }

  /** The message goes out anew, in its turn. */
  #takeBack() {
    const unanswered = this.#end()
    if (unanswered) this.rows[this.rows.indexOf(unanswered)] = { ...unanswered, isUnsent: true }
    this.world.changed()
  }

  /** What stands there stays. A row without a word goes, and the message that it was for is returned. */
  #end(): GuestRow | undefined {
    const index = this.rows.indexOf(this.#row)
    const { content, passBlocks } = this.#row
    const isAnswered = !!content || !!passBlocks
    if (isAnswered) this.#change({ chatLoading: false, chatFinish: true })
    else this.rows.splice(index, 1)
    this.#reply!.cancelWatch()
    this.#reply = undefined
    this.#cancelSaving?.()
    this.#cancelSaving = undefined
    this.world.changed()
    return isAnswered ? undefined : this.rows[index - 1]
  }

  /** The reply is written on without a listener, and then stands in the record. */
  async #lookUp(looks = 1) {
    const reply = this.#reply!
    const isFirst = !reply.isLost
    reply.isLost = true
    reply.cancelWatch()
    if (isFirst) this.#change({ chatLoading: true })
    const record = await this.world.readRecord()
    if (this.#reply !== reply) return
    if (!record && isFirst) this.world.connectionFailed()
    const fate = record && fateOf(lostOf(this.rows, this.#row), record)
    if (typeof fate === 'object') return this.#adopt(fate)
    if (fate === 'missing' && looks >= looksForMessage) {
      if (this.#row.content) return this.#giveUp()
      this.#takeBack()
      return this.#goOn()
    }
    if (looks >= looksForReply) return this.#giveUp()
    const next = record ? looks + 1 : looks
    reply.cancelWatch = this.world.clock.after(lookPause, () => void this.#lookUp(next))
  }

  #adopt({ chatId, chatMessage = '', namesHelp, hasLifeline, passBlocks }: Recorded) {
    this.#change({ id: chatId, content: chatMessage, namesHelp, hasLifeline })
    this.#reply!.id = chatId
    applyReplayPassBlocks(this.rows, chatId, { passBlocks })
    this.#finish()
  }

  #drop() {
    const socket = this.#socket
    this.#lose()
    socket?.close(1000, '')
  }

  #lose() {
    this.#socket = undefined
    this.#isOpen = false
    if (this.#reply?.isLost) return
    if (this.#reply) return void this.#lookUp()
    if (!this.rows.some((row) => row.isUnsent)) return
    this.world.connectionFailed()
    this.#cancelRetry = this.world.clock.after(reconnectPause, () => this.connect())
  }
}
