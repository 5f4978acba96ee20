import { sizeOfLine, tokensOfFrame } from '../../model/context'
import { endsOf } from '../../model/endsOf'
import { firstRead } from '../../model/firstRead'
import type { Message } from '../message'
import type { ActiveMod } from '../mods/partsOfMod'
import { rememberedWith } from './mods'
import type { Section } from './prompt'
import { messagesRead } from './reading'
import type { Task } from './writer'

/** A message as a model reads it. */
export interface Line {
  message: Message
  text: string
}

export const recapOf = ({ messages }: Pick<Task, 'messages'>): Message | undefined =>
  messages.find(({ isSummary }) => isSummary)

/** What was said since the last recap, by what a model still reads. */
export function talkIn(task: Task, room: number): Line[] {
  const { messages, mods = [], settings } = task
  const { tellsUntil } = recapOf(task) ?? {}
  const since = tellsUntil ? messages.filter(({ position }) => position > tellsUntil) : messages
  const lines = linesOf(since, mods, room)
  const first = firstRead(
    lines.map(({ text }) => sizeOfLine(text)),
    { count: messagesRead(settings), tokens: room },
  )
  // Many models take only talk that a user begins.
  const user = lines.findIndex(({ message }, at) => at >= first && message.chatRole === 'USER')
  return lines.slice(first && user > 0 ? user : first)
}

/** What is said around the longest message has to fit beside it. */
const partOfMessage = 3 / 4

/** One that is too long by itself is told by its beginning and end, one without text not at all. */
export const linesOf = (messages: Message[], mods: readonly ActiveMod[], room: number): Line[] =>
  messages
    .filter(({ isSummary }) => !isSummary)
    .map((message) => {
      const text = rememberedWith(mods, message.chatMessage)
      return { message, text: endsOf(text, room * partOfMessage - tokensOfFrame) }
    })
    .filter(({ text }) => text.trim())

/** What the last recap tells, as far as there is room for it. */
export function recapIn(task: Task, room: number): Section[] {
  const recap = recapOf(task)?.chatMessage.trim()
  const text = recap && endsOf(`What happened before:\n${recap}`, room - tokensOfFrame)
  return text ? [{ key: 'summary', text }] : []
}
