import type { ChatTurnPayload } from './payload'

/**
 * A message that the server may have or not. It is stored from before it is sent until the server
 * has it for certain, so that no restart, no stop and no later message loses it:
 *
 *     turn ── the turn is over ──> nowhere ── not in the history ──> composer
 */
export interface UndecidedMessage {
  payload: ChatTurnPayload
  /** The newest message that the server had before this one. */
  previousUserId: string
  /** Where the text of the message stands. Only one turn is in flight at a time. */
  place: 'turn' | 'nowhere' | 'composer'
  /** The server has seen the message's ids before, so they are of no more use. */
  isConsumed: boolean
}
