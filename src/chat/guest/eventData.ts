function parse(data: string): Record<string, unknown> {
  try {
    return JSON.parse(data) ?? {}
  } catch (error) {
    console.warn('An event of the chat can’t be read:', data.slice(0, 80), error)
    return {}
  }
}

/** A text that an event brings; empty without it. */
export function fieldOf(data: string, name: string): string {
  const value = parse(data)[name]
  return typeof value === 'string' ? value.trim() : ''
}

export const isTold = (data: string, name: string) => parse(data)[name] === true

/** The text in a piece of a completion. */
export function pieceOf(data: string): string {
  const { choices } = parse(data) as { choices?: { delta?: { content?: unknown } }[] }
  const piece = choices?.[0]?.delta?.content
  return typeof piece === 'string' ? piece : ''
}
