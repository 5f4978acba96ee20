import { withoutModBlocks } from '@/mods'
import { endsOf } from '../../model/endsOf'
import { newestOf } from '../../model/newestOf'
import { tokensOfFrame } from '../../model/tokens'
import type { Message } from '../message'
import type { Section } from './section'
import { messagesRead } from './reading'
import { withoutLore } from './repeatedLore'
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
  const { messages, settings, holds, lore = [] } = task
  const { tellsUntil } = recapOf(task) ?? {}
  const since = tellsUntil ? messages.filter(({ position }) => position > tellsUntil) : messages
  const isReply = ({ message }: Line) => message.chatRole === 'AI'
  const newest = since.findLast(({ chatRole, isSummary }) => chatRole === 'AI' && !isSummary)
  const ownWordsOf = withoutLore(lore)
  const lines = linesOf(since, room, newest).map((line) =>
    isReply(line) ? { ...line, text: ownWordsOf(line.text) } : line,
  )
  // Where nobody tells how much fits, a number of messages has to do.
  const count = holds ? undefined : messagesRead(settings)
  return newestOf(lines, { isReply, count, tokens: room })
}

/**
 * What a card offers and how things stand there, which takes much room. Later on, choices that nobody
 * took would read like events.
 */
const ofTheMoment = /<(choices|state)\b[^<>]*>[\s\S]*?(?:<\/\1>|$)/g

/** What is said around the longest message has to fit beside it. */
const partOfMessage = 3 / 4

/** One that is too long by itself is told by its beginning and end, one without text not at all. */
export const linesOf = (messages: Message[], room: number, newestReply?: Message): Line[] =>
  messages
    .filter(({ isSummary }) => !isSummary)
    .map((message) => {
      const whole = withoutModBlocks(message.chatMessage)
      const isOver = message.chatRole === 'AI' && message !== newestReply
      const text = isOver ? whole.replace(ofTheMoment, '').trimEnd() : whole
      return { message, text: endsOf(text, room * partOfMessage - tokensOfFrame) }
    })
    .filter(({ text }) => text.trim())

/** What the last recap tells, as far as there is room for it. */
export function recapIn(task: Task, room: number): Section[] {
  const recap = recapOf(task)?.chatMessage.trim()
  const text = recap && endsOf(`What has happened so far:\n${recap}`, room - tokensOfFrame)
  return text ? [{ key: 'summary', text }] : []
}
