/*
 * Joins neighbours of one role into a single message, and puts a stock user line before a talk
 * that the assistant begins.
 */
import type { ModelMessage } from './languageModel'

export const opening: ModelMessage = { role: 'user', content: '(The chat begins.)' }

/** Many models take only messages that alternate, and the user's first. */
export function alternating(messages: readonly ModelMessage[]): ModelMessage[] {
  const told = messages[0]?.role === 'assistant' ? [opening, ...messages] : messages
  const joined: ModelMessage[] = []
  for (const { role, content } of told) {
    const last = joined.at(-1)
    // Adds to the copy pushed below, so the caller's own messages stay unchanged.
    if (last?.role === role) last.content += `\n\n${content}`
    else joined.push({ role, content })
  }
  return joined
}
