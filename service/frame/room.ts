import type { Kind } from '../store/kind'
import type { Store } from '../store/store'
import { fail } from './failure'
import { longList } from './texts'

/** More than an author writes, and few enough for lists to hold them. */
const most = 1000

/** Refuses one record more than an account may have. */
export function requireRoom<T>(store: Store, kind: Kind<T>, accountId: string) {
  const [last] = store.list(kind, { owner: accountId, offset: most - 1, limit: 1 })
  if (last) fail(400, longList(most))
}
