/*
 * Carries a signed-in account over to the web build. createJumpToken files the account id under a
 * random token, and validateWebJumpToken trades that token for the same answer that a sign-in
 * gives. The tokens are held in memory beside the store, not in it, so they are gone after a
 * restart.
 */
import { randomBytes } from 'node:crypto'
import { takeGuestChats } from '../chat/guestChats'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { optional, text } from '../frame/fields'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { accounts } from '../frame/account'
import { Recent } from '../frame/Recent'
import { signInAnswer } from './signIn'
import { refusedLink } from './texts'

/** Accounts by the tokens that open the web build. */
const jumps = memory(() => new Recent<string>(5 * 60_000))

/** A token that opens the web build once, already signed in. */
export function createJumpToken(store: Store, accountId: string): string {
  // 32 random bytes make 43 characters of base64url, which has no "+", "/" or "=" and so fits into
  // a link unescaped.
  const token = randomBytes(32).toString('base64url')
  jumps(store).set(token, accountId)
  return token
}

export const validateWebJumpToken = endpoint(
  'POST',
  '/ai/character/validateWebJumpToken',
  { fields: { token: text, conversationIds: optional(text) } },
  ({ fields: { token, conversationIds }, store }) => {
    const accountId = jumps(store).get(token) ?? ''
    // Spent before the account is looked up, so a token is used up even when that ends in a
    // refusal, and a second call with it finds nothing.
    jumps(store).delete(token)
    const account = store.get(accounts, accountId) ?? fail(400, refusedLink)
    takeGuestChats(store, account, conversationIds)
    return signInAnswer(store, account)
  },
)
