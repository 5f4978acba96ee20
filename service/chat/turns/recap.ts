import type { Store } from '../../store/store'
import { firstReadIn } from '../writer/prompt'
import { untoldBefore } from '../writer/reading'
import { readByRecap } from '../writer/recapPrompt'
import { recapOf } from '../writer/talk'
import type { Pen, Task, Writer } from '../writer/writer'
import { addMessage, readable, secretOf, type Message } from '../message'
import type { ReplyStream } from './stream'
import type { Surroundings } from './surroundings'

/**
 * What the next reply no longer reads, and no recap tells of: the oldest of it, as much as one recap
 * can read. The app waits for no more than one, so that the rest is for the next turn.
 */
export function toSumUp(store: Store, task: Task): Message[] {
  const first = firstReadIn(task)
  const recap = recapOf(task)
  const untold = first ? untoldBefore(store, first, recap) : []
  return readByRecap({ ...task, messages: [...(recap ? [recap] : []), ...untold] })
}

/** After a recap that failed: the next one would keep its reply waiting as long. */
const turnsWithout = 5

/** The conversations that do without a recap for a while. */
export class RecapPauses {
  readonly #turnsLeft = new Map<string, number>()

  begin(conversationId: string) {
    this.#turnsLeft.set(conversationId, turnsWithout)
  }

  /** Whether a turn has to do without. */
  takeTurn(conversationId: string): boolean {
    const left = this.#turnsLeft.get(conversationId) ?? 0
    if (left > 1) this.#turnsLeft.set(conversationId, left - 1)
    else this.#turnsLeft.delete(conversationId)
    return left > 0
  }
}

/** Has that summed up which the writer would forget, then the reply written. */
export function afterRecap(
  write: Writer,
  forgotten: Message[],
  stream: ReplyStream,
  surroundings: Surroundings,
  pauses: RecapPauses,
): Writer {
  return (task, pen) => {
    const earlier = task.messages.filter(({ isSummary }) => isSummary)
    const said = task.messages.filter(({ isSummary }) => !isSummary)
    let stopReply: (() => void) | undefined
    const reply = (recap: Message[]) => {
      stopReply = write({ ...task, messages: [...recap, ...said] }, pen)
    }
    const skip = (reason: string) => {
      pauses.begin(stream.conversationId)
      stream.emit('compactSkipped', { reason })
      reply(earlier)
    }
    stream.emit('compacting', { reason: 'memory_full' })
    const told = [...earlier, ...forgotten]
    const stopRecap = sumUp(
      write,
      { ...task, messages: told },
      {
        done(text) {
          let summary: Message
          try {
            summary = addRecap(surroundings, told, text)
          } catch (error) {
            console.error('A recap could not be stored', error)
            return skip('server_error')
          }
          stream.emit('compactDone', { summaryId: summary.chatId, summary: readable(summary) })
          reply([summary])
        },
        failed: skip,
      },
    )
    return () => {
      if (stopReply) return stopReply()
      // Whoever stops a reply that has not begun has waited long enough.
      pauses.begin(stream.conversationId)
      stopRecap()
    }
  }
}

interface RecapEnd {
  done(text: string): void
  failed(reason: string): void
}

function sumUp(write: Writer, task: Task, { done, failed }: RecapEnd) {
  let text = ''
  const pen: Pen = {
    write: (piece) => void (text += piece),
    takeForThoughts: () => void (text = ''),
    // Half a recap would take the place of all that was remembered.
    finish: (reason = 'stop') =>
      text.trim() && reason === 'stop' ? done(text) : failed('empty_response'),
    fail: failed,
    takeForText() {},
    keepSecret() {},
    retry() {},
    prepare() {},
    think() {},
    endText() {},
    attach() {},
  }
  return write({ ...task, isRecap: true }, pen)
}

function addRecap({ store, clock, newId }: Surroundings, told: Message[], text: string) {
  const { conversationId, position } = told.at(-1)!
  return addMessage(store, {
    chatId: newId(),
    conversationId,
    chatRole: 'AI',
    chatMessage: text,
    isSummary: true,
    tellsUntil: position,
    secret: secretOf(told),
    createTime: new Date(clock.now()).toISOString(),
  })
}
