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
  /** The conversations that wait for it. */
  readonly #waiting = new Set<string>()
  readonly #end = new AbortController()

  constructor(readonly recaps: BegunRecaps) {}

  async sumUp(conversationId: string, nextTask: NextTask) {
    if (this.#waiting.has(conversationId)) return
    this.#waiting.add(conversationId)
    try {
      await whenAllRest((signal) => this.#tellAll(nextTask, signal), this.#end.signal)
    } catch (error) {
      if (!this.#end.signal.aborted) console.error('An old talk could not be summed up', error)
    } finally {
      this.#waiting.delete(conversationId)
    }
  }

  close() {
    this.#end.abort()
  }

  async #tellAll(nextTask: NextTask, signal: AbortSignal) {
    for (let task = nextTask(); task; task = nextTask()) {
      const told = toSumUp(this.recaps.surroundings.store, withNext(task))
      if (!told.length) return readAhead(task)
      await this.#tell(task, told, signal)
      signal.throwIfAborted()
    }
  }

  #tell(task: Task, told: Message[], signal: AbortSignal) {
    return new Promise<void>((done, fail) => {
      const stop = () => {
        this.recaps.stop(told[0]!.conversationId)
        fail(signal.reason)
      }
      const end = (settle: () => void) => {
        signal.removeEventListener('abort', stop)
        settle()
      }
      signal.addEventListener('abort', stop)
      this.recaps.write(task, told, {
        done: (recap) => end(() => (recap ? done() : fail(new Error('Its talk has changed')))),
        failed: (reason) => end(() => fail(new Error(reason))),
      })
    })
  }
}
