/*
 * Brings work that the device has on record back into a fresh session, on mount and whenever the
 * page comes to the front. A step that takes over ends the sequence, so a stored stop can keep the
 * turn from being taken up. Otherwise the stored entry becomes session.turn, and the resume
 * decision chooses whether to drop the entry, give the draft back, join a stream or ask for the
 * record first. With a turn already in the session, the foreground path only asks for its record.
 */
import { t } from '@/i18n'
import type { ChatSession } from './ChatSession'
import { leaveToHistory } from './ending/endings'
import { askRecord } from './ending/reconciling'
import { releaseExpiredChatOperationOwnership } from './ending/settling'
import { requestConversationStopFallback } from './ending/stopping'
import { catchUp } from './history'
import { placeholderRow } from './liveReply'
import { returnToComposer } from './owedText'
import { resumePendingBackwardOperation } from './rollingBack'
import { resumeStream } from './stream/transport'
import { nextBubbleId } from './timeline/bubbleId'
import { operationKindFromPayload, operationKindFromServer } from './turn/kind'
import type { ChatTurnPayload } from './turn/payload'
import type { PendingChatTurn, TurnStage } from './turn/pendingTurn'
import { decideStreamResume } from './turn/resumeDecision'
import { clientOperationIdOf, heldOperationOf, type PendingStreamEntry } from './turn/streamEntry'

/** Takes up what was in flight when the page went away: a rollback, a stop, then the turn. */
export function tryResumeOnMount(session: ChatSession) {
  const { host, entries, view } = session
  const { conversationId } = host
  // Coming to the front leads here as well, so a turn or stream that is already there must end the
  // call, or a second placeholder row would appear.
  if (!conversationId || session.turn || view.isStreamActive) return
  if (resumePendingBackwardOperation(session)) return
  const entry = entries.readLsEntry(conversationId)
  // The stop is looked at before the check for an entry, because a stop can be stored without a
  // turn.
  if (resumePendingStopSettlement(session, entry) || !entry) return
  resumeTurn(session, entry)
}

/** True when the stop was meant for the stored turn, which then isn't taken up. */
function resumePendingStopSettlement(
  session: ChatSession,
  entry: Partial<PendingStreamEntry> | null,
) {
  const settlement = session.entries.readPendingStopSettlement(session.host.conversationId)
  if (!settlement) return false
  // Without an entry or a time in it this is 0, so the stop doesn't count as older and is sent. A
  // turn begun at 5000 and a stop requested at 4000 make isOlder true: the stop was for an earlier
  // turn, and the stored one is still taken up.
  const turnBegan = entry?.pendingSince || entry?.updatedAt || 0
  const isOlder = turnBegan > settlement.requestedAt
  // Without the name of its stream, an old stop would hit the new turn.
  if (isOlder && !settlement.streamId) session.entries.clearPendingStopSettlement(settlement)
  else void requestConversationStopFallback(session, settlement)
  // Accepted entries are passed over: turnOf ignores their payload, so they have no text to owe.
  if (!isOlder && entry && !entry.accepted) session.owedTurn = turnOf(session, entry)
  return !isOlder
}

function resumeTurn(session: ChatSession, entry: Partial<PendingStreamEntry>) {
  const { host, surroundings, entries, view } = session
  const decision = decideStreamResume(entry, surroundings.clock.now())
  if (!decision || (decision.kind === 'expired' && !decision.draft))
    return entries.removeLsEntry(host.conversationId)

  const turn = turnOf(session, entry)
  if (decision.kind === 'recoverDraft') {
    entries.removeLsEntry(host.conversationId)
    returnToComposer(session, turn)
    return host.toast(t('chat.messageNotSentDraftSaved'))
  }
  // Set before the branches below, as the calls there are given the session and not the turn.
  session.turn = turn
  if (decision.kind === 'expired') return void leaveToHistory(session)
  if (decision.kind === 'byClientOperationId' && decision.expired)
    return releaseExpiredChatOperationOwnership(session, 'mount')

  view.isStreamActive = true
  session.stream.beganElsewhere = true
  host.talkList.push(placeholderRow(session, turn.aiBubbleId))
  host.scrollToBottom()
  // The id has to be in place before resumeStream, which gets nothing but the session.
  if (decision.kind === 'byStreamId') session.stream.id = decision.streamId
  if (decision.kind === 'byStreamId' || decision.kind === 'byConv') return resumeStream(session)
  const lookForStream = () => resumeStream(session)
  // The record is asked first. If askRecord returns false, the stream is looked for at once, so
  // that the turn isn't left waiting.
  if (!askRecord(session, 'mount', lookForStream)) lookForStream()
}

/** The turn as its stored entry tells it. Its message, if it had one, stands in the history. */
function turnOf(session: ChatSession, entry: Partial<PendingStreamEntry>): PendingChatTurn {
  // An accepted entry gives no payload even if one is still stored. Draft and chatId are then
  // empty, and the kind comes from serverOperationKind.
  const payload: ChatTurnPayload | null = (!entry.accepted && entry.pendingPayload) || null
  const clientOperationId = clientOperationIdOf(entry)
  return {
    operationKind: payload
      ? operationKindFromPayload({ ...payload })
      : operationKindFromServer(entry.serverOperationKind),
    userBubbleId: '',
    aiBubbleId: String(nextBubbleId()),
    draft: payload?.message ?? '',
    payload,
    clientOperationId,
    rewriteSnapshot: null,
    startedAt: entry.pendingSince || entry.updatedAt || session.surroundings.clock.now(),
    previousUserId: '',
    followsRecord: !!(clientOperationId || entry.operationId),
    wasSentAgain: false,
    isConsumed: false,
    chatId: payload?.chatId ?? '',
    stage: stageOf(entry),
  }
}

/**
 * A held operation goes before accepted, and accepted before waiting. A stored refusal with 2
 * emptyConfirmations lets the count go on from 2 after a reload.
 */
function stageOf(entry: Partial<PendingStreamEntry>): TurnStage {
  const operation = heldOperationOf(entry)
  if (operation) return { name: 'tracked', operation }
  if (entry.accepted) return { name: 'running' }
  const refusal = entry.preAdmissionFailure ?? null
  return { name: 'waiting', refusal, emptyLookups: refusal?.emptyConfirmations ?? 0 }
}

/** Whenever the page comes to the front. True when there is something to go on with. */
export function resumePendingOperationOnForeground(session: ChatSession): boolean {
  const { turn, socket, host } = session
  if (!host.conversationId) return false
  if (resumePendingBackwardOperation(session)) return true
  socket?.startHeartbeat()
  if (!turn) {
    tryResumeOnMount(session)
    if (session.isBehind) void catchUp(session)
    return !!session.turn
  }
  // A turn that has just gone out is not on record yet.
  const isOnItsWay = turn.stage.name === 'local' || (turn.stage.name === 'waiting' && !!socket)
  if (!isOnItsWay) askRecord(session, 'foreground', () => {})
  return true
}
