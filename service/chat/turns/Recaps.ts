import { waitForWord } from '../../model/spareTime'
import { addMessage, messages, readable, type Message } from '../message'
import { recapOf } from '../writer/talk'
import type { Task, Writer } from '../writer/writer'
import { EarlyRecap } from './EarlyRecap'
import { leavesMore, recapMessage, sumUp, toSumUp, type RecapEnd } from './recap'
import type { ReplyStream } from './stream'
import type { Surroundings } from './surroundings'

const turnsWithout = 5
/** Nothing of a talk that was deleted meanwhile is kept any longer. */
const longestWait = 3600_000

/** As long as any message since the last recap. */
function likelyNext({ messages }: Task): Message {
  const said = messages.filter(({ isSummary }) => !isSummary)
  const longest = Math.max(...said.map(({ chatMessage }) => chatMessage.length))
  return { ...said.find(({ chatMessage }) => chatMessage.length === longest)!, chatRole: 'USER' }
}

/** The recaps of all conversations. Most are written before the reply is asked for that needs them. */
export class Recaps {
  /** By conversation. */
  readonly #early = new Map<string, EarlyRecap>()
  /** By conversation: how many turns still do without. */
  readonly #pauses = new Map<string, number>()

  constructor(readonly surroundings: Surroundings) {}

  /** When a reply has ended: what the next message may push out is summed up. */
  writeAhead(task: Task) {
    const { store, clock, writer } = this.surroundings
    const { conversationId } = task.messages.at(-1)!
    if (this.#pauses.has(conversationId) || this.#earlyFor(task)) return
    const told = toSumUp(store, { ...task, messages: [...task.messages, likelyNext(task)] })
    if (!told.length) return
    const recap = new EarlyRecap(writer, task, told, () => this.#pause(conversationId))
    this.#early.set(conversationId, recap)
    clock.after(longestWait, () => {
      if (this.#early.get(conversationId) === recap) this.#drop(conversationId)
    })
  }

  /** Has a reply written once that is summed up which it no longer reads. */
  before(write: Writer, stream: ReplyStream): Writer {
    return (task, pen) => {
      const { conversationId } = stream
      const early = this.#earlyFor(task)
      const isPaused = this.#takeTurn(conversationId)
      const { store } = this.surroundings
      const told = early?.told ?? (isPaused ? [] : toSumUp(store, task))
      if (!told.length) return write(task, pen)
      // An old talk catches up while it is read: turn by turn, its reader would wait for each recap.
      if (!early?.isWritten && leavesMore(store, task, told)) return write(task, pen)
      this.#early.delete(conversationId)

      const begins = waitForWord()
      let stop = () => {
        begins()
        // Whoever stops a reply that has not begun has waited long enough.
        this.#pause(conversationId)
        stopRecap()
      }
      const reply = (task: Task) => {
        begins()
        stop = write(task, pen)
      }
      const end: RecapEnd = {
        done: (text) => {
          const recap = this.#store(told, text)
          if (!recap) return end.failed('server_error')
          stream.emit('compactDone', { summaryId: recap.chatId, summary: readable(recap, '') })
          const said = task.messages.filter(({ isSummary }) => !isSummary)
          reply({ ...task, messages: [recap, ...said] })
        },
        failed: (reason) => {
          this.#pause(conversationId)
          stream.emit('compactSkipped', { reason })
          reply(task)
        },
      }
      // Also before one that is ready: it has the app make room for it.
      stream.emit('compacting', { reason: 'memory_full' })
      early?.waitFor(end)
      const stopRecap = early ? () => early.stop() : sumUp(write, { ...task, messages: told }, end)
      return () => stop()
    }
  }

  /** For whatever is asked before the next message: read without its recap, all would be read anew. */
  asReadAhead(task: Task): Task {
    return this.#earlyFor(task)?.asReadAhead(task) ?? task
  }

  close() {
    for (const conversationId of this.#early.keys()) this.#drop(conversationId)
  }

  /** Dropped where its messages were reworded or removed since, or most of what came behind them was. */
  #earlyFor(task: Task): EarlyRecap | undefined {
    const { conversationId } = task.messages.at(-1)!
    const early = this.#early.get(conversationId)
    if (!early) return undefined
    const { told, task: before } = early
    const middle = (told.at(-1)!.position + before.messages.at(-1)!.position) / 2
    const isAsItWas = ({ chatId, chatMessage }: Message) =>
      this.surroundings.store.get(messages, chatId)?.chatMessage === chatMessage
    const isBehind = ({ chatRole, position }: Message) => chatRole === 'AI' && position > middle
    const isLastRecap = recapOf(task)?.chatId === recapOf({ messages: told })?.chatId
    if (isLastRecap && told.every(isAsItWas) && task.messages.some(isBehind)) return early
    this.#drop(conversationId)
    return undefined
  }

  #drop(conversationId: string) {
    this.#early.get(conversationId)?.stop()
    this.#early.delete(conversationId)
  }

  /** After a recap that failed: the next one would keep its reply waiting as long. */
  #pause(conversationId: string) {
    this.#drop(conversationId)
    this.#pauses.set(conversationId, turnsWithout)
  }

  /** Whether a turn has to do without. */
  #takeTurn(conversationId: string): boolean {
    const left = this.#pauses.get(conversationId) ?? 0
    if (left > 1) this.#pauses.set(conversationId, left - 1)
    else this.#pauses.delete(conversationId)
    return left > 0
  }

  /** Undefined where there is no room for it. */
  #store(told: Message[], text: string): Message | undefined {
    const { store, clock, newId } = this.surroundings
    const createTime = new Date(clock.now()).toISOString()
    try {
      return addMessage(store, { ...recapMessage(told, text), chatId: newId(), createTime })
    } catch (error) {
      console.error('A recap could not be stored', error)
      return undefined
    }
  }
}
