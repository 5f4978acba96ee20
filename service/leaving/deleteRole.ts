import { forgetUnreadRole, isRead } from '../chat/forgetUnread'
import { isBegun } from '../chat/message'
import { conversations, conversationsWith } from '../roles/conversation'
import { deletedRoles, nameless, remainsOf, type DeletedRole } from '../roles/deletedRole'
import { isOpen, lastOpenRoles, putRole, roles, type Role } from '../roles/role'
import { inSteps } from '../store/inSteps'
import type { Store } from '../store/store'
import { keepPictures } from '../uploads/keepPictures'
import { detach } from '../worldbooks/orphanBook'

/**
 * Deletes a role with all that stands below it. People go on reading their chats with it, so that
 * what these show remains, as does the cover of a visual novel for those who play it.
 */
export async function deleteRole(store: Store, role: Role, remains = openTextOf(store, role)) {
  const { characterRoleId: id, accountId } = role
  // Its readers have nothing else from now on, also where the service ends before the rest is gone.
  store.transaction(() => {
    store.put(deletedRoles, remains)
    putRole(store, { ...role, roleVisibility: 'private' })
    store.delete(lastOpenRoles, id)
    detach(store, { targetType: 'character', targetId: id })
    countOwnChats(store, role)
  })
  if (isRead(store, role))
    await keepPictures(store, accountId, remains, { kind: deletedRoles.name, id })
  await inSteps(store, () => store.forgetOne(roles, id))
  await forgetUnreadRole(store, id)
}

/** What its readers have seen, which isn't what its author has written since it was closed. */
function openTextOf(store: Store, role: Role): DeletedRole {
  const { characterRoleId: id } = role
  const known = isOpen(role) ? role : (store.get(lastOpenRoles, id) ?? store.get(deletedRoles, id))
  return remainsOf(known ?? (isRead(store, role) ? nameless(role) : role))
}

/** It has no author any more, whose chats didn't count. */
function countOwnChats(store: Store, { accountId, characterRoleId }: Role) {
  for (const chat of conversationsWith(store, accountId, characterRoleId))
    if (isBegun(store, chat.conversationId)) store.put(conversations, { ...chat, isChat: true })
}
