import { createHash, randomBytes } from 'node:crypto'
import { defineKind } from '../store/kind'
import { NotStored, type Store } from '../store/store'

interface Session {
  /** The token itself is known to the device alone. */
  tokenHash: string
  accountId: string
  expiresAt: number
}

const day = 24 * 3600 * 1000
const lifetime = 30 * day

const sessions = defineKind<Session>({
  name: 'session',
  id: (session) => session.tokenHash,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

/** Returns the new account token. */
export function openSession(store: Store, accountId: string): string {
  const token = randomBytes(32).toString('base64url')
  store.put(sessions, { tokenHash: hash(token), accountId, expiresAt: Date.now() + lifetime })
  return token
}

/** Lets the token's 30 days begin anew, once a day: most calls only read. */
export function keepSession(store: Store, token: string) {
  const session = store.get(sessions, hash(token))
  const expiresAt = Date.now() + lifetime
  if (!session || session.expiresAt > expiresAt - day) return
  try {
    store.put(sessions, { ...session, expiresAt })
  } catch (error) {
    // The session still holds for days, and the next call tries again.
    if (!(error instanceof NotStored)) throw error
  }
}

export function accountIdOfToken(store: Store, token: string): string | undefined {
  const session = store.get(sessions, hash(token))
  return session && session.expiresAt > Date.now() ? session.accountId : undefined
}

export const endSession = (store: Store, token: string) => store.delete(sessions, hash(token))

const hash = (token: string) => createHash('sha256').update(token).digest('hex')
