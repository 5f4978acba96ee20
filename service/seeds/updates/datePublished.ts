import { roles } from '../../roles/role'
import type { Store } from '../../store/store'

/** Public roles once didn't say since when they are. None of them is news again. */
export function datePublished(store: Store) {
  for (const role of store.list(roles, { where: { roleVisibility: 'public' } }))
    store.put(roles, { publishedAt: role.createTime, ...role })
}
