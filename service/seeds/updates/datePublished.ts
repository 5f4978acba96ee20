import { roles } from '../../roles/role'
import { playThroughs } from '../../stories/playThrough'
import { isPublicPremise, premises } from '../../stories/premise'
import type { Store } from '../../store/store'

/** Public roles once didn't say since when they are. None of them is news again. */
export function datePublished(store: Store) {
  for (const role of store.each(roles))
    if (role.roleVisibility === 'public' && !role.publishedAt)
      store.put(roles, { ...role, publishedAt: role.createTime })
}

/** Stories didn't say it either, and counted what their authors had played. */
export function countOthersPlays(store: Store) {
  for (const premise of store.list(premises)) {
    const { accountId, premiseId, createTime } = premise
    const own = store.list(playThroughs, { owner: accountId, where: { premiseId } }).length
    store.put(premises, {
      ...(isPublicPremise(premise) && { publishedAt: createTime }),
      ...premise,
      playCount: Math.max(0, premise.playCount - own),
    })
  }
}
