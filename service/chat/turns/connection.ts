import type { Caller } from '../caller'
import type { Chat } from './chat'
import type { SocketListener } from '../../frame/socket'
import { Refusal, refusalOf } from './refusal'
import type { Reply } from './reply'
import { frameOf, type SocketLine, type ReplyStream } from './stream'
import { turns, turnsCalled } from './turn'
import { parseFrame, readTurnFrame, type TurnFrame } from './turnFrame'

/**
 * How long a turn waits for the reply before it. Its user may just have stopped that one, and the
 * stop came by another way and later.
 */
const patience = 3000
/** A reply that ended this recently needs no second try: the history has it. */
const recently = 60_000

/** One socket: it starts one turn, or comes back to a reply that is under way. */
export class Connection implements SocketListener {
  #stream?: ReplyStream
  #hasTurn = false
  #stopWaiting = () => {}

  constructor(
    readonly chat: Chat,
    readonly line: SocketLine,
    readonly caller: Caller,
    query: Record<string, string>,
  ) {
    const { resumeStreamId, lastEventId, mode, conversationId = '' } = query
    if (resumeStreamId) this.#resumeStream(resumeStreamId, Number(lastEventId) || 0)
    else if (mode === 'tryResume') this.#resumeConversation(conversationId)
  }

  receive(text: string) {
    const frame = parseFrame(text)
    if (frame.type === 'ping') this.line.send(': pong')
    else if (frame.action === 'stop') this.#stop()
    else if (frame.clientTurnId && !this.#hasTurn) this.#take(frame)
  }

  closed() {
    this.#stopWaiting()
    this.#stream?.leave(this.line)
  }

  /** The caller closes the socket when it has found out what became of its turn. */
  #tell(event: string, data: object = {}) {
    this.line.send(frameOf(1, event, data))
  }

  #resumeStream(streamId: string, lastEventId: number) {
    this.#hasTurn = true
    const stream = this.chat.findStream(streamId, this.caller)
    if (stream) this.#show(stream, lastEventId)
    else this.#tell('sessionExpired')
  }

  #resumeConversation(conversationId: string) {
    this.#hasTurn = true
    if (!this.chat.owns(this.caller, conversationId)) return this.#tell('noActiveStream')
    const reply = this.chat.replyIn(conversationId)
    if (reply) return this.#show(reply.stream)
    const { store, clock } = this.chat.surroundings
    const [last] = store.list(turns, { owner: conversationId, limit: 1 })
    const ended = Date.parse(last?.operation.terminalAt ?? '')
    this.#tell(clock.now() - ended <= recently ? 'hasRecentReply' : 'noActiveStream')
  }

  #show(stream: ReplyStream, lastEventId?: number) {
    this.#stream = stream
    stream.follow(this.line, lastEventId)
  }

  #take(sent: Record<string, unknown>) {
    this.#hasTurn = true
    try {
      this.#begin(readTurnFrame(sent))
    } catch (error) {
      this.#refuse(refusalOf(error))
    }
  }

  #begin(frame: TurnFrame) {
    try {
      const { conversationId, clientTurnId } = frame
      const { store } = this.chat.surroundings
      if (this.chat.owns(this.caller, conversationId)) {
        if (turnsCalled(store, conversationId, 'clientTurnId', clientTurnId).length)
          return this.#tell('turn_already_consumed', {
            errorCode: 'turn_already_consumed',
            retryable: false,
          })
        const earlier = this.chat.replyIn(conversationId)
        if (earlier) return this.#waitFor(earlier, frame)
      }
      this.#show(this.chat.start(frame, this.caller).stream)
    } catch (error) {
      this.#refuse(refusalOf(error))
    }
  }

  /** A caller that leaves while it waits has sent nothing: it may send the text again. */
  #waitFor(reply: Reply, frame: TurnFrame) {
    const giveUp = this.chat.surroundings.clock.after(patience, () => {
      this.#stopWaiting()
      this.#refuse(new Refusal('operation_in_progress'))
    })
    const begin = () => {
      this.#stopWaiting()
      this.#begin(frame)
    }
    reply.whenEnded.add(begin)
    this.#stopWaiting = () => {
      giveUp()
      reply.whenEnded.delete(begin)
    }
  }

  #refuse(refusal: Refusal) {
    this.line.send(frameOf(1, 'error', refusal.inWords(this.caller.language)))
    this.line.send(frameOf(2, 'done', {}))
    this.line.end()
  }

  #stop() {
    this.#stopWaiting()
    if (this.#stream) this.chat.stop(this.#stream.conversationId, this.#stream.streamId)
  }
}
