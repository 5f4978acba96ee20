/*
 * Decides how a turn goes on or ends when the server speaks of the turn or its stream instead of
 * the reply's words. Where the outcome is open, a handler asks the server's records through
 * askRecord and stops if that takes the question over, leaving itself as the callback for a turn
 * without a record. Otherwise the turn is left to the history, sent again, or closed with a row or
 * an error. A handler may thus run twice for one event, so the steps before its question must bear
 * repeating.
 */
import { tellsEndedSession } from '@/api/endedSession'
import { t } from '@/i18n'
import {
  clearStreamState,
  closeWebSocket,
  discardPendingChatOperationCandidate,
  leaveToHistory,
  withdraw,
} from '../ending/endings'
import { sendError } from '../ending/failures'
import { askRecord } from '../ending/reconciling'
import {
  recordAuthoritativeOperationStatus,
  refreshHistoryAfterAuthoritativeOperation,
} from '../ending/settling'
import { suspendPendingTurnForModExpiry } from '../ending/suspending'
import { firstText, trimmed, type Fields } from '../fields'
import { removeOrphanPlaceholder } from '../progress/liveReply'
import { appendStreamStateMessage } from '../progress/noticeRows'
import { reportChatEvent } from '../progress/reports'
import { acknowledge, persistRefusal } from '../progress/turnProgress'
import { shouldRecoverTransientTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import { isChatOperationTerminal } from '../turn/operation'
import { normalizePreAdmissionFailure } from '../turn/preAdmission'
import { sendAgain } from './outgoing'

/**
 * Counted from the turn's startedAt, which sendAgain keeps, so sending again doesn't extend it.
 */
const STREAM_PENDING_RESEND_TTL_MS = 10_000

export function accepted(session: SessionState, data: Fields) {
  if (session.turn) acknowledge(session, session.turn, trimmed(data.chatId))
}

export function operationStatus(session: SessionState, data: Fields) {
  const operation = recordAuthoritativeOperationStatus(session, data)
  // A status that isn't final is only recorded; the turn stays in flight.
  if (operation && isChatOperationTerminal(operation))
    void refreshHistoryAfterAuthoritativeOperation(session, operation)
}

/** The stream is over. Without a reply, or after a restart, only the history shows the outcome. */
export function done(session: SessionState) {
  if (askRecord(session, 'done_without_replay', () => done(session))) return
  if (session.turn || session.stream.beganElsewhere || session.isBehind)
    return void leaveToHistory(session)
  // Reached when no turn is left, as after a finished reply without a record, and the timeline
  // lacks nothing: only leftovers need clearing.
  removeOrphanPlaceholder(session)
  clearStreamState(session)
}

/** The server gives the turn up. */
export function error(session: SessionState, data: Fields) {
  const { turn, host, view } = session
  const errorType = firstText(data.error_type, data.errorType) || 'connection_error'
  // If the turn can't be suspended, the event goes on as an ordinary error.
  if (errorType === 'mod_expiry_ack_required' && suspendPendingTurnForModExpiry(session, data))
    return
  view.multiPassUpdating = false
  host.finishStreaming()
  // An ended session is settled before the records are asked.
  if (tellsEndedSession(errorType)) {
    if (turn) withdraw(session, turn)
    return session.surroundings.sessionEnded()
  }
  // The server may have turned the turn away before taking it in, which its record will tell.
  if (turn?.stage.name === 'waiting') {
    const now = session.surroundings.clock.now()
    // errorType comes after the spread, so the value worked out above wins over one in the data.
    // The refusal is stored before the question below, since its answer may come much later.
    turn.stage.refusal = normalizePreAdmissionFailure({ ...data, errorType }, now)
    persistRefusal(session, turn)
  }
  if (askRecord(session, `stream_error:${errorType}`, () => error(session, data))) return
  reportChatEvent(session, 'chat_error_server_error', {
    error_message: errorType,
    event_label: 'server_error',
  })
  const finishReason = firstText(data.finishReason, data.finish_reason)
  // A turn still "local" or "waiting" may never have arrived, so it goes to sendError even when
  // the finish reason has a state text.
  const hasMessage = !turn || !shouldRecoverTransientTurn(turn)
  if (hasMessage && stateTexts.has(finishReason)) endWithState(session, finishReason)
  else sendError(session, errorType)
}

/** Ends that are no failure of the reply: the conversation itself couldn't go on. */
const stateTexts = new Map([
  ['compact_no_input', () => t('chat.compactNoInput')],
  ['compact_retryable', () => ''],
  ['resume_unavailable', () => t('chat.resumeUnavailable')],
])

function endWithState(session: SessionState, finishReason: string) {
  discardPendingChatOperationCandidate(session)
  clearStreamState(session)
  // For "compact_retryable" the text is empty, and the finish reason alone tells the row what it
  // stands for.
  appendStreamStateMessage(session, stateTexts.get(finishReason)?.() ?? '', finishReason)
}

export function outOfCredits(session: SessionState) {
  const { host } = session
  reportChatEvent(session, 'chat_error_insufficient_points', {
    error_message: '积分不足，请先充值！',
    event_label: 'insufficient_points',
  })
  session.surroundings.report('paywall_shown', {
    trigger: 'points_depleted',
    role_id: host.roleId,
    conversation_id: host.conversationId,
  })
  // Going through error gives this the same refusal and record checks as an error event.
  error(session, { error_type: 'insufficient_credits' })
}

/** The server has seen the turn before. It may have it, or have turned it away. */
export function alreadyConsumed(session: SessionState, data: Fields) {
  const { turn } = session
  if (turn) turn.isConsumed = true
  if (askRecord(session, 'turn_already_consumed', () => alreadyConsumed(session, data))) return
  // One more try at most: sendAgain sets wasSentAgain, so a second such answer leaves the turn to
  // the history.
  if (data.retryable === true && turn && !turn.wasSentAgain) sendAgain(session, turn)
  else void leaveToHistory(session)
}

export function sessionExpired(session: SessionState) {
  closeWebSocket(session)
  if (!askRecord(session, 'sessionExpired', () => sessionExpired(session)))
    void leaveToHistory(session)
}

/** Nothing is written in this conversation: the turn never arrived, or it was over long ago. */
export function noActiveStream(session: SessionState) {
  const { turn, surroundings } = session
  // Closed first, so that nothing more is read from this socket while the records are asked or the
  // turn goes out on a new one.
  closeWebSocket(session)
  if (askRecord(session, 'noActiveStream', () => noActiveStream(session))) return
  // A turn begun at 5,000 still counts as fresh at 15,000, but not at 15,001.
  const isFresh =
    !!turn && surroundings.clock.now() - turn.startedAt <= STREAM_PENDING_RESEND_TTL_MS
  if (isFresh && shouldRecoverTransientTurn(turn)) sendAgain(session, turn)
  else void leaveToHistory(session)
}

export function resumeUnavailable(session: SessionState) {
  closeWebSocket(session)
  if (askRecord(session, 'resumeUnavailable', () => resumeUnavailable(session))) return
  // Unlike its neighbours, this ends with a row that tells the user, not with a look at the
  // history.
  endWithState(session, 'resume_unavailable')
}

export function hasRecentReply(session: SessionState) {
  closeWebSocket(session)
  if (!askRecord(session, 'hasRecentReply', () => hasRecentReply(session)))
    void leaveToHistory(session)
}
