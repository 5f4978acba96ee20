import { requestUrl } from '@/api/endpoints'
import { fieldsOf, sameId, type Fields } from '../fields'
import type { SessionState } from '../state/SessionState'
import { matchesId, newestStoredId } from '../timeline/rows'
import { catchUp } from './catchUp'

/** No more than a page of the history holds, so that what joins on here does so there, too. */
const mostNews = 15

/**
 * The conversation may have gone on elsewhere while the user was away. Who reads further up is shown
 * only what joins on, since anything else would take the place of what they read.
 */
export async function lookForNews(session: SessionState) {
  const { host } = session
  const { conversationId, isReadingBack } = host
  if (session.isTimelineMutationBlocked) return
  const newest = await askForNewest(session, isReadingBack ? mostNews : 1)
  const isElsewhere = session.isOver || host.conversationId !== conversationId
  if (!newest.length || isElsewhere || session.isTimelineMutationBlocked) return
  if (sameId(newest[0]!.chatId, newestStoredId(host.talkList))) return
  const joinsOn = newest.some(({ chatId }) => host.talkList.some((row) => matchesId(row, chatId)))
  if (joinsOn || !isReadingBack) await catchUp(session)
}

async function askForNewest({ surroundings, host }: SessionState, pageSize: number) {
  const query = { conversationId: host.conversationId, pageNum: 1, pageSize }
  try {
    const { data } = await surroundings.get(requestUrl.historyMessageList, query)
    const { chats } = fieldsOf(data)
    return Array.isArray(chats) ? (chats as Fields[]) : []
  } catch (error) {
    console.warn('Nobody could tell whether the conversation went on:', error)
    return []
  }
}
