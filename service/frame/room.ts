import type { Kind } from '../store/kind'
import type { Store } from '../store/store'
import { fail } from './failure'
import { longList } from './texts'

/** Refuses one more than `most` records of an account: whoever lists them holds them all at once. */
export function requireRoom<T>(store: Store, kind: Kind<T>, accountId: string, most = 1000) {
  const [last] = store.list(kind, { owner: accountId, offset: most - 1, limit: 1 })
  if (last) fail(400, longList(most))
}
