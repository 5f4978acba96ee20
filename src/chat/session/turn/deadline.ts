import { longestWait } from '@/api/patience'

/** How long a turn may wait for its outcome to show. Agent turns take as long as they take. */
export const CHAT_OPERATION_VISIBLE_OUTCOME_DEADLINE_MS = longestWait

interface Wait {
  agentTurn?: boolean
  now?: number
  deadlineMs?: number
  acceptedAt?: unknown
  localStartedAt?: unknown
}

export function isChatOperationVisibleOutcomeExpired({
  agentTurn,
  now = Date.now(),
  deadlineMs = CHAT_OPERATION_VISIBLE_OUTCOME_DEADLINE_MS,
  acceptedAt,
  localStartedAt,
}: Wait): boolean {
  const start = timeOf(acceptedAt) ?? timeOf(localStartedAt)
  return agentTurn !== true && start !== undefined && now - start > Math.max(0, deadlineMs)
}

/** Milliseconds of a time written as a number, its digits or a date. */
export function timeOf(value: unknown): number | undefined {
  const text = typeof value === 'string' ? value.trim() : value
  if (text === '' || (typeof text !== 'string' && typeof text !== 'number')) return undefined
  const isNumber = typeof text === 'number' || /^-?\d+(\.\d+)?$/.test(text)
  const time = isNumber ? Number(text) : Date.parse(text)
  return Number.isFinite(time) ? time : undefined
}
