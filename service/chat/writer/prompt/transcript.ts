import type { Message } from '../../message'
import { eventsIn } from '../../words'
import type { Task } from '../writer'
import { namesIn } from './names'
import { messagesAsRead, type ReadMessage } from './talk'

/** Messages as a text that says who speaks. Read as a chat, models mix people up. */
export function transcriptOf(messages: Message[], task: Task, room: number): ReadMessage[] {
  const { name } = namesIn(task)
  const isReply = ({ chatRole }: Message) => chatRole === 'AI'
  const read = (text: string, message: Message) => (isReply(message) ? eventsIn(text) : text)
  return messagesAsRead(messages, room, read).map(({ message, text }) => ({
    message,
    text: `${isReply(message) ? name : 'the user'}: ${text}`,
  }))
}
