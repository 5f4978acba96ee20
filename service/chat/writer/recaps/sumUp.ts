import type { Store } from '../../../store/store'
import { secretOf, type Message } from '../../message'
import { firstReadIn } from '../prompt/prompt'
import { untoldBefore } from '../prompt/messagesRead'
import { standingAfter } from '../prompt/standing'
import { recapOf } from '../prompt/talk'
import type { Pen, Task, Writer } from '../writer'
import { readByRecap } from './recapPrompt'

/**
 * What the next reply no longer reads, and no recap tells of: the oldest of it, as much as one recap
 * can read. The last recap comes first.
 */
export function toSumUp(store: Store, task: Task): Message[] {
  const first = firstReadIn(task)
  const recap = recapOf(task)
  const earlier = recap ? [recap] : []
  const untold = first ? untoldBefore(store, first, recap) : []
  const told = readByRecap({ ...task, messages: [...earlier, ...untold] })
  return told.length ? [...earlier, ...told] : []
}

/** Whether so many recaps can tell all that is forgotten, the first of which tells these messages. */
export function canBeTold(recaps: number, store: Store, task: Task, told: Message[]): boolean {
  if (!told.length) return true
  if (!recaps) return false
  const recap = { ...told.at(-1)!, ...recapMessage(task, told, '') }
  const next = withRecap(task, recap)
  return canBeTold(recaps - 1, store, next, toSumUp(store, next))
}

/** The task of going on from the last reply, as things stand by now. Undefined where there is none. */
export type NextTask = () => Task | undefined

/** What a reply reads once it has this recap. */
export const withRecap = (task: Task, recap: Message): Task => ({
  ...task,
  messages: [recap, ...task.messages.filter(({ isSummary }) => !isSummary)],
})

/** The task with one more message, as long as the longest since the last recap. */
export function withNext(task: Task): Task {
  const said = task.messages.filter(({ isSummary }) => !isSummary)
  const longest = Math.max(...said.map(({ chatMessage }) => chatMessage.length))
  const next = said.find(({ chatMessage }) => chatMessage.length === longest)!
  return { ...task, messages: [...task.messages, { ...next, chatRole: 'USER' }] }
}

/** Hears what became of a recap. */
export interface RecapEnd<Recap> {
  done(recap: Recap): void
  failed(reason: string): void
}

/** Has a recap written. Returns what stops that, after which nobody hears of it. */
export function sumUp(write: Writer, task: Task, { done, failed }: RecapEnd<string>): () => void {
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

/** The message that takes the place of those that it tells of. */
export const recapMessage = (task: Task, told: Message[], chatMessage: string) => {
  const { conversationId, position } = told.at(-1)!
  return {
    conversationId,
    chatRole: 'AI' as const,
    chatMessage,
    isSummary: true,
    tellsUntil: position,
    secret: secretOf(told),
    standingText: JSON.stringify(standingAfter(task, told)),
  }
}
