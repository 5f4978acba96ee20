import { accounts } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { orphanMods } from '../mods'

/** All that belongs to the account goes with it, but for the mods that others have. */
const deleteAccount = endpoint(
  'POST',
  '/ai/character/deleteAccount',
  { account: 'required' },
  ({ account: { accountId }, store }) =>
    store.transaction(() => {
      orphanMods(store, accountId)
      store.forget(accounts, accountId)
    }),
)

export const leavingEndpoints = [deleteAccount]
