import type { ChatSession } from '../ChatSession'
import { recoverPendingChatTurnBeforeAccepted } from '../ending/endings'
import { emptyReply, placeholderRow } from '../progress/liveReply'
import { persistPendingSend } from '../progress/turnProgress'
import { keepMessage } from '../progress/undecided'
import type { PendingChatTurn } from '../state/pendingTurn'
import { sendWebSocketMessage } from '../stream/transport'
import { nextBubbleId } from '../timeline/bubbleId'
import { removeOperationCandidate } from '../timeline/candidate'
import { adoptInterruptedAgentBubbleForResume } from '../timeline/interruptedAgent'
import type { ChatMessage } from '../timeline/message'
import { createRewriteSnapshotForTarget, type RewriteSnapshot } from '../timeline/rewriteSnapshot'
import { chatIdOf, isFailureNotice, isStored, isUserRow } from '../timeline/rows'
import { isReplacementOperationKind, operationKindFromPayload } from '../turn/kind'
import { prepareChatPayload, type ChatTurnPayload } from '../turn/payload'

/** Puts the rows of a turn on the timeline, stores it, and sends it. */
export function startTurn(
  session: ChatSession,
  payload: ChatTurnPayload,
  snapshot?: RewriteSnapshot | null,
) {
  const { host, view, surroundings } = session
  // A new try takes the place of the notice that told how the last one failed.
  host.talkList = host.talkList.filter((row) => !isFailureNotice(row))
  const operationKind = operationKindFromPayload({ ...payload })
  const known = snapshot && !isFailureNotice(snapshot.aiBubble) ? snapshot : undefined
  const rewriteSnapshot = isReplacementOperationKind(operationKind)
    ? (known ?? createRewriteSnapshotForTarget(host.talkList, payload.chatId))
    : null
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

function storeAndSend(session: ChatSession, payload: ChatTurnPayload) {
  const { ok, missingFields } = prepareChatPayload(payload)
  if (!ok) console.warn('The turn lacks what it needs to be sent:', missingFields)
  const isStored = ok && keepMessage(session) && persistPendingSend(session, payload)
  if (isStored) sendWebSocketMessage(session)
  else recoverPendingChatTurnBeforeAccepted(session)
}

function addUserRow({ host }: ChatSession, content: string): string {
  const row: ChatMessage = {
    id: nextBubbleId(),
    type: 1,
    content,
    pic: host.userAvatar || '/static/logo.png',
    transportTransient: true,
  }
  host.talkList.push(row)
  return String(row.id)
}

/** Sends the same turn once more, under the same ids. */
export function sendAgain(session: ChatSession, turn: PendingChatTurn) {
  if (!turn.payload) return
  const userBubbleId = turn.userBubbleId || addMissingMessage(session, turn)
  session.turn = { ...turn, userBubbleId, stage: { name: 'local' }, wasSentAgain: true }
  storeAndSend(session, turn.payload)
}

/** After a restart the message stands nowhere yet. */
function addMissingMessage(
  session: ChatSession,
  { operationKind, draft, aiBubbleId }: PendingChatTurn,
) {
  if (operationKind !== 'send') return ''
  const { host } = session
  host.talkList = removeOperationCandidate(host.talkList, aiBubbleId)
  const userBubbleId = addUserRow(session, draft)
  host.talkList.push(placeholderRow(session, aiBubbleId))
  return userBubbleId
}
