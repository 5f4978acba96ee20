import type { ChatSession } from './ChatSession'
import { returnToComposer } from './endings'
import { sameId } from './fields'
import { removeOwnedTurnBubbles } from './timeline/candidate'
import type { ChatMessage } from './timeline/message'
import { isUserRow } from './timeline/rows'
import type { PendingChatTurn } from './turn/pendingTurn'
import { selectPendingOperationFromList } from './turn/operationList'

/** Loads the newest page. Text that waits for it goes back to the composer when it can't come. */
export async function reloadHistory(session: ChatSession) {
  const owed = session.owedTurn
  try {
    await session.host.reloadHistory()
  } catch (error) {
    console.warn('The history did not load:', error)
  }
  if (owed && session.owedTurn === owed) settleOwedTurn(session, false)
}

/** A message whose fate was unknown returns to the composer, unless the history holds it. */
export function settleOwedTurn(session: ChatSession, isStored: boolean) {
  const { owedTurn: turn, host, entries } = session
  if (!turn) return
  session.owedTurn = null
  if (!isStored) {
    host.talkList = removeOwnedTurnBubbles(host.talkList, turn)
    returnToComposer(session, turn)
  }
  if (!session.turn) entries.removeLsEntry(host.conversationId)
}

/** Whether a first page of the history, with its records, holds the message of a turn. */
export function holdsMessageOf(turn: PendingChatTurn, rows: ChatMessage[], answer: unknown) {
  if (selectPendingOperationFromList(answer, turn)) return true
  const newest = rows.findLast(isUserRow)
  const isNew = !!newest && !sameId(newest.id, turn.previousUserId)
  return isNew && newest.content.trim() === turn.draft.trim()
}
