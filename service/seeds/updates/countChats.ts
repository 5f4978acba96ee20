import { isBegun } from '../../chat/message'
import { anyRole } from '../../roles/access'
import { conversations } from '../../roles/conversation'
import type { Store } from '../../store/store'

/** Conversations once didn't say whether they are among the chats of their role. */
export function countChats(store: Store) {
  for (const conversation of store.each(conversations)) {
    const { accountId, roleId, conversationId, isChat } = conversation
    if (isChat || !accountId || anyRole(store, roleId)?.accountId === accountId) continue
    if (isBegun(store, conversationId)) store.put(conversations, { ...conversation, isChat: true })
  }
}
