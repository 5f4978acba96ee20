export interface StreamEvent {
  /** Rises within a stream; some events have none. */
  id?: number
  name: string
  data: string
}

/** The events of one frame of the chat socket: lines of "id: ", "event: " and "data: ". */
export function readFrame(text: string): StreamEvent[] {
  const lines = text.split('\n').map((line) => line.trim())
  const events: StreamEvent[] = []
  let id: number | undefined
  lines.forEach((line, index) => {
    if (line.startsWith('id: ')) {
      const number = Number.parseInt(line.slice(4), 10)
      id = Number.isNaN(number) ? undefined : number
    } else if (line.startsWith('event: ') && index < lines.length - 1) {
      const next = lines[index + 1]!
      const data = next.startsWith('data: ') ? next.slice(6) : ''
      events.push({ ...(id !== undefined && { id }), name: line.slice(7), data })
      id = undefined
    }
  })
  return events
}
