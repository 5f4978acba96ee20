import { accounts, forgetInviter } from '../../frame/account'
import type { Store } from '../../store/store'

/** Whoever was invited by an account that left names it no more. */
export function forgetInvitersWhoLeft(store: Store) {
  const months = [...store.counts(accounts).keys()]
  for (const id of new Set(months.map((name) => name.split(' ')[1]!)))
    if (!store.get(accounts, id)) while (forgetInviter(store, id)) continue
}
