/*
 * Brings a pending turn to its end, either from the server's record of it or because the wait for
 * that record has run out. A status is first matched against the session's turn and the operation
 * it already holds; one that fits is tracked and marked on the reply's candidate row. Ending by
 * record settles the rows here first, then clears the stream state, and reloads the history last.
 * Ending by timeout leaves the outcome to the history.
 */
import { t } from '@/i18n'
import { sameId } from '../fields'
import { catchUp } from '../history/catchUp'
import { track } from '../progress/turnProgress'
import { operationOf, type PendingChatTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import { hasOperationCandidateOutput, removeOperationCandidate } from '../timeline/candidate'
import { projectOperationOutcomesOntoHistory } from '../timeline/historyProjection'
import type { ChatMessage } from '../timeline/message'
import { finishReasonForOperationProjection, operationMarksOf } from '../timeline/operationOutcome'
import {
  normalizeChatOperationStatus,
  OUTCOME_SCHEMA,
  shouldApplyChatOperationStatus,
  type ChatOperation,
} from '../turn/operation'
import {
  clearStreamState,
  commitPendingChatOperation,
  discardPendingChatOperationCandidate,
  leaveToHistory,
} from './endings'

/** Takes in what the server says of a turn. Null when it speaks of another, or of the past. */
export function recordAuthoritativeOperationStatus(
  session: SessionState,
  input: unknown,
): ChatOperation | null {
  const { turn, host } = session
  const status = normalizeChatOperationStatus(input)
  if (!status || !turn) return null
  const held = operationOf(turn)
  // An id that the turn doesn't know yet excludes nothing, but a known one must be equal. With
  // operation `a` held, a status for `b` is refused; with none held, `b` passes if the client id
  // and the conversation fit.
  const isOurs =
    (!held || held.operationId === status.operationId) &&
    (!turn.clientOperationId || turn.clientOperationId === status.clientOperationId) &&
    status.conversationId === host.conversationId
  if (!isOurs || !shouldApplyChatOperationStatus(held, status)) {
    console.warn('The status of another turn, or an older one, was passed over:', status)
    return null
  }
  track(session, turn, status)
  markCandidate(session, turn, operationMarksOf(status))
  return status
}

function markCandidate({ host }: SessionState, turn: PendingChatTurn, marks: Partial<ChatMessage>) {
  // `sameId` treats an absent id as equal to nothing, so a turn without a bubble id finds no row.
  // The index is then -1, the row is undefined, and nothing is written.
  const index = host.talkList.findLastIndex((row) => sameId(row.operationBubbleId, turn.aiBubbleId))
  const row = host.talkList[index]
  if (row) host.talkList[index] = { ...row, ...marks }
}

/** Ends a turn as its record says. The history then shows what the server keeps of it. */
export async function refreshHistoryAfterAuthoritativeOperation(
  session: SessionState,
  operation: ChatOperation,
) {
  const { host, turn, view } = session
  // Without an `assistantChatId` there is no stored reply to point to. The candidate goes, and the
  // outcome is projected onto the rows as if a history answer with this single operation had come.
  if (turn && !operation.assistantChatId) {
    discardPendingChatOperationCandidate(session)
    const answer = { schemaVersion: OUTCOME_SCHEMA, operations: [operation] }
    const agentPrepTrail = view.prepSteps.length ? view.prepSteps : view.pendingPrepTrail
    host.talkList = projectOperationOutcomesOntoHistory(host.talkList, answer, {
      pic: host.pic,
      agentPrepTrail,
    })
  } else if (turn && hasOperationCandidateOutput(host.talkList, turn.aiBubbleId)) {
    // A candidate that has output takes the id of the stored reply, so that the reloaded history
    // can recognise it. One without output passes both branches untouched.
    const finishReason = finishReasonForOperationProjection(operation)
    const chatId = operation.assistantChatId
    markCandidate(session, turn, { chatId, chatLoading: false, chatFinish: true, finishReason })
    commitPendingChatOperation(session, turn)
  }
  clearStreamState(session)
  // A history request notes this number when it is asked for, so the step must come before
  // `catchUp` for the reload to carry the new one.
  session.conversationGeneration += 1
  await catchUp(session)
  // The reply stands in the history, so nothing waits for it any more.
  if (turn) host.talkList = removeOperationCandidate(host.talkList, turn.aiBubbleId)
}

/** The outcome has not shown in time. The composer is free again, and the history decides. */
export function releaseExpiredChatOperationOwnership(session: SessionState, reason: string) {
  const { host, turn, stream } = session
  console.warn('Gave up waiting for the outcome of a turn:', reason, operationOf(turn)?.operationId)
  session.givenUpStream = { id: stream.id }
  // A sent message keeps its candidate. For other kinds, and when there is no turn at all, the
  // candidate is discarded.
  if (turn?.operationKind !== 'send') discardPendingChatOperationCandidate(session)
  host.toast(t('chat.operationTimedOut'))
  void leaveToHistory(session)
}
