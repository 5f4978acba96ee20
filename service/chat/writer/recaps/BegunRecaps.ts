import { holdsAt } from '../../heldRecaps'
import { addRecap, lastSaid, standsThere, type Message } from '../../message'
import type { Surroundings } from '../../surroundings'
import type { Task } from '../writer'
import { recapMessage, sumUp, type RecapEnd } from './sumUp'

/** Waits for the stored recap: gets none if the talk has changed, or if it couldn’t be stored. */
type Waiting = RecapEnd<Message | undefined>

interface Begun {
  told: Message[]
  waiting: Waiting
  stop: () => void
}

/** The recaps that are being written. Each is a message as soon as it is whole. */
export class BegunRecaps {
  /** By conversation. */
  readonly #begun = new Map<string, Begun>()

  constructor(readonly surroundings: Surroundings) {}

  /**
   * Has these messages summed up for the next reply, whose task it is. If a recap is under way,
   * that one goes on, and only the newest caller is told of its end.
   */
  write(task: Task, told: Message[], waiting: Waiting, write = this.surroundings.writer) {
    const { conversationId } = told.at(-1)!
    const known = this.#begun.get(conversationId)
    if (known) return void (known.waiting = waiting)
    const begun: Begun = { told, waiting, stop: () => {} }
    this.#begun.set(conversationId, begun)
    const end = (tell: (waiting: Waiting) => void) => {
      this.#begun.delete(conversationId)
      // The recap may have had a place in line, which the next one gets.
      begun.stop()
      tell(begun.waiting)
    }
    begun.stop = sumUp(
      write,
      { ...task, messages: told },
      {
        done: (text) => {
          const recap = this.#store(task, told, text)
          end((waiting) => waiting.done(recap))
        },
        failed: (reason) => end((waiting) => waiting.failed(reason)),
      },
    )
  }

  /** The messages that are being summed up. If one of them is gone by now, the recap is given up. */
  toldIn(conversationId: string): Message[] | undefined {
    const { told = [] } = this.#begun.get(conversationId) ?? {}
    if (!standsThere(this.surroundings.store, told)) this.stop(conversationId)
    return this.#begun.get(conversationId)?.told
  }

  /** Gives a recap up, without a word to the caller that waits for it. */
  stop(conversationId: string) {
    this.#begun.get(conversationId)?.stop()
    this.#begun.delete(conversationId)
  }

  close() {
    for (const conversationId of this.#begun.keys()) this.stop(conversationId)
  }

  #store(task: Task, told: Message[], text: string): Message | undefined {
    const { store, clock, newId } = this.surroundings
    const recap = recapMessage(task, told, text)
    const position = task.messages.at(-1)!.position + 1
    const last = lastSaid(store, recap.conversationId)
    if (!last || !standsThere(store, told) || !holdsAt({ ...recap, position }, last.position))
      return undefined
    const createTime = new Date(clock.now()).toISOString()
    try {
      return addRecap(store, { ...recap, chatId: newId(), createTime })
    } catch (error) {
      console.error('A recap could not be stored', error)
      return undefined
    }
  }
}
