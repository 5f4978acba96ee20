import { t } from '@/i18n'
import type { SessionState } from '../state/SessionState'
import type { ChatMessage } from '../timeline/message'
import { isSaid, isSameMessage, matchesId } from '../timeline/rows'
import { catchUp } from './catchUp'

/**
 * Asks whether what stands from this message on may go. What comes from another device meanwhile stands
 * behind the question, where nobody has read it, and keeps it all.
 */
export async function askToRemove(
  session: SessionState,
  first: ChatMessage,
  ask: () => Promise<boolean>,
): Promise<boolean> {
  const { host } = session
  const turn = session.turn ?? session.stoppedTurn
  const { conversationId } = host
  const shown = [...host.talkList]
  if (!(await ask())) return false
  if (session.isBehind && !session.isTimelineMutationBlocked) await catchUp(session)
  if (session.isOver || host.conversationId !== conversationId) return false
  // Whoever asked goes on to say that this has to wait.
  if (session.isTimelineMutationBlocked) return true
  if (!hasNews(host.talkList, first, shown, turn?.chatId)) return true
  host.toast(t('chat.wentOnElsewhere'))
  return false
}

/**
 * The message that was being answered here is no news, nor is the reply behind it, whatever that has
 * replaced. That the first message went during the question is news. Where it was gone before, all rows
 * count but older ones that have come on top.
 */
function hasNews(rows: ChatMessage[], first: ChatMessage, shown: ChatMessage[], answered?: string) {
  const isShown = (row: ChatMessage) => shown.some((one) => isSameMessage(one, row))
  const start = rows.findIndex((row) => isSameMessage(row, first))
  if (start < 0 && !answered && isShown(first)) return true
  const said = rows
    .slice(Math.max(0, start, rows.findIndex(isShown)))
    .filter((row) => isSaid(row) && !row.isSummary)
  const isKnown = (row: ChatMessage, index: number) =>
    matchesId(row, answered) || matchesId(said[index - 1], answered) || isShown(row)
  return !said.every(isKnown)
}
