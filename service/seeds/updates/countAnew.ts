import type { Kind } from '../../store/kind'
import type { Store } from '../../store/store'

/** For a kind whose records count for more, or for something else, than when they were stored. */
export const countAnew =
  <T>(kind: Kind<T>) =>
  (store: Store) => {
    for (const record of store.list(kind)) store.put(kind, record)
  }
