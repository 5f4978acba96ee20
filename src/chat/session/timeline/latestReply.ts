import type { ChatMessage } from './message'
import { finishReasonOf, isReplyRow, matchesId, showsOutput } from './rows'

type Timeline = readonly ChatMessage[]

/** Ends that leave no reply of the role behind. */
const notCanonical = new Set([
  'compact_no_input',
  'compact_retryable',
  'content_filter_input',
  'conversation_stale',
  'empty_response',
  'error',
  'network_error',
  'rate_limit',
  'resume_unavailable',
  'rewrite_below_threshold',
  'server_error',
])

const isPassedOver = (row: ChatMessage) =>
  row.isSummary ||
  row.systemOnly ||
  row.isApplicationError ||
  !!row.operationBubbleId ||
  notCanonical.has(finishReasonOf(row))

/** The reply that edit and regenerate may act on: the last word of the conversation, or -1. */
export function latestCanonicalAIIndex(timeline: Timeline): number {
  const index = timeline.findLastIndex((row) => !isPassedOver(row))
  const row = timeline[index]
  const isFinished = isReplyRow(row) && row.chatFinish && !row.chatLoading
  return isFinished && showsOutput(row) ? index : -1
}

export function isLatestCanonicalAIIndex(timeline: Timeline, index: number): boolean {
  return index >= 0 && latestCanonicalAIIndex(timeline) === index
}

export function isLatestCanonicalAIId(timeline: Timeline, id: unknown): boolean {
  return matchesId(timeline[latestCanonicalAIIndex(timeline)], id)
}

export function replaceLatestCanonicalAI(
  timeline: Timeline,
  id: unknown,
  patch: Partial<ChatMessage>,
): { updated: boolean; messages: ChatMessage[] } {
  const index = latestCanonicalAIIndex(timeline)
  const row = timeline[index]
  if (!matchesId(row, id)) return { updated: false, messages: [...timeline] }
  return { updated: true, messages: [...timeline.slice(0, index), { ...row, ...patch }] }
}

/** An empty reply is worth a row only when it says why it is empty. */
export function shouldKeepPersistedHistoryBubble(row: ChatMessage): boolean {
  const reason = finishReasonOf(row)
  return row.type === 1 || !!row.isSummary || showsOutput(row) || !['', 'stop'].includes(reason)
}
