import type { Message } from '../message'
import { namesIn } from './names'
import { linesOf, type Line } from './talk'
import type { Task } from './writer'

/** Messages as a text that says who speaks. Read as a chat, models mix people up. */
export function transcriptOf(messages: Message[], task: Task, room: number): Line[] {
  const { name } = namesIn(task)
  return linesOf(messages, room).map(({ message, text }) => ({
    message,
    text: `${message.chatRole === 'AI' ? name : 'the user'}: ${text}`,
  }))
}
