import { isBegun } from '../../chat/message'
import { directiveLists } from '../../chat/notepad/directives'
import { notepads } from '../../chat/notepad/notepad'
import { conversations, type Conversation } from '../../roles/conversation'
import type { Store } from '../../store/store'

/** "Start new" once made a chat each time. Of those without a word, the newest one is enough. */
export function forgetEmptyChats(store: Store) {
  const known = new Set<string>()
  for (const conversation of store.list(conversations)) {
    const { accountId, roleId, conversationId } = conversation
    const pair = `${accountId} ${roleId}`
    if (!accountId || isUsed(store, conversation)) continue
    if (known.has(pair)) store.forget(conversations, conversationId)
    known.add(pair)
  }
}

const isUsed = (store: Store, { conversationId, conversationTitle }: Conversation) =>
  !!conversationTitle ||
  isBegun(store, conversationId) ||
  store.has(notepads, conversationId) ||
  store.has(directiveLists, conversationId)
