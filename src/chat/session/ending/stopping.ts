import { requestUrl } from '@/api/endpoints'
import { firstText } from '../fields'
import { catchUp } from '../history/catchUp'
import { outdatePages } from '../history/historyPage'
import { finishReplyRow, hasReply, removeOrphanPlaceholder } from '../progress/liveReply'
import { hasOpenMessages, returnOpenMessages } from '../progress/undecided'
import { operationOf } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import type { StopSettlement } from '../surroundings/storedEntries'
import { clearOperationCandidateMarker, hasOperationCandidateOutput } from '../timeline/candidate'
import { settleOptimisticDurableUserStop } from '../timeline/settle'
import { clientOperationIdOf } from '../turn/streamEntry'
import { clearStreamState } from './endings'

const retryPause = 10_000

/** Stops the reply: first written down, then told to the server twice, then ended here. */
export function sendStop(session: SessionState) {
  const settlement = createStopSettlement(session)
  session.entries.writePendingStopSettlement(settlement)
  try {
    session.socket?.send({ action: 'stop' })
  } catch (error) {
    console.warn('The stop goes by the other way only:', error)
  }
  void requestConversationStopFallback(session, settlement)
  finalizeUserStoppedStream(session)
}

function createStopSettlement({ host, turn, stream, entries, surroundings }: SessionState) {
  const entry = entries.readLsEntry(host.conversationId) ?? {}
  return {
    conversationId: host.conversationId,
    streamId: firstText(stream.id, entry.streamId),
    operationId: firstText(operationOf(turn)?.operationId, entry.operationId),
    clientOperationId: firstText(turn?.clientOperationId, clientOperationIdOf(entry)),
    requestedAt: surroundings.clock.now(),
  }
}

/** Tells a stop that the server has not confirmed, at each visit and until there is an answer. */
export function repeatStop(session: SessionState) {
  const { entries, host } = session
  const settlement = entries.readPendingStopSettlement(host.conversationId)
  if (!settlement) return
  // Without the name of its stream, a stop would hit the turn that came after.
  const isOutdated = !settlement.streamId && !!entries.readLsEntry(host.conversationId)
  if (isOutdated) entries.clearPendingStopSettlement(settlement)
  else void requestConversationStopFallback(session, settlement)
}

async function requestConversationStopFallback(session: SessionState, settlement: StopSettlement) {
  const { entries, host, surroundings } = session
  const { conversationId, streamId } = settlement
  const status = await postStop(session, { conversationId, streamId })
  const isConfirmed = status >= 200 && status < 300
  if (isConfirmed) entries.clearPendingStopSettlement(settlement)
  else console.warn('The stop was not confirmed:', status || 'no answer')
  if (session.isOver || host.conversationId !== conversationId) return
  if (!status) session.cancelStop = surroundings.clock.after(retryPause, () => repeatStop(session))
  if (!isConfirmed) return returnOpenMessages(session)
  // The last words of a stopped reply are in the history only; a new turn loads it when it ends.
  session.isBehind = true
  outdatePages(session)
  if (!session.turn || hasOpenMessages(session)) await catchUp(session)
}

async function postStop({ surroundings }: SessionState, body: object): Promise<number> {
  try {
    return (await surroundings.post(requestUrl.chatStop, body)).statusCode
  } catch {
    return 0
  }
}

/** Keeps what stands of the reply. The composer is free at once, whatever the server does. */
function finalizeUserStoppedStream(session: SessionState) {
  const { host, turn } = session
  if (hasReply(session)) finishReplyRow(session, 'user_stop')
  if (turn) {
    const hasOutput = hasOperationCandidateOutput(host.talkList, turn.aiBubbleId)
    // A server without records keeps whatever was written, however short.
    const isKept = hasOutput && !turn.followsRecord
    host.talkList = isKept
      ? clearOperationCandidateMarker(host.talkList, turn.aiBubbleId)
      : settleOptimisticDurableUserStop(host.talkList, turn, hasOutput)
  }
  removeOrphanPlaceholder(session)
  session.stoppedTurn = turn
  clearStreamState(session, { isStopped: true })
}
