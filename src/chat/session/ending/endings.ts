import { t } from '@/i18n'
import { catchUp } from '../history/catchUp'
import { endCompaction } from '../history/compaction'
import { cancelStreamingFlush, removeOrphanPlaceholder } from '../progress/liveReply'
import { appendChatErrorBubble } from '../progress/noticeRows'
import {
  forgetMessage,
  leaveMessageOpen,
  returnMessageOf,
  returnToComposer,
} from '../progress/undecided'
import { shouldRecoverTransientTurn, type PendingChatTurn } from '../state/pendingTurn'
import { emptyReply, newStream, type SessionState } from '../state/SessionState'
import {
  clearOperationCandidateMarker,
  findOperationCandidate,
  isOperationCandidateAdoptable,
  removeOperationCandidate,
} from '../timeline/candidate'
import type { ChatMessage } from '../timeline/message'
import { createPreAdmissionRetryTarget } from '../timeline/retryTarget'
import { commitRewriteCandidate, restoreRewriteCandidate } from '../timeline/rewriteSnapshot'
import { settleZeroOutputTerminalFailure } from '../timeline/settle'
import { resolveChatErrorPresentation } from '../turn/errors'

interface Clearing {
  /** The next visit takes the turn up. */
  keepEntry?: boolean
  /** The user stops the reply, so the server may take its message back. */
  isStopped?: boolean
}

/** Forgets the turn in flight with all that belongs to it. The timeline stays as it is. */
export function clearStreamState(
  session: SessionState,
  { keepEntry = false, isStopped = false }: Clearing = {},
) {
  const { host, view, stream, turn } = session
  cancelStreamingFlush(session)
  if (!keepEntry) {
    const isTaken = !!turn && !shouldRecoverTransientTurn(turn) && !stream.beganElsewhere
    if (isTaken && !isStopped) forgetMessage(session)
    leaveMessageOpen(session)
    session.entries.removeLsEntry(host.conversationId)
  }
  if (turn) session.owesReply = !turn.isAnswered && !isStopped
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
}

export function closeWebSocket(session: SessionState) {
  session.socket?.close('client_close')
  session.socket = null
}

/** Takes a turn back that the server never had. False when it may have it. */
export function recoverPendingChatTurnBeforeAccepted(
  session: SessionState,
  errorType = '',
): boolean {
  const { host, turn } = session
  if (!turn || !shouldRecoverTransientTurn(turn)) return false
  if (errorType || turn.operationKind !== 'send') {
    refuse(session, turn, errorType || 'connection_error')
    return true
  }
  host.talkList = settleZeroOutputTerminalFailure(host.talkList, turn)
  clearStreamState(session)
  returnMessageOf(session, turn)
  host.toast(t('chat.messageNotSentDraftSaved'))
  return true
}

/** Says why the server has not taken the turn in. */
export function refuse(session: SessionState, turn: PendingChatTurn, errorType: string) {
  const { host } = session
  const { operationKind } = turn
  const retryTarget = createPreAdmissionRetryTarget(host.talkList, turn)
  const canRetry =
    resolveChatErrorPresentation(errorType).canRetry && (operationKind === 'send' || !!retryTarget)
  withdraw(session, turn)
  void tellTurnError(session, errorType, {
    isRefused: true,
    operationKind,
    retryTarget,
    allowedActions: canRetry ? ['retry'] : [],
  })
}

/** Says below the timeline what has failed. If the chat went on elsewhere, shows that first. */
export async function tellError(
  session: SessionState,
  errorType: string,
  more: Partial<ChatMessage> = {},
) {
  const { isOutdated } = resolveChatErrorPresentation(errorType)
  if (!isOutdated || (await showNews(session))) appendChatErrorBubble(session, errorType, more)
}

/** If the turn was refused since the chat went on elsewhere, shows what is new, and no error. */
export async function tellTurnError(
  session: SessionState,
  errorType: string,
  more?: Partial<ChatMessage>,
) {
  if (errorType !== 'rewrite_target_not_latest') return tellError(session, errorType, more)
  if (await showNews(session)) session.host.toast(t('chat.wentOnElsewhere'))
}

/** Shows what came since. False when the user has gone on meanwhile. */
async function showNews(session: SessionState): Promise<boolean> {
  const { host } = session
  const { conversationId } = host
  host.finishStreaming()
  await catchUp(session)
  return !session.turn && !session.isOver && host.conversationId === conversationId
}

/** Takes a turn off the timeline that the server has refused. Its message goes back. */
export function withdraw(session: SessionState, turn: PendingChatTurn) {
  const { host } = session
  host.talkList = settleZeroOutputTerminalFailure(host.talkList, turn)
  forgetMessage(session)
  clearStreamState(session)
  if (turn.operationKind === 'send') returnToComposer(session, turn.draft)
}

/** Makes the finished reply an ordinary row, or takes it away when it came to nothing. */
export function commitPendingChatOperation({ host }: SessionState, turn: PendingChatTurn) {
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
export function discardPendingChatOperationCandidate({ host, turn }: SessionState) {
  if (turn)
    host.talkList = settleZeroOutputTerminalFailure(host.talkList, { ...turn, userBubbleId: '' })
}

/** Lets the history say what became of the turn. */
export async function leaveToHistory(session: SessionState) {
  removeOrphanPlaceholder(session)
  clearStreamState(session)
  session.conversationGeneration += 1
  await catchUp(session)
}
