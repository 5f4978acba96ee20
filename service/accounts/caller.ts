import { fail } from '../frame/failure'
import { sessionExpired, signInRequired } from '../frame/texts'
import type { Store } from '../store/store'
import { accounts, type Account } from './account'
import { accountIdOfToken } from './sessions'

/**
 * Who is calling. Account ids stand in share links and on author pages, so only the account token
 * proves one; without a good token the caller is a guest.
 */
export function findCaller(store: Store, headers: Headers): Account | undefined {
  const token = headers.get('accountToken')
  const accountId = token && accountIdOfToken(store, token)
  if (!accountId || accountId !== headers.get('accountId')) return undefined
  return store.get(accounts, accountId)
}

export function requireCaller(store: Store, headers: Headers): Account {
  const account = findCaller(store, headers)
  if (account) return account
  return headers.get('accountToken')
    ? fail(401, sessionExpired, { errorCode: 'session_expired' })
    : fail(401, signInRequired, { errorCode: 'sign_in_required' })
}
