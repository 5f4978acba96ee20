import { whenAllRest } from '../../../model/spareTime'
import type { Message } from '../../message'
import type { Task } from '../writer'
import { readAhead } from './readAhead'
import type { BegunRecaps } from './BegunRecaps'
import { toSumUp, withNext, type NextTask } from './sumUp'

/**
 * Talks that take more than one recap, such as those from before there were any. They are summed up
 * while nobody chats: after each reply, it would push the talk out of what the model’s server keeps.
 */
export class OldTalks {
  /** For each conversation that waits to be summed up, the task of going on there. */
  readonly #waiting = new Map<string, NextTask>()
  readonly #end = new AbortController()

  constructor(
    readonly recaps: BegunRecaps,
    readonly failed: (conversationId: string) => void,
  ) {}

  sumUp(conversationId: string, nextTask: NextTask) {
    const isBegun = this.#waiting.size > 0
    this.#waiting.set(conversationId, nextTask)
    if (!isBegun) whenAllRest((signal) => this.#tellAll(signal), this.#end.signal).catch(() => {})
  }

  close() {
    this.#end.abort()
  }

  async #tellAll(signal: AbortSignal) {
    for (const [conversationId, nextTask] of this.#waiting) {
      // Somebody writes again while the talk before is read ahead.
      signal.throwIfAborted()
      try {
        await this.#tellTalk(nextTask, signal)
      } catch (error) {
        signal.throwIfAborted()
        console.error('An old talk could not be summed up', error)
        this.failed(conversationId)
      }
      this.#waiting.delete(conversationId)
    }
  }

  async #tellTalk(nextTask: NextTask, signal: AbortSignal) {
    for (let task = nextTask(); task; task = nextTask()) {
      const told = toSumUp(this.recaps.surroundings.store, withNext(task))
      if (!told.length) return readAhead(task)
      const recap = await this.#tell(task, told, signal)
      signal.throwIfAborted()
      // The talk has changed meanwhile. Its next reply has it told anew.
      if (!recap) return
    }
  }

  #tell(task: Task, told: Message[], signal: AbortSignal) {
    return new Promise<Message | undefined>((done, fail) => {
      const stop = () => {
        this.recaps.stop(told[0]!.conversationId)
        fail(signal.reason)
      }
      const end = (settle: () => void) => {
        signal.removeEventListener('abort', stop)
        settle()
      }
      signal.addEventListener('abort', stop, { once: true })
      this.recaps.write(task, told, {
        done: (recap) => end(() => done(recap)),
        failed: (reason) => end(() => fail(new Error(reason))),
      })
    })
  }
}
