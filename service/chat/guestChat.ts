import type { Account } from '../frame/account'
import { conversations } from '../roles/conversation'
import { anyRole } from '../roles/access'
import { roles } from '../roles/role'
import type { Store } from '../store/store'
import { isBegun } from './message'

/**
 * Gives an account what it has said as a guest. A chat that it already has with the role stays the one
 * that goes on.
 */
export function takeGuestChat(store: Store, { accountId, blocked }: Account, id = '') {
  const chat = store.get(conversations, id)
  if (blocked || !chat || chat.accountId || !isBegun(store, id)) return
  const { roleId } = chat
  // Nothing would say with whom it was.
  if (!store.has(roles, roleId)) return
  const known = store
    .list(conversations, { owner: accountId })
    .filter((conversation) => conversation.roleId === roleId)
  const isOthers = anyRole(store, roleId)?.accountId !== accountId
  const taken = store.put(conversations, { ...chat, accountId, ...(isOthers && { isChat: true }) })
  const isKnown = known.some((one) => isBegun(store, one.conversationId))
  const current = isKnown ? known[0]! : taken
  store.put(conversations, { ...current, lastUpdateTime: new Date().toISOString() })
}
