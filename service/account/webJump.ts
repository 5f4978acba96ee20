import { randomBytes } from 'node:crypto'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { memory } from '../store/memory'
import type { Store } from '../store/store'
import { accounts } from '../frame/account'
import { signInAnswer } from './signIn'
import { refusedLink } from './texts'

const lifetime = 5 * 60_000

const jumps = memory(() => new Map<string, { accountId: string; expiresAt: number }>())

/** A token that opens the web build once, already signed in. */
export function createJumpToken(store: Store, accountId: string): string {
  const token = randomBytes(32).toString('base64url')
  jumps(store).set(token, { accountId, expiresAt: Date.now() + lifetime })
  return token
}

export const validateWebJumpToken = endpoint(
  'POST',
  '/ai/character/validateWebJumpToken',
  { fields: { token: text } },
  ({ fields: { token }, store }) => {
    const jump = jumps(store).get(token)
    jumps(store).delete(token)
    if (!jump || jump.expiresAt < Date.now()) fail(400, refusedLink)
    return signInAnswer(store, store.get(accounts, jump.accountId) ?? fail(400, refusedLink))
  },
)
