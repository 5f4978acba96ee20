import { readFrame, type StreamEvent } from '@/chat/session/stream/frame'
import { languages } from '../../frame/language'
import type { Caller } from '../caller'
import type { Chat } from './chat'
import type { SocketListener } from '../../frame/socket'
import { Refusal, refusalOf } from './refusal'
import type { Reply } from './reply'
import type { Follower, SocketLine, ReplyStream } from './stream'
import { parseFrame, readTurnFrame } from './turnFrame'

const told = ['messageMeta', 'waiting', 'flowNodeStatus', 'answer', 'passBlock']
/** One refusal for all: whoever floods a socket gets thousands. */
const tooMany = new Refusal('operation_in_progress')

/**
 * The socket of a shared chat, which guests use too. It stays open for all that is said, and has
 * neither records nor a way back: a reply goes on without whoever has left.
 */
export class GuestConnection implements SocketListener {
  #stream?: ReplyStream
  #hasFailed = false
  /** Only while a message waits for the reply before it. */
  #stopWaiting?: () => void
  readonly #follower: Follower = {
    send: (frame) => readFrame(frame).forEach((event) => this.#pass(event)),
    end: () => {},
  }

  constructor(
    readonly chat: Chat,
    readonly line: SocketLine,
    readonly caller: Caller,
  ) {}

  receive(text: string) {
    const sent = parseFrame(text)
    if (this.#stopWaiting) this.#refuse(tooMany, this.#callerOf(sent))
    else this.#take(sent)
  }

  closed() {
    this.#stopWaiting?.()
    this.#stream?.leave(this.#follower)
    if (this.#stream) this.chat.leave(this.#stream)
  }

  #callerOf({ language }: Record<string, unknown>): Caller {
    const spoken = languages.find((one) => one === language)
    return { ...this.caller, language: spoken ?? this.caller.language }
  }

  #take(sent: Record<string, unknown>) {
    // Whoever left in the middle of a reply may be back before its end.
    const { conversationId } = sent
    const earlier = typeof conversationId === 'string' && this.chat.replyIn(conversationId)
    if (earlier) this.#waitFor(earlier, sent)
    else this.#begin(sent)
  }

  /** A caller that leaves while it waits has sent nothing: it may send the text again. */
  #waitFor({ whenEnded }: Reply, sent: Record<string, unknown>) {
    const goOn = () => {
      this.#stopWaiting = undefined
      this.#take(sent)
    }
    whenEnded.add(goOn)
    this.#stopWaiting = () => whenEnded.delete(goOn)
  }

  #begin(sent: Record<string, unknown>) {
    this.#hasFailed = false
    const caller = this.#callerOf(sent)
    try {
      const { conversationId, message } = sent
      const clientTurnId = this.chat.surroundings.newId()
      const frame = readTurnFrame({ conversationId, message, clientTurnId })
      this.#stream = this.chat.start({ ...frame, isPlain: true }, caller).stream
      this.#stream.follow(this.#follower)
    } catch (error) {
      this.#refuse(refusalOf(error), caller)
    }
  }

  #refuse(refusal: Refusal, { language }: Caller) {
    this.#tell('error', JSON.stringify(refusal.inWords(language)))
  }

  /** In a shared chat, the passes over a reply come before its end. */
  #pass({ name, data }: StreamEvent) {
    if (name === 'error') this.#hasFailed = true
    if (name === 'done' && !this.#hasFailed) this.#tell('answer', '[DONE]')
    else if (name === 'error' || (told.includes(name) && data !== '[DONE]')) this.#tell(name, data)
  }

  /** Sends an event without an id, as nobody can come back to it. */
  #tell(event: string, data: string) {
    this.line.send(`event: ${event}\ndata: ${data}\n`)
  }
}
