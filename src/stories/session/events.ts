import type { SentItem, StatChange, Suggestion } from './timeline'

/** What the service tells while it writes a turn. */
export type TurnEvent =
  | { name: 'progress' | 'thinking' | 'message-end' | 'goal-achieved'; data: unknown }
  | { name: 'message-start'; data: SentItem & { index?: number } }
  | { name: 'message-text'; data: { index?: number; text: string } }
  | { name: 'message'; data: SentItem }
  | { name: 'suggestions'; data: { suggestions?: Suggestion[] } }
  | { name: 'stats'; data: { characterStats?: unknown; statDeltas?: Partial<StatChange>[] } }
  | { name: 'done'; data: { conversationId?: string; turnNumber?: number } }
  | { name: 'error'; data: { message?: string; statusCode?: number } }

/** Each event is a line with its name and one with its data. Any other line says nothing. */
export async function* eventsOf(lines: AsyncIterable<string>, heard: () => void) {
  let name = ''
  for await (const line of lines) {
    heard()
    if (line.startsWith('event: ')) name = line.slice(7).trim()
    if (!line.startsWith('data: ')) continue
    const data = parse(line.slice(6))
    if (name && data) yield { name, data } as TurnEvent
    name = ''
  }
}

function parse(text: string): object | undefined {
  try {
    const data: unknown = JSON.parse(text)
    return typeof data === 'object' && data !== null ? data : undefined
  } catch {
    return undefined
  }
}
