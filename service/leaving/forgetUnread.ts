import { deletedRoles } from '../roles/listedRole'
import { roles } from '../roles/role'
import { inSteps } from '../store/inSteps'
import type { Store } from '../store/store'
import { playThroughs } from '../stories/playThrough'
import { listedStories, premises } from '../stories/premise'
import { isRead } from './deleteRole'

/** What remains of deleted roles and stories goes with the last chat that shows it. */
export async function forgetUnread(store: Store) {
  const ofStories = listedStories(store).filter(({ isDeleted }) => isDeleted)
  const forget = [
    ...deletedRoles(store).map((role) => () => {
      if (!isRead(store, role)) store.delete(roles, role.characterRoleId)
    }),
    ...ofStories.map(({ premiseId: id }) => () => {
      if (!store.count(playThroughs, id)) store.delete(premises, id)
    }),
  ]
  await inSteps((most) => {
    const some = forget.splice(0, most)
    for (const forgetOne of some) forgetOne()
    return some.length
  })
}
