import { createHmac, randomBytes } from 'node:crypto'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

/** All that stays of a way into a deleted account: enough to know it again, too little to name it. */
const deletedCredentials = defineKind<{ hash: string }>({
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

export function rememberDeleted(store: Store, credential: string) {
  const { key } =
    store.get(hashKeys, 'credentials') ??
    store.put(hashKeys, { key: randomBytes(32).toString('hex') })
  store.put(deletedCredentials, { hash: hashOf(key, credential) })
}

export function wasDeleted(store: Store, credential: string): boolean {
  const known = store.get(hashKeys, 'credentials')
  return !!known && !!store.get(deletedCredentials, hashOf(known.key, credential))
}
