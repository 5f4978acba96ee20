import { storage, storedText } from '@/platform/storage'

/** Who is signed in goes on with their chats, everybody else discovers. */
export function firstTab(): string {
  return hasLogin() && storedText('accountId') ? '/pages/chat/main' : '/pages/square/main'
}

function hasLogin(): boolean {
  const kept = storage.get('app_data') as { hasLogin?: boolean } | undefined
  return kept?.hasLogin === true
}
