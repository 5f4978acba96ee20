import { useSession } from '@/account'
import { ahead } from '@/api/ahead'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'

/** Apart from the other calls of the Chat tab, since the start of the app brings this one along. */
export const loadConversations = (pageNum: number) =>
  load(requestUrl.unifiedChatList, { pageNum, pageSize: 10 })

/** The newest conversations of an account: an answer for one is none for another. */
export const firstPage = ahead((_accountId: string) => loadConversations(1))

/** Asks for them while the code of the Chat tab is still on the way. */
export function askForChats() {
  const { hasLogin, accountId } = useSession()
  if (hasLogin) void firstPage.prepare(accountId)
}
