/*
 * Takes a prepared turn to the socket, for the first time or once more. Both ways meet in
 * storeAndSend, which checks the payload, stores the turn and only then sends, or gives the turn
 * back. It works on the turn in session.turn, so that must be set before the call.
 */
import { recoverPendingChatTurnBeforeAccepted } from '../ending/endings'
import { placeholderRow } from '../progress/liveReply'
import { persistPendingSend } from '../progress/turnProgress'
import { keepMessage } from '../progress/undecided'
import { addUserRow } from '../progress/userRow'
import type { PendingChatTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import { removeOperationCandidate } from '../timeline/candidate'
import { prepareChatPayload, type ChatTurnPayload } from '../turn/payload'
import { sendWebSocketMessage } from './transport'

/** Nothing goes on the wire before it is written down. */
export function storeAndSend(session: SessionState, payload: ChatTurnPayload) {
  const { ok, missingFields } = prepareChatPayload(payload)
  if (!ok) console.warn('The turn lacks what it needs to be sent:', missingFields)
  // The order matters: each step runs only if the one before succeeded, so a turn that couldn't be
  // stored never reaches the socket.
  const isStored = ok && keepMessage(session) && persistPendingSend(session, payload)
  if (isStored) sendWebSocketMessage(session)
  else recoverPendingChatTurnBeforeAccepted(session)
}

/** Sends the same turn once more, under the same ids. */
export function sendAgain(session: SessionState, turn: PendingChatTurn) {
  if (!turn.payload) return
  const userBubbleId = turn.userBubbleId || addMissingMessage(session, turn)
  // Back at "local", a turn whose socket drops before it is sent is given back at once. The
  // wasSentAgain mark keeps alreadyConsumed from sending it a second time.
  session.turn = { ...turn, userBubbleId, stage: { name: 'local' }, wasSentAgain: true }
  storeAndSend(session, turn.payload)
}

/** After a restart the message stands nowhere yet. */
function addMissingMessage(
  session: SessionState,
  { operationKind, draft, aiBubbleId }: PendingChatTurn,
) {
  if (operationKind !== 'send') return ''
  const { host } = session
  // The reply's row is taken out and added again below, so that the message comes to stand above
  // it.
  host.talkList = removeOperationCandidate(host.talkList, aiBubbleId)
  const userBubbleId = addUserRow(session, draft)
  host.talkList.push(placeholderRow(session, aiBubbleId))
  return userBubbleId
}
