import { fail } from './failure'
import { adminsOnly, sessionExpired, signInRequired, suspended } from './texts'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { accounts, isRunning, type Account } from './account'
import { accountIdOfToken } from './sessions'

/** Accounts that tests have made plain: they get no account token, their id alone proves them. */
export const plainAccounts = memory(() => new Set<string>())

/**
 * Who is calling. Account ids stand in share links and on author pages, so only the account token
 * proves one; without a good token the caller is a guest.
 */
export function findCaller(store: Store, headers: Headers): Account | undefined {
  const account = store.get(accounts, headers.get('accountId') ?? '')
  if (account && plainAccounts(store).has(account.accountId)) return account
  const token = headers.get('accountToken')
  return token && accountIdOfToken(store, token) === account?.accountId ? account : undefined
}

/** The app only hides what administrators may do; everybody else is refused here. */
export function requireAdmin(store: Store, headers: Headers): Account {
  const account = requireCaller(store, headers)
  return account.isAdmin ? account : fail(403, adminsOnly)
}

/** Refuses banned accounts what others would see, or what they would pay for. */
export function requireUnbanned(store: Store, headers: Headers): Account {
  const account = requireCaller(store, headers)
  refuseBanned(account)
  return account
}

export function refuseBanned({ ban }: Account) {
  if (isRunning(ban)) fail(403, suspended, { errorCode: 'account_banned' })
}

export function requireCaller(store: Store, headers: Headers): Account {
  const account = findCaller(store, headers)
  if (account) return account
  return headers.get('accountToken')
    ? fail(401, sessionExpired, { errorCode: 'session_expired' })
    : fail(401, signInRequired, { errorCode: 'sign_in_required' })
}
