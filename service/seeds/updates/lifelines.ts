import { messages } from '../../chat/message'
import { isLifeline } from '../../hearing/comfort'
import { conversations } from '../../roles/conversation'
import type { Store } from '../../store/store'

/** Chats once didn’t say that somebody in despair was told of help in them. */
export function markLifelines(store: Store) {
  for (const { conversationId, chatMessage } of store.each(messages)) {
    const chat = isLifeline(chatMessage) && store.get(conversations, conversationId)
    if (chat && !chat.hasLifeline) store.put(conversations, { ...chat, hasLifeline: true })
  }
}
