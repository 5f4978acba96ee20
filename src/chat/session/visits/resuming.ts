/*
 * Restores what a conversation had in flight, both when its page opens and when it comes back to
 * the front. An unfinished rollback goes first and holds back the rest. Otherwise the stored entry
 * is judged by decideStreamResume, rebuilt as session.turn, and then followed through its stream
 * or its record, or given up. On return to the front, a turn that is still in memory is kept and
 * only its record and stream are asked for again.
 */
import {
  clearStreamState,
  leaveToHistory,
  recoverPendingChatTurnBeforeAccepted,
} from '../ending/endings'
import { askRecord } from '../ending/reconciling'
import { releaseExpiredChatOperationOwnership } from '../ending/settling'
import { repeatStop } from '../ending/stopping'
import { catchUp } from '../history/catchUp'
import { lookForNews } from '../history/news'
import { awaitReply } from '../progress/liveReply'
import { hasOpenMessages, keepMessage, leaveMessageOpen } from '../progress/undecided'
import type { PendingChatTurn, TurnStage } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import { resumeStream, takeUpStream } from '../stream/transport'
import { nextBubbleId } from '../timeline/bubbleId'
import { operationKindFromPayload, operationKindFromServer } from '../turn/kind'
import type { ChatTurnPayload } from '../turn/payload'
import { decideStreamResume } from '../turn/resumeDecision'
import { clientOperationIdOf, heldOperationOf, type PendingStreamEntry } from '../turn/streamEntry'
import { resumePendingBackwardOperation } from './rollingBack'

/** Takes up what was in flight when the page went away: a rollback, a stop, then the turn. */
export function tryResumeOnMount(session: SessionState) {
  const { host, entries, view } = session
  const { conversationId } = host
  // A turn or stream that is already live must not be replaced by one rebuilt from storage.
  if (!conversationId || session.turn || view.isStreamActive) return
  // A rollback that succeeds tears down the turn in flight, so no turn is taken up beside it.
  if (resumePendingBackwardOperation(session)) return
  repeatStop(session)
  const entry = entries.readLsEntry(conversationId)
  if (entry) resumeTurn(session, entry)
  else leaveMessageOpen(session)
  // Also reached when the entry had expired and was cleared, since that leaves no turn.
  if (!session.turn && hasOpenMessages(session)) void catchUp(session)
}

function resumeTurn(session: SessionState, entry: Partial<PendingStreamEntry>) {
  const { surroundings } = session
  const decision = decideStreamResume(entry, surroundings.clock.now())
  // An empty draft counts as none: there is no text to save, so the entry can go.
  if (!decision || (decision.kind === 'expired' && !decision.draft))
    return clearStreamState(session)

  const turn = turnOf(session, entry)
  // Has to be set before the calls below, which get only the session and find the turn there.
  session.turn = turn
  if (decision.kind === 'recoverDraft') return void recoverPendingChatTurnBeforeAccepted(session)
  // From here on the server may have the message, unlike in the draft case above, so it is kept
  // before the turn is given up or followed.
  keepMessage(session)
  if (decision.kind === 'expired') return void leaveToHistory(session)
  if (decision.kind === 'byClientOperationId' && decision.expired)
    return releaseExpiredChatOperationOwnership(session, 'mount')

  awaitReply(session, turn.aiBubbleId)
  if (decision.kind === 'byStreamId') session.stream.id = decision.streamId
  if (decision.kind === 'byStreamId' || decision.kind === 'byConv') return resumeStream(session)
  const lookForStream = () => resumeStream(session)
  // When askRecord returns false the stream is looked for at once; otherwise that is left to the
  // callback.
  if (!askRecord(session, 'mount', lookForStream)) lookForStream()
}

/** The turn as its stored entry tells it. Its message, if it had one, stands in the history. */
function turnOf(session: SessionState, entry: Partial<PendingStreamEntry>): PendingChatTurn {
  const payload: ChatTurnPayload | null = (!entry.accepted && entry.pendingPayload) || null
  const clientOperationId = clientOperationIdOf(entry)
  // Accepted entries have no pendingSince, so their start falls back to the last update. The
  // rewrite snapshot and the previous user message are not stored, so they start out empty.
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
 * A known status outranks the accepted flag. A turn still waiting takes over the count of empty
 * look-ups from its refusal, so a count of 2 goes on from 2 after a restart.
 */
function stageOf(entry: Partial<PendingStreamEntry>): TurnStage {
  const operation = heldOperationOf(entry)
  if (operation) return { name: 'tracked', operation }
  if (entry.accepted) return { name: 'running' }
  const refusal = entry.preAdmissionFailure ?? null
  return { name: 'waiting', refusal, emptyLookups: refusal?.emptyConfirmations ?? 0 }
}

/**
 * Called whenever the page comes to the front, or the network may be back. True when there is
 * something to go on with.
 */
export function resumePendingOperationOnForeground(session: SessionState): boolean {
  const { turn, socket, host } = session
  if (!host.conversationId) return false
  if (resumePendingBackwardOperation(session)) return true
  socket?.startHeartbeat()
  if (!turn) {
    takeUpStream(session)
    tryResumeOnMount(session)
    if (session.isBehind) void catchUp(session)
    else void lookForNews(session)
    // Catching up or looking for news does not count as something to go on with; only a restored
    // turn does.
    return !!session.turn
  }
  // A turn that has just gone out is not on record yet.
  const isOnItsWay = turn.stage.name === 'local' || (turn.stage.name === 'waiting' && !!socket)
  // A waiting turn that has lost its socket is asked about, as its answer may have been lost too.
  // The callback does nothing because the stream is taken up right below in any case.
  if (!isOnItsWay) askRecord(session, 'foreground', () => {})
  takeUpStream(session)
  return true
}
