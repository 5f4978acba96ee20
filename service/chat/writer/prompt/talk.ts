import { withoutModBlocks } from '@/mods'
import { endsOf } from '../../../model/endsOf'
import { newestOf } from '../../../model/newestOf'
import { tokensOfFrame } from '../../../model/tokens'
import type { Message } from '../../message'
import type { Task } from '../writer'
import type { Section } from './section'
import { messagesRead } from './messagesRead'
import { withoutLore } from './repeatedLore'

/** A message as a model reads it. */
export interface ReadMessage {
  message: Message
  text: string
}

export const recapOf = ({ messages }: Pick<Task, 'messages'>): Message | undefined =>
  messages.find(({ isSummary }) => isSummary)

/** What was said since the last recap, as far as a model still reads it. */
export function talkIn(task: Task, room: number): ReadMessage[] {
  const { messages, settings, holds, lore = [] } = task
  const { tellsUntil } = recapOf(task) ?? {}
  const since = tellsUntil ? messages.filter(({ position }) => position > tellsUntil) : messages
  const isReply = ({ message }: ReadMessage) => message.chatRole === 'AI'
  const ownWordsOf = withoutLore(lore)
  const read = messagesAsRead(since, room).map((one) =>
    isReply(one) ? { ...one, text: ownWordsOf(one.text) } : one,
  )
  // Where nobody tells how much fits, a number of messages has to do.
  const count = holds ? undefined : messagesRead(settings)
  return newestOf(read, { isReply, count, tokens: room })
}

/** The most that one message takes of the room: what was said around it has to fit, too. */
const partOfMessage = 3 / 4

/** A message that is too long is told by its beginning and end, one without text not at all. */
export const messagesAsRead = (
  messages: Message[],
  room: number,
  read = (text: string, _: Message) => text,
): ReadMessage[] =>
  messages
    .filter(({ isSummary }) => !isSummary)
    .map((message) => ({
      message,
      text: endsOf(
        read(withoutModBlocks(message.chatMessage), message),
        room * partOfMessage - tokensOfFrame,
      ),
    }))
    .filter(({ text }) => text.trim())

/** What the last recap tells, as far as there is room for it. */
export function recapIn(task: Task, room: number): Section[] {
  const recap = recapOf(task)?.chatMessage.trim()
  const text = recap && endsOf(`What has happened so far:\n${recap}`, room - tokensOfFrame)
  return text ? [{ key: 'summary', text }] : []
}
