import type { ChatSession } from './ChatSession'
import { sameId } from './fields'
import { removeOwnedTurnBubbles } from './timeline/candidate'
import type { ChatMessage } from './timeline/message'
import { isUserRow } from './timeline/rows'
import { selectPendingOperationFromList } from './turn/operationList'
import type { PendingChatTurn } from './turn/pendingTurn'

/** Text of a message is never lost: what was typed since then stands below it. */
export function returnToComposer({ host }: ChatSession, turn: PendingChatTurn) {
  const typed = host.getInputContent()
  if (!turn.draft) return
  if (!typed.trim()) host.setInputContent(turn.draft)
  else if (turn.operationKind === 'send') host.setInputContent(`${turn.draft}\n${typed}`)
}

/** What the user has typed beside the message stays. */
export function takeFromComposer({ host }: ChatSession, draft: string) {
  const typed = host.getInputContent()
  if (typed === draft) host.setInputContent('')
  else if (draft && typed.startsWith(`${draft}\n`))
    host.setInputContent(typed.slice(draft.length + 1))
}

/** Nobody can say what became of the message, so it goes back. */
export function returnOwedText(session: ChatSession) {
  const { owedTurn: turn, host, entries } = session
  if (!turn) return
  session.owedTurn = null
  session.unansweredTurn = turn.isConsumed ? null : turn
  host.talkList = removeOwnedTurnBubbles(host.talkList, turn)
  returnToComposer(session, turn)
  if (!session.turn) entries.removeLsEntry(host.conversationId)
}

/** Each message stands once: in the newest page of the history, or in the composer. */
export function settleOwedText(session: ChatSession, rows: ChatMessage[], answer: unknown) {
  const { owedTurn, unansweredTurn, host, entries } = session
  if (owedTurn && !holdsMessageOf(owedTurn, rows, answer)) return returnOwedText(session)
  if (owedTurn) {
    session.owedTurn = null
    if (!session.turn) entries.removeLsEntry(host.conversationId)
  }
  if (unansweredTurn?.payload?.conversationId !== host.conversationId) return
  if (!holdsMessageOf(unansweredTurn, rows, answer)) return
  session.unansweredTurn = null
  takeFromComposer(session, unansweredTurn.draft)
}

function holdsMessageOf(turn: PendingChatTurn, rows: ChatMessage[], answer: unknown): boolean {
  if (turn.operationKind !== 'send') return false
  if (selectPendingOperationFromList(answer, turn)) return true
  const known = rows.findIndex((row) => sameId(row.id, turn.previousUserId))
  const sentSince = rows.slice(known + 1).filter(isUserRow)
  // People say "ok" more than once. Where the page doesn't go back far enough, only the last counts.
  const candidates = known < 0 ? sentSince.slice(-1) : sentSince
  return candidates.some((row) => row.content.trim() === turn.draft.trim())
}
