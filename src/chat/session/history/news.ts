import { requestUrl } from '@/api/endpoints'
import { fieldsOf, sameId, type Fields } from '../fields'
import type { SessionState } from '../state/SessionState'
import { matchesId, newestStoredId } from '../timeline/rows'
import { isChatOperationVisibleOutcomeExpired } from '../turn/deadline'
import { isChatOperationTerminal, type ChatOperation } from '../turn/operation'
import { recordsIn } from '../turn/operationList'
import { catchUp } from './catchUp'

/** As many as a page of the history has: news is shown by loading one, which has to join on, too. */
const mostNews = 15

/**
 * The conversation may have gone on elsewhere while the user was away. Who reads further up is shown
 * only what joins on, since anything else would take the place of what they read.
 */
export async function lookForNews(session: SessionState) {
  const { host } = session
  const { conversationId } = host
  if (session.isTimelineMutationBlocked) return
  const answer = await askForNewest(session, host.isReadingBack ? mostNews : 1)
  const newest = Array.isArray(answer.chats) ? (answer.chats as Fields[]) : []
  const isElsewhere = session.isOver || host.conversationId !== conversationId
  if (!newest[0] || isElsewhere || session.isTimelineMutationBlocked) return
  const isNews = !isShown(session, newest[0]) || !!findReplyElsewhere(session, recordsIn(answer))
  const joinsOn = newest.some(({ chatId }) => host.talkList.some((row) => matchesId(row, chatId)))
  session.holdsNews = isNews && !joinsOn && host.isReadingBack
  if (isNews && !session.holdsNews) await catchUp(session)
}

/** Shows news that was held back while the reader had scrolled up. */
export function showHeldNews(session: SessionState) {
  if (session.holdsNews) void lookForNews(session)
}

/** Whether a message is shown as the newest one, and in the words that it has by now. */
function isShown({ host: { talkList } }: SessionState, { chatId, chatMessage }: Fields) {
  const row = talkList.find((row) => matchesId(row, chatId))
  const isNewest = sameId(chatId, newestStoredId(talkList))
  return isNewest && (row?.received ?? row?.content) === chatMessage
}

/** The reply that is written for another device, as long as it can be followed. */
export function findReplyElsewhere(
  { entries, host, surroundings, joinedOperationId }: SessionState,
  operations: ChatOperation[],
): ChatOperation | undefined {
  // The reply may be the one that was stopped here.
  if (entries.readPendingStopSettlement(host.conversationId)) return undefined
  const now = surroundings.clock.now()
  return operations.find(
    (operation) =>
      !isChatOperationTerminal(operation) &&
      !isChatOperationVisibleOutcomeExpired({ ...operation, now }) &&
      operation.operationId !== joinedOperationId,
  )
}

async function askForNewest({ surroundings, host }: SessionState, pageSize: number) {
  const query = {
    conversationId: host.conversationId,
    pageNum: 1,
    pageSize,
    ...(surroundings.canFollowRecords() && { supportsOperationOutcome: true }),
  }
  try {
    const { data } = await surroundings.get(requestUrl.historyMessageList, query)
    return fieldsOf(data)
  } catch (error) {
    console.warn('Nobody could tell whether the conversation went on:', error)
    return {}
  }
}
