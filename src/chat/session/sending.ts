/*
 * Turns a request from the user into a chat turn and hands it to the socket. The request yields a
 * message, then a payload with its ids, then rows on the timeline and session.turn. Only after
 * that is the payload checked, stored and sent, because the sending and the recovery are given
 * just the session and must find the turn there. A repeat skips the building and goes straight to
 * storing with the payload it has.
 */
import { locale, t } from '@/i18n'
import type { ChatSession } from './ChatSession'
import { resolveChatActionButtonState } from './actionButton'
import { recoverPendingChatTurnBeforeAccepted } from './endings'
import { emptyReply, placeholderRow } from './liveReply'
import { reopenModExpirySheet } from './modExpiry'
import { defaultModel } from './reports'
import { sendStop } from './stopping'
import { nextBubbleId } from './timeline/bubbleId'
import {
  adoptInterruptedAgentBubbleForResume,
  findResumableAgentOperation,
  resolveAgentResumeTarget,
} from './timeline/interruptedAgent'
import type { ChatMessage } from './timeline/message'
import { createRewriteSnapshotForTarget, type RewriteSnapshot } from './timeline/rewriteSnapshot'
import { isUserRow } from './timeline/rows'
import { isReplacementOperationKind, operationKindFromPayload } from './turn/kind'
import { createClientOperationId, prepareChatPayload, type ChatTurnPayload } from './turn/payload'
import type { PendingChatTurn } from './turn/pendingTurn'
import { persistPendingSend } from './turnProgress'
import { sendWebSocketMessage } from './transport'

/** What the user asks for. Only a message is taken out of the composer. */
export type TurnRequest =
  | { kind: 'send'; presetCmd?: string }
  | { kind: 'continue'; chatId: string }
  | {
      /** Again from this message of the user: a new reply, or one that never came. */
      kind: 'rewrite' | 'retry_generation'
      /**
       * The user's message to start from. The snapshot of the rows to be replaced is looked up by
       * it, too.
       */
      chatId: string
      message: string
      snapshot?: RewriteSnapshot | null
      resumeFromOperationId?: string
    }

/** Starts a turn. It is written down before anything goes on the wire. */
export function send(session: ChatSession, request: TurnRequest = { kind: 'send' }) {
  const { host, view } = session
  if (!host.loginCheck()) return
  // Login and block are checked before the composer is emptied, so a refused tap leaves the typed
  // text where it is.
  if (session.isTimelineMutationBlocked) return host.toast(t('chat.operationPending'))
  const message = messageOf(session, request)
  if (request.kind === 'send') {
    // Blank text ends here, and so does a message for which the expiry sheet opens again. Both
    // stay in the composer.
    if (!message.trim() || reopenModExpirySheet(session, message)) return
    host.setInputContent('')
  }
  // Must come before startTurn, which fills prepSteps from the trail of an interrupted agent.
  view.prepSteps = []
  view.pendingPrepTrail = []
  const payload = payloadOf(session, request, message)
  const snapshot = 'snapshot' in request ? request.snapshot : undefined
  startTurn(session, payload, { snapshot, isResumedAgent: !!payload.resumeFromOperationId })
  reportSending(session, request, message)
}

function messageOf({ host }: ChatSession, request: TurnRequest): string {
  // This copy is taken before send empties the composer. Read later, the text would be gone.
  if (request.kind === 'send') return host.getInputContent()
  return request.kind === 'continue' ? '' : request.message
}

function payloadOf(session: ChatSession, request: TurnRequest, message: string): ChatTurnPayload {
  const { host, surroundings } = session
  const supportsOperationOutcome = surroundings.canFollowRecords()
  // Both kinds go out with rewrite set. Only operationKind tells them apart.
  const isAgain = request.kind === 'rewrite' || request.kind === 'retry_generation'
  return prepareChatPayload({
    conversationId: host.conversationId,
    storyId: host.storyId,
    message,
    model: host.model || defaultModel,
    thinkingDepth: host.thinkingDepth,
    rewrite: isAgain,
    contine: request.kind === 'continue',
    presetCmd: request.kind === 'send' ? request.presetCmd : '',
    accountId: surroundings.accountId(),
    language: locale.value,
    chatId: request.kind === 'send' ? '' : request.chatId,
    resumeFromOperationId: isAgain ? request.resumeFromOperationId : '',
    supportsOperationOutcome,
    operationKind: request.kind,
    ...identityFor(session, request, message),
  }).payload
}

/**
 * A message that went back without a word from the server may have arrived. Sent again unchanged
 * it keeps its ids, so that the server knows it.
 */
function identityFor(
  { unansweredTurn, host }: ChatSession,
  { kind }: TurnRequest,
  message: string,
) {
  const known = unansweredTurn?.payload
  const isSame = known?.message === message && known.conversationId === host.conversationId
  // The comparison is exact. "ok" sent again in the same conversation keeps its ids, while "ok "
  // with a space, or "ok" in another conversation, gets new ones. Rewrites and retries get new
  // ones even for equal text.
  if (known && isSame && kind === 'send')
    return {
      clientTurnId: known.clientTurnId,
      clientOperationId: known.clientOperationId || createClientOperationId(),
    }
  // Drops the leading "0." and keeps up to eight characters: 0.5 is "0.i" in base 36 and gives
  // "i". The tail still sets two ids apart if a bubble id should come up twice.
  const random = Math.random().toString(36).slice(2, 10)
  return {
    clientTurnId: `mobile-turn-${nextBubbleId()}-${random}`,
    clientOperationId: createClientOperationId(),
  }
}

interface TurnStart {
  /**
   * Used for replacing kinds alone. When it is null or left out, startTurn makes one from the
   * timeline.
   */
  snapshot?: RewriteSnapshot | null
  isResumedAgent?: boolean
}

/** Puts the rows of a turn on the timeline, stores it, and sends it. */
export function startTurn(
  session: ChatSession,
  payload: ChatTurnPayload,
  { snapshot, isResumedAgent }: TurnStart = {},
) {
  const { host, view, surroundings } = session
  const operationKind = operationKindFromPayload({ ...payload })
  const isReplacing = isReplacementOperationKind(operationKind)
  // Made before the new rows are pushed, so that it can't contain them.
  const rewriteSnapshot = isReplacing
    ? (snapshot ?? createRewriteSnapshotForTarget(host.talkList, payload.chatId))
    : null
  // Read before addUserRow, or it would find the row of this very message. Empty when the user has
  // no row yet.
  const previousUserId = String(host.talkList.findLast(isUserRow)?.id ?? '')
  const userBubbleId = operationKind === 'send' ? addUserRow(session, payload.message) : ''
  const interrupted = isResumedAgent
    ? adoptInterruptedAgentBubbleForResume(host.talkList)
    : undefined
  // A resumed agent goes on in its old bubble: the id is kept, the trail copied, and no
  // placeholder pushed. If there is no such bubble, the turn gets a new id and a placeholder like
  // any other.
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
    previousUserId,
    followsRecord: payload.supportsOperationOutcome === true,
    wasSentAgain: false,
    chatId: payload.chatId,
    stage: { name: 'local' },
  }
  host.finishStreaming()
  storeAndSend(session, payload)
}

function storeAndSend(session: ChatSession, payload: ChatTurnPayload) {
  // payloadOf passes over ok, and sendAgain brings an old payload, so this is where both are
  // checked. The newly prepared payload itself isn't used.
  const { ok, missingFields } = prepareChatPayload(payload)
  if (!ok) console.warn('The turn lacks what it needs to be sent:', missingFields)
  // A false from persistPendingSend keeps the turn off the wire just as a missing field does.
  // Either way the turn goes to recovery.
  if (ok && persistPendingSend(session, payload)) sendWebSocketMessage(session)
  else recoverPendingChatTurnBeforeAccepted(session)
}

function addUserRow({ host }: ChatSession, content: string): string {
  const row: ChatMessage = {
    id: nextBubbleId(),
    content,
    type: 1,
    pic: host.userAvatar || '/static/logo.png',
    maskPosition: 1,
    transportTransient: true,
    serverAccepted: false,
  }
  host.talkList.push(row)
  return String(row.id)
}

/** Sends the same turn once more, under the same ids. */
export function sendAgain(session: ChatSession, turn: PendingChatTurn) {
  // A turn rebuilt from an accepted entry has no payload, so there is nothing to repeat.
  if (!turn.payload) return
  // The copy keeps its bubble ids, so the rows already on the timeline serve again and none are
  // added.
  session.turn = { ...turn, stage: { name: 'local' }, wasSentAgain: true }
  storeAndSend(session, turn.payload)
}

/** The one button of the composer. */
export function onActionBtnClick(session: ChatSession) {
  const { host, view } = session
  // Spaces count as content here, though send itself drops a blank message.
  const hasContent = host.getInputContent() !== ''
  switch (resolveChatActionButtonState(view, hasContent)) {
    case 'stop':
      return sendStop(session)
    case 'send':
      return send(session)
    case 'continue': {
      // This goes out as retry_generation, with the operation to resume from. Without a target the
      // tap does nothing.
      const operation = findResumableAgentOperation(view.knownOperations)
      const target = resolveAgentResumeTarget(operation, host.talkList)
      if (!target) return
      const { operationId: resumeFromOperationId, chatId, message } = target
      return send(session, { kind: 'retry_generation', chatId, message, resumeFromOperationId })
    }
  }
}

function reportSending(session: ChatSession, { kind }: TurnRequest, message: string) {
  const { host, surroundings } = session
  // Stands in for an empty message, as a continue request has. A text of 250 characters is
  // reported by its first 100.
  const unspoken = kind === 'continue' ? 'continued_conversation' : 'rewritten_message'
  surroundings.report(
    'chat_send_message',
    {
      message: message.slice(0, 100) || unspoken,
      model_name: host.model || defaultModel,
      role_id: host.roleId,
      conversation_id: host.conversationId,
      is_first_message: false,
      event_category: 'chat',
      event_label: 'chat_send_message',
    },
    host.email,
  )
}
