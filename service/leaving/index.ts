import { rememberCredentials } from '../account/signIn'
import { accounts } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { orphanMods } from '../mods'

/**
 * All that belongs to the account goes with it, but for the mods that others have, the mark that it
 * had its gifts, and the names of payments that were granted.
 */
const deleteAccount = endpoint(
  'POST',
  '/ai/character/deleteAccount',
  { account: 'evenBanned' },
  ({ account: { accountId }, store }) =>
    store.transaction(() => {
      rememberCredentials(store, accountId)
      orphanMods(store, accountId)
      store.forget(accounts, accountId)
    }),
)

export const leavingEndpoints = [deleteAccount]
