import { novelSessions } from '../../novels/session'
import { conversations } from '../../roles/conversation'
import { deletedRoles } from '../../roles/deletedRole'
import { isOpen, lastOpenRoles, roles, type Role } from '../../roles/role'
import type { Store } from '../../store/store'
import { playThroughs } from '../../stories/playThrough'
import { lastOpenPremises, mayPlay, premises } from '../../stories/premise'

/**
 * Nobody knows any more what closed works were when they were open. Those who have read them keep
 * what they could read until today.
 */
export function keepClosedWorks(store: Store) {
  const closedAt = new Date().toISOString()
  for (const role of store.each(roles)) {
    // One with remains is being deleted.
    if (isOpen(role) || store.has(deletedRoles, role.characterRoleId)) continue
    if (isReadByOthers(store, role)) store.add(lastOpenRoles, { ...role, closedAt })
  }
  for (const premise of store.each(premises)) {
    const { premiseId } = premise
    if (!mayPlay(premise) && store.count(playThroughs, premiseId))
      store.add(lastOpenPremises, { ...premise, closedAt })
  }
}

function isReadByOthers(store: Store, { accountId: author, characterRoleId, projectId }: Role) {
  // Guests are others, too.
  const isOthers = ({ accountId }: { accountId: string }) => accountId !== author
  return (
    store.list(conversations, { where: { roleId: characterRoleId } }).some(isOthers) ||
    (!!projectId && store.count(novelSessions, projectId) > 0)
  )
}
