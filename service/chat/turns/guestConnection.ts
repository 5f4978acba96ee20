import { languages } from '../../frame/language'
import type { Caller } from '../caller'
import type { Chat, Peer } from './chat'
import { refusalOf } from './refusal'
import type { Follower, Line, ReplyStream } from './stream'
import { parseFrame, readTurnFrame } from './turnFrame'

const told = ['flowNodeStatus', 'answer', 'passBlock']

/**
 * The socket of a shared chat, which guests use too. It stays open for all that is said, and has
 * neither records nor a way back: a reply goes on without whoever has left.
 */
export class GuestConnection implements Peer {
  #stream?: ReplyStream
  #hasFailed = false
  readonly #follower: Follower = {
    hear: (_, event, data) => this.#pass(event, data),
    end: () => {},
  }

  constructor(
    readonly chat: Chat,
    readonly line: Line,
    readonly caller: Caller,
  ) {}

  receive(text: string) {
    const sent = parseFrame(text)
    // Whoever left in the middle of a reply may be back before its end.
    const { conversationId } = sent
    const earlier = typeof conversationId === 'string' && this.chat.replyIn(conversationId)
    if (earlier) earlier.whenEnded.add(() => this.#begin(sent))
    else this.#begin(sent)
  }

  closed() {
    this.#stream?.leave(this.#follower)
  }

  #begin({ conversationId, message, language }: Record<string, unknown>) {
    this.#hasFailed = false
    const caller = {
      ...this.caller,
      language: languages.find((one) => one === language) ?? this.caller.language,
    }
    try {
      const clientTurnId = this.chat.surroundings.newId()
      const frame = readTurnFrame({ conversationId, message, clientTurnId })
      this.#stream = this.chat.start({ ...frame, isPlain: true }, caller).stream
      this.#stream.follow(this.#follower)
    } catch (error) {
      this.#tell('error', JSON.stringify(refusalOf(error).inWords(caller.language)))
    }
  }

  /** Here the passes over a reply come before its end. */
  #pass(event: string, data: string) {
    if (event === 'error') this.#hasFailed = true
    if (event === 'done' && !this.#hasFailed) this.#tell('answer', '[DONE]')
    else if (event === 'error' || (told.includes(event) && data !== '[DONE]'))
      this.#tell(event, data)
  }

  /** Without an id. */
  #tell(event: string, data: string) {
    this.line.send(`event: ${event}\ndata: ${data}\n`)
  }
}
