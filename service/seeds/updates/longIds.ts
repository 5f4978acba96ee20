import { turns } from '../../chat/turns/turn'
import { lettersIn, longestId } from '../../frame/lettersIn'
import { dislikes } from '../../roles/publicRoles'
import { roles } from '../../roles/role'
import type { Store } from '../../store/store'
import { keptImages } from '../../studio/dreams/keptImages'

/** An id could once have any length and name nothing. Lists with thousands of those ended the service. */
export function forgetLongIds(store: Store) {
  for (const image of store.each(keptImages))
    if (image.roleId.length > longestId) store.put(keptImages, { ...image, roleId: '' })
  for (const dislike of store.each(dislikes))
    if (!store.has(roles, dislike.characterRoleId)) store.delete(dislikes, dislikes.id(dislike))
  for (const turn of store.each(turns))
    if (lettersIn(turn) === Infinity) {
      const operation = { ...turn.operation, clientOperationId: '' }
      store.put(turns, { ...turn, operation, clientTurnId: '' })
    }
}
