import { t } from '@/i18n'
import { newStream, type ChatSession } from '../ChatSession'
import { endCompaction } from '../compaction'
import { catchUp } from '../history'
import { cancelStreamingFlush, emptyReply, removeOrphanPlaceholder } from '../liveReply'
import { appendChatErrorBubble } from '../noticeRows'
import { returnToComposer } from '../owedText'
import {
  clearOperationCandidateMarker,
  findOperationCandidate,
  isOperationCandidateAdoptable,
  removeOperationCandidate,
} from '../timeline/candidate'
import { commitRewriteCandidate, restoreRewriteCandidate } from '../timeline/rewriteSnapshot'
import { settleZeroOutputTerminalFailure } from '../timeline/settle'
import { shouldRecoverTransientTurn, type PendingChatTurn } from '../turn/pendingTurn'

/** Forgets the turn in flight with all that belongs to it. The timeline stays as it is. */
export function clearStreamState(session: ChatSession, { keepEntry = false } = {}) {
  const { host, view, stream } = session
  cancelStreamingFlush(session)
  session.turn = null
  session.inquiry = null
  session.polls.cancel()
  stream.cancelReconnect?.()
  closeWebSocket(session)
  session.stream = newStream()
  session.reply = emptyReply()
  view.isStreamActive = false
  view.multiPassUpdating = false
  host.stopThinkingPhrases()
  endCompaction(session)
  if (!keepEntry) session.entries.removeLsEntry(host.conversationId)
}

export function closeWebSocket(session: ChatSession) {
  session.socket?.close('client_close')
  session.socket = null
}

/** Takes a turn back that the server never had. False when it may have it. */
export function recoverPendingChatTurnBeforeAccepted(
  session: ChatSession,
  errorType = '',
): boolean {
  const { host, turn } = session
  if (!turn || !shouldRecoverTransientTurn(turn)) return false
  session.unansweredTurn = errorType || turn.isConsumed ? null : turn
  host.talkList = settleZeroOutputTerminalFailure(host.talkList, turn)
  clearStreamState(session)
  returnToComposer(session, turn)
  if (errorType) appendChatErrorBubble(session, errorType)
  else host.toast(t('chat.messageNotSentDraftSaved'))
  return true
}

/** Makes the finished reply an ordinary row, or takes it away when it came to nothing. */
export function commitPendingChatOperation({ host }: ChatSession, turn: PendingChatTurn) {
  const { operationKind, rewriteSnapshot, aiBubbleId } = turn
  const rows = host.talkList
  // The history may have brought the stored reply already.
  if (!findOperationCandidate(rows, aiBubbleId)) return
  if (rewriteSnapshot) {
    const { committed, messages } = commitRewriteCandidate(rows, rewriteSnapshot, aiBubbleId)
    host.talkList = committed
      ? messages
      : restoreRewriteCandidate(rows, rewriteSnapshot, aiBubbleId)
  } else if (operationKind === 'continue' && !isOperationCandidateAdoptable(rows, aiBubbleId)) {
    host.talkList = removeOperationCandidate(rows, aiBubbleId)
  } else {
    host.talkList = clearOperationCandidateMarker(rows, aiBubbleId)
  }
}

/** Takes the reply away, and puts back what it was to replace. The server has the message. */
export function discardPendingChatOperationCandidate({ host, turn }: ChatSession) {
  if (turn)
    host.talkList = settleZeroOutputTerminalFailure(host.talkList, { ...turn, userBubbleId: '' })
}

/** Lets the history say what became of the turn. */
export async function leaveToHistory(session: ChatSession) {
  const { turn } = session
  const isUnsure = !!turn && turn.operationKind === 'send' && shouldRecoverTransientTurn(turn)
  if (isUnsure) session.owedTurn = turn
  removeOrphanPlaceholder(session)
  clearStreamState(session, { keepEntry: isUnsure })
  session.conversationGeneration += 1
  await catchUp(session)
}
