import { fieldsOf, firstText, trimmed } from '../fields'
import {
  isChatOperationTerminal,
  normalizeChatOperationStatus,
  OUTCOME_SCHEMA,
  type ChatOperation,
} from './operation'
import type { ChatTurnPayload } from './payload'

interface Answer {
  statusCode: number
  data: unknown
}

/** What names a turn in the server's records. */
export interface TurnIdentity {
  operationId?: string
  clientOperationId?: string
  accepted?: boolean
  payload?: ChatTurnPayload | null
}

/** Whether the server keeps records of turns. "unknown" when the answer doesn't tell. */
export function classifyOperationCapabilityResponse({
  statusCode,
  data,
}: Answer): 'supported' | 'legacy' | 'unknown' {
  const body = fieldsOf(data)
  if (statusCode === 404) {
    const code = firstText(body.errorCode, body.error)
    return code === 'operation_not_found' ? 'supported' : 'legacy'
  }
  if (statusCode !== 200 || !operationsIn(data)) return 'unknown'
  return body.operationStatusAvailable === false ? 'legacy' : 'supported'
}

/** The records that a list answer carries; nothing when it isn't one. */
export function operationsIn(answer: unknown): unknown[] | undefined {
  const { schemaVersion, operations } = fieldsOf(answer)
  const isList = trimmed(schemaVersion) === OUTCOME_SCHEMA && Array.isArray(operations)
  return isList ? operations : undefined
}

/** The records in an answer that this app understands. */
export const recordsIn = (answer: unknown): ChatOperation[] =>
  (operationsIn(answer) ?? []).flatMap((raw) => normalizeChatOperationStatus(raw) ?? [])

const clientIdOf = (turn: TurnIdentity) =>
  firstText(turn.clientOperationId, turn.payload?.clientOperationId)

export function selectPendingOperationFromList(
  answer: unknown,
  turn: TurnIdentity,
): ChatOperation | null {
  const clientOperationId = clientIdOf(turn)
  const conversationId = trimmed(turn.payload?.conversationId)
  if (!clientOperationId) return null
  const found = recordsIn(answer).find(
    (operation) =>
      operation.clientOperationId === clientOperationId &&
      (!conversationId || operation.conversationId === conversationId),
  )
  return found ?? null
}

/** What a list of records says about a turn: whether it still runs, is over or never was. */
export function authoritativePendingOperationDisposition(
  answer: unknown,
  turn: TurnIdentity,
): 'active' | 'terminal' | 'absent' | 'unknown' {
  const operationId = trimmed(turn.operationId)
  const clientOperationId = clientIdOf(turn)
  const available = operationsIn(answer) && fieldsOf(answer).operationStatusAvailable !== false
  if (!available || !(operationId || clientOperationId)) return 'unknown'

  const conversationId = trimmed(turn.payload?.conversationId)
  const found = recordsIn(answer).find(
    (operation) =>
      (operationId
        ? operation.operationId === operationId
        : operation.clientOperationId === clientOperationId) &&
      (!operation.conversationId || !conversationId || operation.conversationId === conversationId),
  )
  if (found) return isChatOperationTerminal(found) ? 'terminal' : 'active'
  return turn.accepted || operationId ? 'absent' : 'unknown'
}
