import { rememberCredentials } from '../account/credentials'
import { forgetUnreadRole } from '../chat/forgetUnread'
import { accounts, forgetInviter, keepInvite } from '../frame/account'
import { endpoint } from '../frame/endpoint'
import { deletedRoles } from '../roles/deletedRole'
import { roles } from '../roles/role'
import { orphanMods, settleOrphan } from '../mods'
import { inSteps } from '../store/inSteps'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { deletedStories, forgetUnreadStory } from '../stories/deletedStory'
import { premises } from '../stories/premise'
import { keepBooks } from '../worldbooks/orphanBook'
import { deleteRole } from './deleteRole'
import { deleteStory } from './deleteStory'

/** An account that is gone already, while the last of its things still go. */
interface Leaving {
  accountId: string
  /** Its mods, whether or not others keep them. Older builds had them settled by now. */
  modIds?: string[]
}

const leavings = defineKind<Leaving>({
  name: 'leaving',
  id: ({ accountId }) => accountId,
  owner: 'nobody',
})

/**
 * All that belongs to the account goes with it, but for the mods that others have, what their chats
 * show of its characters and stories, the mark that it had its gifts, and the names of payments that
 * were granted.
 */
const deleteAccount = endpoint(
  'POST',
  '/ai/character/deleteAccount',
  { account: 'evenBanned' },
  async ({ account, store }) => {
    const { accountId } = account
    const leaving = store.transaction(() => {
      rememberCredentials(store, account)
      store.delete(accounts, accountId)
      keepInvite(store, account)
      return store.put(leavings, { accountId, modIds: orphanMods(store, accountId) })
    })
    await asFarAsPossible(removeThings(store, leaving))
  },
)

/** In small steps, since years of chats take a while and others want to go on with theirs. */
async function removeThings(store: Store, { accountId, modIds = [] }: Leaving) {
  for (const modId of modIds) await settleOrphan(store, modId, accountId)
  const first = { owner: accountId, limit: 1 }
  for (let role; (role = store.list(roles, first)[0]);) await deleteRole(store, role)
  for (let story; (story = store.list(premises, first)[0]);) await deleteStory(store, story)
  await keepBooks(store, accountId)
  await inSteps(store, () => forgetInviter(store, accountId))
  await inSteps(store, () => store.forgetOne(accounts, accountId))
  await forgetUnread(store)
  store.delete(leavings, accountId)
}

/** What remains of deleted roles and stories goes with the last account that reads it. */
async function forgetUnread(store: Store) {
  for (const id of store.counts(deletedRoles).keys()) await forgetUnreadRole(store, id)
  for (const id of store.counts(deletedStories).keys()) await forgetUnreadStory(store, id)
}

/** What was deleted is gone whatever happens: the rest of it goes when the service starts again. */
const asFarAsPossible = (removal: Promise<void>) =>
  removal.catch((error) => console.error('What was deleted could not be removed:', error))

/** Goes on with what the service was at when it ended. */
export function resumeLeaving(store: Store) {
  for (const leaving of store.list(leavings)) void asFarAsPossible(removeThings(store, leaving))
  void asFarAsPossible(forgetUnread(store))
}

export const leavingEndpoints = [deleteAccount]
