/*
 * Creates the stored record of a rollback and checks it when it is read back. Creation sets the id
 * and both times once, and normalizing returns either a complete entry or null, so a damaged
 * record is never resumed.
 */
import { fieldsOf, trimmed, wholeNumber } from '../fields'

export const BACKWARD_OPERATION_ENTRY_VERSION = 1

/** A rollback under way. Its id goes with every attempt, so that it is done once. */
export interface BackwardOperationEntry {
  version: typeof BACKWARD_OPERATION_ENTRY_VERSION
  operationId: string
  conversationId: string
  /** The message that becomes the last one. */
  targetChatId: string
  /** Whatever came after this message, the user has not seen. Absent from older entries. */
  newestChatId?: string
  /**
   * Picks the delay before the next request; it starts at 0.
   */
  attempt: number
  /**
   * Stays the same over all attempts, because the time limit of the rollback counts from here.
   */
  createdAt: number
  updatedAt: number
}

export function createBackwardOperationEntry(
  conversationId: string,
  targetChatId: string,
  newestChatId: string,
  now = Date.now(),
): BackwardOperationEntry {
  // Padding keeps the suffix at eight characters when the fraction is short: 0.5 gives "i" in base
  // 36 and becomes "i0000000".
  const random = Math.random().toString(36).slice(2, 10).padEnd(8, '0')
  return {
    version: BACKWARD_OPERATION_ENTRY_VERSION,
    operationId: `rollback-${now}-${random}`,
    conversationId,
    targetChatId: targetChatId.trim(),
    newestChatId,
    attempt: 0,
    createdAt: now,
    updatedAt: now,
  }
}

export function normalizeBackwardOperationEntry(
  input: unknown,
  expectedConversationId?: string,
): BackwardOperationEntry | null {
  const raw = fieldsOf(input)
  const [operationId, conversationId, targetChatId] = [
    trimmed(raw.operationId),
    trimmed(raw.conversationId),
    trimmed(raw.targetChatId),
  ]
  const attempt = wholeNumber(raw.attempt)
  const { createdAt, updatedAt } = raw
  if (Number(raw.version) !== BACKWARD_OPERATION_ENTRY_VERSION) return null
  // Attempt 0 is valid, so it is compared with undefined and not tested for truth.
  if (!operationId || !conversationId || !targetChatId || attempt === undefined) return null
  if (expectedConversationId && conversationId !== expectedConversationId) return null
  // Number.isFinite converts nothing, so a time stored as a string is rejected too and the casts
  // below hold.
  if (!Number.isFinite(createdAt) || !Number.isFinite(updatedAt)) return null
  return {
    version: BACKWARD_OPERATION_ENTRY_VERSION,
    operationId,
    conversationId,
    targetChatId,
    newestChatId: trimmed(raw.newestChatId),
    attempt,
    createdAt: createdAt as number,
    updatedAt: updatedAt as number,
  }
}
