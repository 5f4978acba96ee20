import { messages } from '../../chat/message'
import { isConcern, isLifeline } from '../../hearing/comfort'
import { conversations } from '../../roles/conversation'
import type { Store } from '../../store/store'

/**
 * Chats once didn’t say that somebody in despair was told of help in them, and later said so, too, where
 * somebody was only asked whether they meant it.
 */
export function markLifelines(store: Store) {
  const helped = new Map<string, boolean>()
  for (const { conversationId, chatMessage } of store.each(messages)) {
    if (isLifeline(chatMessage)) helped.set(conversationId, true)
    else if (isConcern(chatMessage) && !helped.has(conversationId))
      helped.set(conversationId, false)
  }
  for (const [conversationId, isHelped] of helped) {
    const chat = store.get(conversations, conversationId)
    if (chat && !!chat.hasLifeline !== isHelped)
      store.put(conversations, { ...chat, hasLifeline: isHelped || undefined })
  }
}
