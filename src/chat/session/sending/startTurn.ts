/*
 * Clears what a failed try has left on the timeline, adds the rows of the new turn, fills
 * session.turn and passes the payload on to be stored and sent. The order matters: the snapshot
 * and the previous user message are read from talkList before the new rows go in. A placeholder is
 * pushed only when no interrupted bubble is taken over.
 */
import { sameId } from '../fields'
import { placeholderRow } from '../progress/liveReply'
import { addUserRow } from '../progress/userRow'
import { emptyReply, type SessionState } from '../state/SessionState'
import { storeAndSend } from '../stream/outgoing'
import { nextBubbleId } from '../timeline/bubbleId'
import { adoptInterruptedAgentBubbleForResume } from '../timeline/interruptedAgent'
import type { ChatMessage } from '../timeline/message'
import { createRewriteSnapshotForTarget, type RewriteSnapshot } from '../timeline/rewriteSnapshot'
import { chatIdOf, isFailureNotice, isStored, isUserRow } from '../timeline/rows'
import { isReplacementOperationKind, operationKindFromPayload } from '../turn/kind'
import type { ChatTurnPayload } from '../turn/payload'

/** Puts the rows of a turn on the timeline, stores it, and sends it. */
export function startTurn(
  session: SessionState,
  payload: ChatTurnPayload,
  snapshot?: RewriteSnapshot | null,
) {
  const { host, view, surroundings } = session
  // A new try takes the place of the notice that told how the last one failed.
  if (host.talkList.some(isFailureNotice))
    host.talkList = host.talkList.filter((row) => !isFailureNotice(row))
  const operationKind = operationKindFromPayload({ ...payload })
  // A snapshot whose reply is a failure notice isn't used. A replacing turn then makes its own
  // from the list, which no longer holds such notices.
  const known = snapshot && !isFailureNotice(snapshot.aiBubble) ? snapshot : undefined
  const rewriteSnapshot = isReplacementOperationKind(operationKind)
    ? (known ?? createRewriteSnapshotForTarget(host.talkList, payload.chatId))
    : null
  // The new try also replaces the row that stood for the server’s record of the failed turn.
  const isRetried = ({ operationVirtual, operation }: ChatMessage) =>
    operationVirtual && sameId(operation?.sourceChatId, payload.chatId)
  // Comes after the snapshot, so one made above still sees this row.
  if (host.talkList.some(isRetried)) host.talkList = host.talkList.filter((row) => !isRetried(row))
  // Rows that aren't stored are passed over. heldMessages later matches by text only below this
  // message: with "ok" in rows 10 and 12 and previousUserId 10, only row 12 can stand for the new
  // "ok".
  const previous = host.talkList.findLast((row) => isUserRow(row) && isStored(row))
  const userBubbleId = operationKind === 'send' ? addUserRow(session, payload.message) : ''
  const interrupted = payload.resumeFromOperationId
    ? adoptInterruptedAgentBubbleForResume(host.talkList)
    : undefined
  const aiBubbleId = String(interrupted?.bubbleId ?? nextBubbleId())
  if (interrupted) view.prepSteps = [...interrupted.trail]
  else host.talkList.push({ ...placeholderRow(session, aiBubbleId), operationKind })

  session.reply = emptyReply()
  session.turn = {
    operationKind,
    userBubbleId,
    aiBubbleId,
    draft: payload.message,
    payload,
    clientOperationId: payload.clientOperationId ?? '',
    rewriteSnapshot,
    startedAt: surroundings.clock.now(),
    previousUserId: previous ? chatIdOf(previous) : '',
    followsRecord: payload.supportsOperationOutcome === true,
    wasSentAgain: false,
    isConsumed: false,
    chatId: payload.chatId,
    stage: { name: 'local' },
  }
  host.finishStreaming()
  storeAndSend(session, payload)
}
