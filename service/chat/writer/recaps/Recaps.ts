import { ModelQueue, QueuedReply } from '../../../model/ModelQueue'
import { breakSilence, startWaiting } from '../../../model/spareTime'
import { conversations } from '../../../roles/conversation'
import { messages, readable, type Message } from '../../message'
import type { Surroundings } from '../../surroundings'
import { recapOf } from '../prompt/talk'
import type { Task, Writer } from '../writer'
import { readAhead } from './readAhead'
import { BegunRecaps } from './BegunRecaps'
import { OldTalks } from './OldTalks'
import { canBeTold, toSumUp, withNext, withRecap, type NextTask } from './sumUp'

const turnsWithout = 5

/** One recap for which a reply waits, and one for the next reply. */
const mostBetweenReplies = 2

/** Tells whoever waits for a reply that a recap is written first. */
interface Listener {
  conversationId: string
  emit(event: string, data: object): void
}

/** When recaps are written, and who waits for them. */
export class Recaps {
  readonly #begun: BegunRecaps
  /** By conversation: how many turns still do without a recap, after one that failed. */
  readonly #pauses = new Map<string, number>()
  readonly #oldTalks: OldTalks
  readonly #queue = new ModelQueue()
  /** The conversations whose recap waits for those of others. */
  readonly #inLine = new Set<string>()

  constructor(readonly surroundings: Surroundings) {
    this.#begun = new BegunRecaps(surroundings)
    this.#oldTalks = new OldTalks(this.#begun, (conversationId) => this.#pause(conversationId))
  }

  /** When a reply has ended: what the next message may push out is summed up. */
  writeAhead(conversationId: string, nextTask: NextTask) {
    if (this.#pauses.has(conversationId) || this.#begun.toldIn(conversationId)) return
    const task = nextTask()
    if (!task) return
    const next = withNext(task)
    const told = toSumUp(this.surroundings.store, next)
    if (!told.length) return
    if (this.#takesSilence(next, told)) return this.#oldTalks.sumUp(conversationId, nextTask)
    const waiting = {
      done: (recap?: Message) => {
        const task = nextTask()
        if (!task) return
        const lacksMore = recap && toSumUp(this.surroundings.store, withNext(task)).length > 0
        if (lacksMore) this.writeAhead(conversationId, nextTask)
        else void readAhead(task)
      },
      failed: () => this.#pause(conversationId),
    }
    this.#begun.write(task, told, waiting, this.#inTurn(conversationId))
  }

  /** Has recaps written one after the other, as many replies of an account can end at once. */
  #inTurn(conversationId: string): Writer {
    const { store, writer } = this.surroundings
    const { accountId = '' } = store.get(conversations, conversationId) ?? {}
    this.#inLine.add(conversationId)
    return (task, pen) => {
      const recap = new QueuedReply((error) => pen.fail(error))
      return this.#queue.write(accountId, recap, () => {
        this.#inLine.delete(conversationId)
        return writer(task, pen)
      })
    }
  }

  /**
   * Sums up what a reply no longer reads, then has the reply written. `answersNew` tells whether it
   * answers a new message.
   */
  before(write: Writer, stream: Listener, answersNew: boolean): Writer {
    return (task, pen) => {
      const { conversationId } = stream
      // Ends the recaps of `OldTalks`, before this reply takes one of them for its own and waits.
      breakSilence()
      // A recap that stands in line would keep a new message waiting for those of other talks.
      if (answersNew && this.#inLine.delete(conversationId)) this.#begun.stop(conversationId)
      const tell = (recap: Message) =>
        stream.emit('compactDone', { summaryId: recap.chatId, summary: readable(recap, '') })
      const told = this.#toSumUpFirst(task, answersNew)
      const known = answersNew && !told.length ? this.#recapBelow(task) : undefined
      // The app is told even if the recap is ready: it then removes the empty reply above it.
      if (told.length || known) stream.emit('compacting', { reason: 'memory_full' })
      if (known) tell(known)
      if (!told.length) return write(task, pen)

      const heard = startWaiting()
      let stop = () => {
        heard()
        this.#begun.stop(conversationId)
        // Whoever stops a reply that has not begun has waited long enough. But if it answers no new
        // message, the reply to the next one still has to know who people are.
        if (answersNew) this.#pause(conversationId)
      }
      const reply = (task: Task) => {
        heard()
        stop = write(task, pen)
      }
      const skip = (reason: string) => {
        this.#pause(conversationId)
        stream.emit('compactSkipped', { reason })
        reply(task)
      }
      this.#begun.write(task, told, {
        done: (recap) => {
          if (!recap) return skip('server_error')
          tell(recap)
          reply(withRecap(task, recap))
        },
        failed: skip,
      })
      return () => stop()
    }
  }

  close() {
    this.#oldTalks.close()
    this.#begun.close()
  }

  /**
   * A reply that answers no new message waits only if it wouldn’t even know who people are, and not
   * for a recap that is under way for the next message.
   */
  #toSumUpFirst(task: Task, answersNew: boolean): Message[] {
    const { conversationId } = task.messages.at(-1)!
    const begun = this.#begun.toldIn(conversationId)
    if (!answersNew && (begun || recapOf(task) || this.#pauses.has(conversationId))) return []
    const isPaused = this.#takeTurn(conversationId)
    if (begun || isPaused) return begun ?? []
    const told = toSumUp(this.surroundings.store, task)
    return told.length && this.#takesSilence(task, told) ? [] : told
  }

  /** Whether a talk lacks so many recaps that they wait until nobody chats. Its first one never does. */
  #takesSilence = (task: Task, told: Message[]) =>
    !!recapOf(task) && !canBeTold(mostBetweenReplies, this.surroundings.store, task, told)

  /** What was summed up since the last reply. A message that is answered anew has its old reply there. */
  #recapBelow({ messages: read }: Task): Message | undefined {
    const { conversationId: owner, position: after } = read.at(-1)!
    const [below] = this.surroundings.store.list(messages, { owner, after, limit: 1 })
    return below?.isSummary ? below : undefined
  }

  /** After a recap that failed: the next one would keep its reply waiting as long. */
  #pause(conversationId: string) {
    this.#pauses.set(conversationId, turnsWithout)
  }

  /** Counts a turn, and tells whether it has to do without a recap. */
  #takeTurn(conversationId: string): boolean {
    const left = this.#pauses.get(conversationId) ?? 0
    if (left > 1) this.#pauses.set(conversationId, left - 1)
    else this.#pauses.delete(conversationId)
    return left > 0
  }
}
