import { trimmed, type Fields } from '../fields'
import { shouldRecoverTransientTurn } from '../state/pendingTurn'
import type { SessionState } from '../state/SessionState'
import { withdraw } from './endings'

/** Takes the turn back until the user has decided. False when the server didn't mean this turn. */
export function suspendPendingTurnForModExpiry(session: SessionState, data: Fields): boolean {
  const { turn, view } = session
  const [ackToken, clientTurnId] = [trimmed(data.ackToken), trimmed(data.clientTurnId)]
  if (!turn?.payload || !ackToken || turn.payload.clientTurnId !== clientTurnId) return false
  // Without records a new reply to an old message is never confirmed; only its stream tells.
  const isUnconfirmed = turn.operationKind !== 'send' && !session.stream.id
  if (!shouldRecoverTransientTurn(turn) && !isUnconfirmed) return false
  withdraw(session, turn)
  view.modExpiry = {
    step: 'asking',
    ackToken,
    payload: turn.payload,
    // The message of any other turn stands in the history.
    draft: turn.operationKind === 'send' ? turn.draft : '',
    expiredMods: Array.isArray(data.expiredMods) ? data.expiredMods : [],
  }
  return true
}
