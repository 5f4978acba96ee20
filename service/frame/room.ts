import type { Kind } from '../store/kind'
import type { Store } from '../store/store'
import { fail } from './failure'
import { longList } from './texts'

/**
 * Refuses one record more than an account may have. A thousand are more than an author writes, and
 * few enough for lists to hold them.
 */
export function requireRoom<T>(store: Store, kind: Kind<T>, accountId: string, most = 1000) {
  const [last] = store.list(kind, { owner: accountId, offset: most - 1, limit: 1 })
  if (last) fail(400, longList(most))
}
