import { t } from '@/i18n'
import type { SessionState } from '../state/SessionState'
import type { ChatMessage } from '../timeline/message'
import { isSaid, isSameMessage, matchesId } from '../timeline/rows'
import { catchUp } from './catchUp'

/**
 * Asks whether this message and all that follow may be removed. If more arrives from another device
 * during the question, nobody has read it, and nothing is removed.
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
  // The caller checks this next, and says that it has to wait.
  if (session.isTimelineMutationBlocked) return true
  if (!hasNews(host.talkList, first, shown, turn?.chatId)) return true
  host.toast(t('chat.wentOnElsewhere'))
  return false
}

/**
 * Whether anything from `first` on was not `shown` before the question. The message that was being
 * answered is no news, nor is its reply. If `first` went during the question, that is news. If it
 * was gone before, the search begins at the first row that was shown: those above were loaded
 * since.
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
