import type { Message } from '../message'
import { readAhead } from '../writer/readAhead'
import type { Task, Writer } from '../writer/writer'
import { recapMessage, sumUp, type RecapEnd } from './recap'

/** A recap that is written while its reader reads the last reply. The next one may come for it at any time. */
export class EarlyRecap {
  #text?: string
  #reply?: RecapEnd
  #end?: (reply: RecapEnd) => void
  #stop: () => void

  /** The task is that of going on from the last reply. */
  constructor(
    write: Writer,
    readonly task: Task,
    readonly told: Message[],
    hasFailed: () => void,
  ) {
    const isAwaited = () => !!this.#reply
    const tell = (end: (reply: RecapEnd) => void) => {
      this.#end = end
      if (this.#reply) end(this.#reply)
    }
    this.#stop = sumUp(
      write,
      { ...task, messages: told, isAwaited },
      {
        done: (text) => {
          this.#text = text
          tell((reply) => reply.done(text))
          if (!this.#reply) this.#stop = readAhead(afterRecap(task, told, text))
        },
        failed: (reason) => {
          tell((reply) => reply.failed(reason))
          if (!this.#reply) hasFailed()
        },
      },
    )
  }

  get isWritten() {
    return this.#text !== undefined
  }

  /** The next reply is asked for, and waits for this. */
  waitFor(reply: RecapEnd) {
    this.#reply = reply
    if (!this.#end) return
    this.stop()
    this.#end(reply)
  }

  stop() {
    this.#stop()
  }

  /** The task with the recap, once there is one: that is what the model has read last. */
  asReadAhead(task: Task): Task {
    if (!this.#text) return task
    this.stop()
    return afterRecap(task, this.told, this.#text)
  }
}

/** What the next reply will read. */
function afterRecap(task: Task, told: Message[], text: string): Task {
  const last = told.at(-1)!
  const said = task.messages.filter(({ position }) => position > last.position)
  return { ...task, messages: [{ ...last, ...recapMessage(told, text) }, ...said] }
}
