import { useSession } from '@/account'

/** Who is signed in goes on with their chats, everybody else discovers. */
export function firstTab() {
  const { hasLogin, accountId } = useSession()
  return hasLogin && accountId ? '/pages/chat/main' : '/pages/square/main'
}
