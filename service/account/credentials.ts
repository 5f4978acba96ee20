/*
 * Keeps which account each way of signing in leads to, and finds the account by it. The name is
 * the key of an entry, so a name leads to one account at most.
 */
import { accounts, type Account } from '../frame/account'
import { dayOfGifts } from '../shop/checkin/lastGifts'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { rememberDeleted } from './deletedCredentials'

/** A way into an account: "email:ann@example.com", "google:1234". */
interface Credential {
  name: string
  accountId: string
}

const credentials = defineKind<Credential>({
  name: 'credential',
  id: (credential) => credential.name,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

export function accountBehind(store: Store, credential: string): Account | undefined {
  const accountId = store.get(credentials, credential)?.accountId
  return accountId === undefined ? undefined : store.get(accounts, accountId)
}

export function addCredentials(store: Store, { accountId }: Account, names: string[]) {
  // A name that leads to an existing account stays with it, even if another account asks for it.
  // One whose account is gone is written anew.
  for (const name of names)
    if (!accountBehind(store, name)) store.put(credentials, { name, accountId })
}

/** Before an account is deleted: its ways in lead to no gifts again, nor past a ban. */
export function rememberCredentials(store: Store, { accountId, ban }: Account) {
  // Read once for all names, while the account's entries still exist; without a ban the first
  // value is 0.
  const aftermath = { bannedUntil: ban?.until ?? 0, giftsOn: dayOfGifts(store, accountId) }
  for (const { name } of store.list(credentials, { owner: accountId }))
    rememberDeleted(store, name, aftermath)
}
