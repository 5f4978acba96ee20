import { forgetUnreadRole } from '../chat/forgetUnread'
import { deletedRoles } from '../roles/deletedRole'
import { inSteps } from '../store/inSteps'
import type { Store } from '../store/store'
import { deletedStories, forgetUnreadStory } from '../stories/deletedStory'

/** What remains of deleted roles and stories goes with the last account that reads it. */
export async function forgetUnread(store: Store) {
  const ofRoles = store.counts(deletedRoles).keys()
  const ofStories = store.counts(deletedStories).keys()
  const forget = [
    ...[...ofRoles].map((id) => () => forgetUnreadRole(store, id)),
    ...[...ofStories].map((id) => () => forgetUnreadStory(store, id)),
  ]
  await inSteps(store, () => {
    const forgetOne = forget.pop()
    forgetOne?.()
    return !!forgetOne
  })
}
