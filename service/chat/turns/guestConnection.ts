import { readFrame, type StreamEvent } from '@/chat/session/stream/frame'
import { languages } from '../../frame/language'
import type { Caller } from '../caller'
import type { Chat } from './chat'
import type { SocketListener } from '../../frame/socket'
import { Refusal, refusalOf } from './refusal'
import type { Reply } from './reply'
import type { Follower, SocketLine, ReplyStream } from './stream'
import { parseFrame, readTurnFrame, type TurnFrame } from './turnFrame'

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
    const { language, conversationId, message } = parseFrame(text)
    const caller = this.#callerOf(language)
    if (this.#stopWaiting) return this.#refuse(tooMany, caller)
    try {
      const clientTurnId = this.chat.surroundings.newId()
      // Only what is read here may wait: the rest of a frame can take megabytes.
      this.#take(readTurnFrame({ conversationId, message, clientTurnId }), caller)
    } catch (error) {
      this.#refuse(refusalOf(error), caller)
    }
  }

  closed() {
    this.#stopWaiting?.()
    this.#stream?.leave(this.#follower)
    if (this.#stream) this.chat.leave(this.#stream)
  }

  #callerOf(language: unknown): Caller {
    const spoken = languages.find((one) => one === language)
    return { ...this.caller, language: spoken ?? this.caller.language }
  }

  #take(frame: TurnFrame, caller: Caller) {
    // Whoever left in the middle of a reply may be back before its end.
    const earlier = this.chat.replyIn(frame.conversationId)
    if (earlier) this.#waitFor(earlier, frame, caller)
    else this.#begin(frame, caller)
  }

  /** A caller that leaves while it waits has sent nothing: it may send the text again. */
  #waitFor({ whenEnded }: Reply, frame: TurnFrame, caller: Caller) {
    const goOn = () => {
      this.#stopWaiting = undefined
      this.#take(frame, caller)
    }
    whenEnded.add(goOn)
    this.#stopWaiting = () => whenEnded.delete(goOn)
  }

  #begin(frame: TurnFrame, caller: Caller) {
    this.#hasFailed = false
    try {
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
