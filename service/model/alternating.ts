import type { Line } from './languageModel'

export const opening: Line = { role: 'user', content: '(The chat begins.)' }

/** Many models take only messages that alternate, and the user's first. */
export function alternating(messages: readonly Line[]): Line[] {
  const told = messages[0]?.role === 'assistant' ? [opening, ...messages] : messages
  const lines: Line[] = []
  for (const { role, content } of told) {
    const last = lines.at(-1)
    if (last?.role === role) last.content += `\n\n${content}`
    else lines.push({ role, content })
  }
  return lines
}
