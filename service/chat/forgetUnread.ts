import { novelSessions } from '../novels/session'
import { hasChats } from '../roles/conversation'
import { deletedRoles, type DeletedRole } from '../roles/deletedRole'
import { inSteps } from '../store/inSteps'
import type { Store } from '../store/store'

/** Whether somebody has a chat with the role, or plays the novel that it is the cover of. */
export const isRead = (
  store: Store,
  { characterRoleId, projectId }: Pick<DeletedRole, 'characterRoleId' | 'projectId'>,
) => hasChats(store, characterRoleId) || (!!projectId && store.count(novelSessions, projectId) > 0)

/**
 * What remains of a deleted role goes with the last chat, or the last game, that shows it. So do
 * pictures that were still being kept when it went.
 */
export const forgetUnreadRole = (store: Store, roleId: string) =>
  inSteps(store, () => {
    const role = store.get(deletedRoles, roleId)
    if (role && isRead(store, role)) return false
    return store.forgetOne(deletedRoles, roleId)
  })
