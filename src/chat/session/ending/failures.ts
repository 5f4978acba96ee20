/*
 * Ends a turn that broke off, either because the server told an error or because the connection
 * was lost. Both ways first try to take back a turn that was never accepted, which finishes the
 * matter. Otherwise they settle the reply row, clear the stream state and then tell the user or
 * ask the history. The row has to be settled first, since clearing resets the turn and the reply
 * it depends on.
 */
import { catchUp } from '../history/catchUp'
import { outdatePages } from '../history/historyPage'
import { finishReplyRow, hasReply, removeOrphanPlaceholder } from '../progress/liveReply'
import { announceOutcomeUnconfirmed, appendChatErrorBubble } from '../progress/noticeRows'
import { reportChatEvent } from '../progress/reports'
import type { SessionState } from '../state/SessionState'
import type { SocketLoss } from '../surroundings/turnSocket'
import { clearOperationCandidateMarker } from '../timeline/candidate'
import { resolveChatErrorMessage, resolveChatErrorPresentation } from '../turn/errors'
import {
  clearStreamState,
  commitPendingChatOperation,
  discardPendingChatOperationCandidate,
  leaveToHistory,
  recoverPendingChatTurnBeforeAccepted,
  tellTurnError,
} from './endings'

/** Ends a turn that has no record with the error that the server told. */
export function sendError(session: SessionState, errorType: string) {
  const { turn, stream } = session
  // A turn that is taken back here has been cleared and explained already, so the rest, including
  // the event report, is skipped.
  if (recoverPendingChatTurnBeforeAccepted(session, errorType)) return
  reportChatEvent(session, 'chat_error_message_failed', {
    error_message: resolveChatErrorMessage(errorType),
    retry_times: 0,
    retry_limit: 0,
    event_label: 'message_failed',
  })
  if (stream.beganElsewhere) return void showStoredFailure(session, errorType)
  // Operations other than 'send' may stand in for something that was there before. Their partial
  // text is not kept on an error; the candidate is discarded further down.
  const isReplacing = !!turn && turn.operationKind !== 'send'
  if (hasReply(session) && !isReplacing) {
    finishReplyRow(session, resolveChatErrorPresentation(errorType).finishReason)
    if (turn) commitPendingChatOperation(session, turn)
    clearStreamState(session)
    outdatePages(session)
    // News is fetched only if the session is known to be behind, as the partial reply is already
    // on the timeline.
    return void (session.isBehind && catchUp(session))
  }
  // This reads `session.turn`, which the next call sets to null, so the two can't change places.
  discardPendingChatOperationCandidate(session)
  clearStreamState(session)
  void tellTurnError(session, errorType)
}

/** After a restart only the history knows what the reply was to replace. */
async function showStoredFailure(session: SessionState, errorType: string) {
  await leaveToHistory(session)
  const last = session.host.talkList.at(-1)
  // A last row of type 0 that finished with anything but 'stop' already shows the failure, so a
  // second bubble would repeat it.
  const isTold = last?.type === 0 && last.finishReason !== 'stop'
  // The user may have started another turn while the history was loading, and the old error would
  // then land below it.
  if (!session.turn && !isTold) appendChatErrorBubble(session, errorType)
}

/** The reply can't be followed any longer, and nobody can be asked how it ends. */
export function interruptReply(session: SessionState, loss: SocketLoss) {
  const { turn } = session
  const event_label = loss === 'error' ? 'websocket_error' : 'websocket_closed'
  reportChatEvent(session, `chat_error_${event_label}`, {
    error_message: loss === 'error' ? 'websocket_error: unknown_error' : event_label,
    event_label,
  })
  // The message may have arrived all the same, which the history will tell.
  if (recoverPendingChatTurnBeforeAccepted(session)) return void catchUp(session)
  // Unlike a told error, a lost connection keeps the partial text for every kind of operation,
  // marked as interrupted.
  if (hasReply(session)) finishReplyRow(session, 'interrupted')
  if (turn)
    session.host.talkList = clearOperationCandidateMarker(session.host.talkList, turn.aiBubbleId)
  removeOrphanPlaceholder(session)
  clearStreamState(session)
  announceOutcomeUnconfirmed(session)
  // The history is asked only after the state is cleared, so the stored outcome meets a session
  // without a turn in flight.
  void catchUp(session)
}
