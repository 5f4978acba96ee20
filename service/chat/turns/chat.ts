import type { SocketListener } from '../../frame/socket'
import { isLifeline } from '../../hearing/comfort'
import { ModelQueue } from '../../model/ModelQueue'
import { formOf } from '../writer/prompt/forms'
import { taskFor } from '../writer/taskFor'
import type { Pen, Task } from '../writer/writer'
import type { Caller } from '../caller'
import { conversations } from '../../roles/conversation'
import { lastSaid, messages, replyTo, type Message } from '../message'
import { takeNote } from './notes'
import { admit, type Admission } from './admission'
import { Connection } from './connection'
import { Recaps } from '../writer/recaps/Recaps'
import { GuestConnection } from './guestConnection'
import { sayLifeline } from './lifeline'
import { Reply } from './reply'
import { interruptTurn } from './storedReply'
import { ReplyStream, type SocketLine } from './stream'
import type { Surroundings } from '../surroundings'
import { failingWriter, withTrouble, type Trouble } from './trouble'
import { turns } from './turn'
import type { TurnFrame } from './turnFrame'

/** How long the events of an ended reply can still be asked for. */
const streamLifetime = 10 * 60_000

/** All conversations in progress: takes turns in, has them answered, lets sockets come and go. */
export class Chat {
  /** Scripted by tests; each new socket, or each new reply, takes the first that is meant for it. */
  readonly troubles: Trouble[] = []
  /** By conversation: each has one reply at a time. */
  readonly #replies = new Map<string, Reply>()
  readonly #streams = new Map<string, ReplyStream>()
  readonly #recaps: Recaps
  readonly #queue = new ModelQueue()

  constructor(readonly surroundings: Surroundings) {
    this.#recaps = new Recaps(surroundings)
    this.#settleLostTurns()
  }

  connect(line: SocketLine, caller: Caller, query: Record<string, string>): SocketListener {
    const trouble = this.#takeTrouble('socket')
    return withTrouble(trouble, line, this.surroundings.clock, (line) =>
      query.protocolVersion
        ? new Connection(this, line, caller, query)
        : new GuestConnection(this, line, caller),
    )
  }

  /** Admits the turn and has it answered, or throws a refusal. */
  start(frame: TurnFrame, caller: Caller): Reply {
    const { clock, newId, writer } = this.surroundings
    const admission = admit(this.surroundings, frame, caller)
    const { turn, role, language, model, lifeline } = admission
    const isV3 = formOf({ role, isPlain: frame.isPlain }) === 'card'
    const help = { namesHelp: !!lifeline, hasLifeline: isLifeline(lifeline) }
    const plan = { turn, isV3, ...help, model, language }
    const stream = new ReplyStream(newId(), frame.conversationId)
    const reply = new Reply(stream, plan, this.surroundings)
    this.#replies.set(frame.conversationId, reply)
    this.#streams.set(stream.streamId, stream)
    reply.whenEnded.add(() => this.#forget(stream))
    reply.whenEnded.add(() => this.#takeNote(admission))
    reply.whenEnded.add(() => this.#sumUpAhead(admission))
    const failure = this.#takeTrouble('writer')
    const write = failure ? failingWriter(failure) : writer
    const writeReply = (pen: Pen) => {
      const task = this.#taskOf(admission)
      const answersNew = turn.operation.kind === 'send'
      return admission.hasRecaps
        ? this.#recaps.before(write, stream, answersNew)(task, pen)
        : write(task, pen)
    }
    const { accountId } = admission.account
    reply.begin((pen) =>
      lifeline
        ? sayLifeline(lifeline, clock)(this.#taskOf(admission), pen)
        : this.#queue.write(accountId, reply.queued, () => writeReply(pen), {
            network: caller.network,
          }),
    )
    return reply
  }

  replyIn(conversationId: string): Reply | undefined {
    return this.#replies.get(conversationId)
  }

  /** Stops what is written in the conversation; with a stream named, only that one. */
  stop(conversationId: string, streamId?: string) {
    const reply = this.replyIn(conversationId)
    if (reply && (!streamId || reply.stream.streamId === streamId)) reply.stop()
  }

  /**
   * Stops the reply to a guest who has gone, if no model was asked for it yet and nobody follows
   * it: they may have signed in, and the old socket may end late.
   */
  leave(stream: ReplyStream) {
    const reply = this.replyIn(stream.conversationId)
    const isMissed = reply?.stream === stream && !stream.isFollowed
    if (isMissed && this.#queue.hasGuest(reply.queued)) reply.stop()
  }

  findStream(streamId: string, caller: Caller): ReplyStream | undefined {
    const stream = this.#streams.get(streamId)
    return stream && this.owns(caller, stream.conversationId) ? stream : undefined
  }

  owns({ accountId }: Caller, conversationId: string): boolean {
    const conversation = this.surroundings.store.get(conversations, conversationId)
    return !!accountId && conversation?.accountId === accountId
  }

  /** Ends what is still being written; what stands so far is kept. */
  close() {
    for (const reply of [...this.#replies.values()]) reply.interrupt()
    this.#recaps.close()
  }

  #forget({ conversationId, streamId }: ReplyStream) {
    this.#replies.delete(conversationId)
    this.surroundings.clock.after(streamLifetime, () => this.#streams.delete(streamId))
  }

  #takeNote(admission: Admission) {
    const taskAfter = (reply: Message) => this.#taskOf(admission, reply)
    takeNote(this.surroundings.store, admission.turn, taskAfter).catch((error: unknown) =>
      console.error('Nothing could be noted', error),
    )
  }

  #sumUpAhead(admission: Admission) {
    if (!admission.hasRecaps) return
    const { conversationId } = admission.turn.operation
    const nextTask = () => {
      const last = lastSaid(this.surroundings.store, conversationId)
      return last?.chatRole === 'AI' ? this.#taskOf(admission, last) : undefined
    }
    try {
      this.#recaps.writeAhead(conversationId, nextTask)
    } catch (error) {
      console.error('Nothing could be summed up', error)
    }
  }

  #takeTrouble<Side extends Trouble['side']>(side: Side) {
    const index = this.troubles.findIndex((trouble) => trouble.side === side)
    return index < 0
      ? undefined
      : (this.troubles.splice(index, 1)[0] as Extract<Trouble, { side: Side }>)
  }

  #taskOf({ turn, account, role, language, isPlain }: Admission, last?: Message): Task {
    const { store } = this.surroundings
    const source = last ?? store.get(messages, turn.operation.sourceChatId)!
    const isTakenBack = turn.operation.kind === 'rewrite_response'
    return {
      ...taskFor(store, { account, role, language, source }),
      takenBack: isTakenBack ? replyTo(store, source)?.chatMessage : undefined,
      variation: turn.operation.operationId,
      multiPass: turn.operation.agentTurn,
      isPlain,
    }
  }

  /** Turns that the service left unfinished when it last ended, without a chance to settle them. */
  #settleLostTurns() {
    const { store, clock } = this.surroundings
    store.transaction(() => {
      for (const turn of store.list(turns, { where: { 'operation.state': 'generating' } }))
        interruptTurn(store, turn, clock.now())
    })
  }
}
