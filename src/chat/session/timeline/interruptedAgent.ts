import type { ChatOperation } from '../turn/operation'
import type { ChatMessage } from './message'
import { isUserRow, showsOutput } from './rows'

/** The server kept what a multi-pass turn had done when it broke off. */
export const AGENT_PROGRESS_PRESERVED = 'agent_progress_preserved'

/** The row is the reply that it was going to be, not a notice of an error. */
export const interruptedAgentMarks = {
  agentInterrupted: true,
  isApplicationError: false,
  systemOnly: false,
}

interface AgentResumeTarget {
  operationId: string
  chatId: string
  message: string
}

/** Only the last turn of a conversation can be taken up again. */
export function findResumableAgentOperation(
  operations: readonly ChatOperation[],
): ChatOperation | undefined {
  const last = operations.at(-1)
  return last?.reasonCode === AGENT_PROGRESS_PRESERVED ? last : undefined
}

export function resolveAgentResumeTarget(
  operation: ChatOperation | undefined,
  timeline: readonly ChatMessage[],
): AgentResumeTarget | undefined {
  const message = timeline.findLast(isUserRow)
  const chatId = operation?.sourceChatId || message?.chatId || String(message?.id ?? '')
  if (!operation?.operationId || !chatId) return undefined
  return { operationId: operation.operationId, chatId, message: message?.content ?? '' }
}

/**
 * An empty reply that showed its preparation stays, so that it can be resumed. Null when the row
 * isn't one.
 */
export function keepInterruptedAgentBubble(
  row: ChatMessage,
  steps: readonly string[],
): ChatMessage | null {
  if (row.type !== 0 || showsOutput(row) || !steps.length) return null
  const trail = { prepTrail: [...steps], prepTrailCollapsed: true }
  return { ...row, ...trail, chatLoading: false, agentInterrupted: true }
}

/** The row in which the resumed turn goes on, and the steps that it had shown. */
export function adoptInterruptedAgentBubbleForResume(
  timeline: ChatMessage[],
): { index: number; bubbleId: string | number; trail: string[] } | undefined {
  const index = timeline.findLastIndex((row) => row.type === 0 && row.agentInterrupted)
  const row = timeline[index]
  if (!row) return undefined
  timeline[index] = {
    ...row,
    operationBubbleId: row.id,
    agentInterrupted: false,
    chatLoading: true,
    chatFinish: false,
    prepTrail: [],
    prepTrailCollapsed: true,
  }
  return { index, bubbleId: row.id, trail: row.prepTrail ?? [] }
}
