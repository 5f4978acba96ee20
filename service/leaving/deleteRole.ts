import { isBegun } from '../chat/message'
import { novelSessions } from '../novels/session'
import { conversations, conversationsWith, countChatsWith } from '../roles/conversation'
import { remainsOf } from '../roles/remains'
import { roles, type Role } from '../roles/role'
import { inSteps } from '../store/inSteps'
import type { Store } from '../store/store'
import { keepPictures } from '../uploads/keepPictures'

/**
 * Deletes a role with all that stands below it. People go on reading their chats with it, so that
 * what these show remains, as does the cover of a visual novel for those who play it.
 */
export async function deleteRole(store: Store, role: Role) {
  const { characterRoleId, accountId } = role
  const remains = remainsOf(role)
  // What only the author reads goes with the author.
  if (isRead(store, role)) await keepPictures(store, accountId, remains)
  const end = () => {
    countOwnChats(store, role)
    if (isRead(store, role)) store.put(roles, remains)
    else store.delete(roles, characterRoleId)
    return 0
  }
  // The end comes with the last step, or somebody would write a comment in between.
  await inSteps((most) =>
    store.transaction(() => store.forgetSome(roles, characterRoleId, most) || end()),
  )
}

/** Whether somebody has a chat with the role, or plays the novel that it is the cover of. */
export const isRead = (
  store: Store,
  { characterRoleId, projectId }: Pick<Role, 'characterRoleId' | 'projectId'>,
) =>
  countChatsWith(store, characterRoleId) > 0 ||
  (!!projectId && store.count(novelSessions, projectId) > 0)

/** It has no author any more, whose chats didn't count. */
function countOwnChats(store: Store, { accountId, characterRoleId }: Role) {
  for (const chat of conversationsWith(store, accountId, characterRoleId))
    if (isBegun(store, chat.conversationId)) store.put(conversations, { ...chat, isChat: true })
}
