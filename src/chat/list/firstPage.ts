import { useSession } from '@/account'
import { ahead } from '@/api/ahead'
import { loadConversations } from './client'

/** The newest conversations of an account: an answer for one is none for another. */
export const firstPage = ahead((_accountId: string) => loadConversations(1))

/** Asks for them while the code of the Chat tab is still on the way. */
export function askForChats() {
  const { hasLogin, accountId } = useSession()
  if (hasLogin) void firstPage.prepare(accountId)
}
