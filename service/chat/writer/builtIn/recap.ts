/*
 * Thins a chat into a short list of what the user said, with the lines of earlier summaries
 * carried along and thinned again.
 */
import type { Task } from '../writer'
import type { Script } from './recite'

const mostLines = 12
const longestQuote = 60

/** The built-in writer doesn't understand a story, but it remembers what was said. */
export function recap({ messages, userName }: Task): Script {
  const speaker = userName && `**${userName}**: `
  const lines = messages.flatMap(({ isSummary, chatRole, chatMessage }) => {
    if (isSummary) return chatMessage.split('\n')
    return chatRole === 'USER' ? `- ${speaker}${quote(chatMessage)}` : []
  })
  // With 30 lines a step is 2.5, so indexes 0, 3, 5, 8 and on to 28 stay, 12 in all; with 12 lines
  // or fewer each one stays.
  const step = Math.max(1, lines.length / mostLines)
  const kept = lines.filter(
    (_, index) => Math.floor(index / step) !== Math.floor((index - 1) / step),
  )
  return { text: kept.join('\n') }
}

function quote(text: string): string {
  const line = text.trim().replace(/\s+/g, ' ')
  return line.length > longestQuote ? `${line.slice(0, longestQuote)}…` : line
}
