import { requestUrl } from '@/api/endpoints'
import { hasReply } from '../progress/liveReply'
import { persistRefusal } from '../progress/turnProgress'
import { operationOf, type Inquiry, type PendingChatTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import { isChatOperationVisibleOutcomeExpired } from '../turn/deadline'
import { isChatOperationTerminal, type ChatOperation } from '../turn/operation'
import {
  classifyOperationCapabilityResponse,
  operationsIn,
  selectPendingOperationFromList,
} from '../turn/operationList'
import {
  closeWebSocket,
  leaveToHistory,
  recoverPendingChatTurnBeforeAccepted,
  refuse,
} from './endings'
import {
  recordAuthoritativeOperationStatus,
  refreshHistoryAfterAuthoritativeOperation,
  releaseExpiredChatOperationOwnership,
} from './settling'

/** So many look-ups that know nothing of a turn, so far apart, prove that it never arrived. */
const emptyLookupsNeeded = 2
const emptyLookupsApart = 2000

/**
 * Asks the server's record what has become of the turn. True when it keeps one: then the record
 * decides, and the caller leaves the turn alone. Should there be none after all, `again` calls the
 * caller back.
 */
export function askRecord(session: SessionState, reason: string, again: () => void): boolean {
  const { turn } = session
  if (!turn?.followsRecord) return false
  if (!session.surroundings.canFollowRecords()) {
    turn.followsRecord = false
    return false
  }
  session.inquiry ??= { turn, reason, isUnderWay: false, emptyAt: 0, whenUnrecorded: [] }
  const { inquiry } = session
  inquiry.reason = reason
  inquiry.whenUnrecorded.push(again)
  if (!inquiry.isUnderWay) void lookUp(session, inquiry)
  return true
}

/** Asks the record no more: the stream tells enough again, or there is no record. */
export function endInquiry(session: SessionState) {
  if (!session.inquiry) return
  session.inquiry = null
  session.polls.cancel()
}

async function lookUp(session: SessionState, inquiry: Inquiry) {
  const { turn } = inquiry
  session.polls.pause()
  if (!session.surroundings.canFollowRecords()) return goOnWithoutRecord(session, inquiry)
  const operationId = operationOf(turn)?.operationId
  inquiry.isUnderWay = true
  const answer = await (operationId
    ? askForOperation(session, operationId)
    : askForTurn(session, turn))
  inquiry.isUnderWay = false
  if (session.inquiry !== inquiry) return
  if (!answer || answer.statusCode >= 500) return askAgain(session, inquiry)
  if (operationId) return apply(session, inquiry, answer.data)

  if (classifyOperationCapabilityResponse(answer) === 'legacy')
    return goOnWithoutRecord(session, inquiry)
  const operation = selectPendingOperationFromList(answer.data, turn)
  if (operation) return apply(session, inquiry, operation)
  const isUnknown = answer.statusCode === 200 && operationsIn(answer.data)?.length === 0
  if (turn.stage.name === 'waiting' && isUnknown) countEmptyLookup(session, inquiry)
  else askAgain(session, inquiry)
}

const askForOperation = (session: SessionState, operationId: string) =>
  answerOf(session, `${requestUrl.chatOperationStatus}/${encodeURIComponent(operationId)}`)

const askForTurn = (session: SessionState, { clientOperationId }: PendingChatTurn) =>
  answerOf(session, requestUrl.chatOperationStatus, {
    conversationId: session.host.conversationId,
    clientOperationId,
    limit: 1,
  })

async function answerOf({ surroundings }: SessionState, path: string, query?: object) {
  try {
    return await surroundings.get(path, query)
  } catch (error) {
    console.warn('The record of the turn could not be read; it will be asked for again:', error)
    return undefined
  }
}

function apply(session: SessionState, inquiry: Inquiry, data: unknown) {
  const operation = recordAuthoritativeOperationStatus(session, data)
  if (operation && isChatOperationTerminal(operation))
    return void refreshHistoryAfterAuthoritativeOperation(session, operation)
  session.takeUpLostStream()
  askAgain(session, inquiry, operation)
}

/** Asks again later. Without an answer, the last known record counts. */
function askAgain(
  session: SessionState,
  inquiry: Inquiry,
  operation: ChatOperation | null = operationOf(inquiry.turn) ?? null,
) {
  const { turn, reason } = inquiry
  // A line that has only just opened brings what was written while nobody listened.
  const isWritten = !!operation && (hasReply(session) || session.socket?.isSilent === false)
  const isExpired = isChatOperationVisibleOutcomeExpired({
    agentTurn: isAgentTurn(session, operation),
    now: session.surroundings.clock.now(),
    acceptedAt: operation?.acceptedAt,
    localStartedAt: turn.startedAt,
  })
  if (isExpired && !isWritten) releaseExpiredChatOperationOwnership(session, reason)
  else session.polls.schedule(() => void lookUp(session, inquiry))
}

function isAgentTurn({ host, entries }: SessionState, operation?: ChatOperation | null): boolean {
  const entry = entries.readLsEntry(host.conversationId)
  return !!operation?.agentTurn || !!entry?.agentTurn || host.multiPassEffective
}

function countEmptyLookup(session: SessionState, inquiry: Inquiry) {
  const { stage } = inquiry.turn
  if (stage.name !== 'waiting') return
  const now = session.surroundings.clock.now()
  // While a socket is open the turn may still be on its way. This one had its time.
  if (session.socket && !stage.refusal) closeWebSocket(session)
  else if (now - inquiry.emptyAt >= emptyLookupsApart) {
    inquiry.emptyAt = now
    stage.emptyLookups += 1
  }
  if (stage.emptyLookups >= emptyLookupsNeeded) return giveUpTurn(session, inquiry.turn)
  persistRefusal(session, inquiry.turn)
  session.polls.cancel()
  askAgain(session, inquiry)
}

/** The server never took the turn in. */
function giveUpTurn(session: SessionState, turn: PendingChatTurn) {
  const refusal = turn.stage.name === 'waiting' && turn.stage.refusal
  if (refusal) refuse(session, turn, refusal.errorType)
  else if (turn.isConsumed) void leaveToHistory(session)
  else recoverPendingChatTurnBeforeAccepted(session)
}

function goOnWithoutRecord(session: SessionState, { turn, whenUnrecorded }: Inquiry) {
  turn.followsRecord = false
  endInquiry(session)
  const isSuperseded = () => !!session.turn && session.turn !== turn
  for (const again of whenUnrecorded) if (!isSuperseded()) again()
  if (session.turn === turn && !session.socket && !session.stream.cancelReconnect)
    void leaveToHistory(session)
}
