import { setImmediate as others } from 'node:timers/promises'
import { rememberCredentials } from '../account/signIn'
import { accounts, forgetInviter } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { orphanMods } from '../mods'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

/** An account that is gone already, while the last of its things still go. */
const leavings = defineKind<{ accountId: string }>({
  name: 'leaving',
  id: ({ accountId }) => accountId,
  owner: 'nobody',
})

const atOnce = 200

/**
 * All that belongs to the account goes with it, but for the mods that others have, the mark that it
 * had its gifts, and the names of payments that were granted.
 */
const deleteAccount = endpoint(
  'POST',
  '/ai/character/deleteAccount',
  { account: 'evenBanned' },
  async ({ account, store }) => {
    const { accountId } = account
    store.transaction(() => {
      rememberCredentials(store, account)
      orphanMods(store, accountId)
      store.put(leavings, { accountId })
      store.delete(accounts, accountId)
    })
    await removeThings(store, accountId)
  },
)

/**
 * In small steps, since years of chats take a while and others want to go on with theirs. The account
 * is gone whatever happens: what can't be removed now goes when the service starts again.
 */
async function removeThings(store: Store, accountId: string) {
  try {
    while (forgetInviter(store, accountId, atOnce)) await others()
    while (store.forgetSome(accounts, accountId, atOnce)) await others()
    store.delete(leavings, accountId)
  } catch (error) {
    console.error('What an account left could not be removed:', error)
  }
}

/** Goes on with what the service was at when it ended. */
export function resumeLeaving(store: Store) {
  for (const { accountId } of store.list(leavings)) void removeThings(store, accountId)
}

export const leavingEndpoints = [deleteAccount]
