import { isUsed } from '../../chat/isUsed'
import { conversations } from '../../roles/conversation'
import type { Store } from '../../store/store'

/** "Start new" once made a chat each time. Of those without a word, the newest one is enough. */
export function forgetEmptyChats(store: Store) {
  const newest = new Map<string, string>()
  for (const conversation of store.each(conversations)) {
    const { accountId, roleId, conversationId } = conversation
    if (!accountId || isUsed(store, conversation)) continue
    const pair = `${accountId} ${roleId}`
    const older = newest.get(pair)
    if (older) store.forget(conversations, older)
    newest.set(pair, conversationId)
  }
}
