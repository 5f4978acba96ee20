import { createHmac, randomBytes } from 'node:crypto'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

/** What doesn't end with an account when its owner makes another. */
export interface Aftermath {
  /** Unix seconds, 0 without a ban. Its reason isn't kept. */
  bannedUntil: number
  /** The day of the last daily gifts, as the check-in names it. */
  giftsOn: string
}

/** All that stays of a way into a deleted account: enough to know it again, too little to name it. */
const deletedCredentials = defineKind<{ hash: string } & Partial<Aftermath>>({
  name: 'deletedCredential',
  id: ({ hash }) => hash,
  owner: 'nobody',
})

/** Without it, whoever has the hashes can't find out the addresses by trying. */
const hashKeys = defineKind<{ key: string }>({
  name: 'hashKey',
  id: () => 'credentials',
  owner: 'nobody',
})

const hashOf = (key: string, credential: string) =>
  createHmac('sha256', key).update(credential).digest('hex')

export function rememberDeleted(store: Store, credential: string, aftermath: Aftermath) {
  const { key } =
    store.get(hashKeys, 'credentials') ??
    store.put(hashKeys, { key: randomBytes(32).toString('hex') })
  store.put(deletedCredentials, { hash: hashOf(key, credential), ...aftermath })
}

/** Of the deleted accounts that these led to; nothing when there was none. */
export function aftermathOf(store: Store, credentials: string[]): Aftermath | undefined {
  const known = store.get(hashKeys, 'credentials')
  const deleted = credentials.flatMap(
    (name) => (known && store.get(deletedCredentials, hashOf(known.key, name))) ?? [],
  )
  if (!deleted.length) return undefined
  return {
    bannedUntil: Math.max(...deleted.map(({ bannedUntil = 0 }) => bannedUntil)),
    giftsOn: deleted
      .map(({ giftsOn = '' }) => giftsOn)
      .sort()
      .at(-1)!,
  }
}
