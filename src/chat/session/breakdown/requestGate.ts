export interface DiagnosticsTicket {
  generation: number
  conversationId: string
}

/** Lets one request for a conversation's report run at a time, and tells late answers. */
export function createPromptDiagnosticsRequestGate() {
  let generation = 0
  let inFlight = ''
  const isCurrent = (ticket: DiagnosticsTicket) =>
    ticket.generation === generation && ticket.conversationId === inFlight
  return {
    /** Null while the same conversation is being asked for. */
    begin(id: string): DiagnosticsTicket | null {
      const conversationId = id.trim()
      if (!conversationId || conversationId === inFlight) return null
      generation += 1
      inFlight = conversationId
      return { generation, conversationId }
    },
    isCurrent,
    finish(ticket: DiagnosticsTicket): boolean {
      const isLatest = isCurrent(ticket)
      if (isLatest) inFlight = ''
      return isLatest
    },
    invalidate() {
      generation += 1
      inFlight = ''
    },
  }
}
