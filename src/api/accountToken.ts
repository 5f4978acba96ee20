import { storage, storedText, type KeyValueStorage } from '@/platform/storage'

export const ACCOUNT_TOKEN_MAX_AGE_MS = 30 * 24 * 60 * 60 * 1000

const tokenKey = 'accountToken'
const storedAtKey = 'accountTokenStoredAt'
const ownerKey = 'accountTokenAccountId'

/** The fields of a sign-in answer or a user record that matter here. */
export interface AccountProof {
  accountToken?: unknown
  accountId?: unknown
}

/** Keeps the token of a sign-in answer or a user record. True when there was one to keep. */
export function persistAccountTokenFromResponseData(
  data: AccountProof | undefined,
  store = storage,
  now = Date.now(),
): boolean {
  const token = typeof data?.accountToken === 'string' ? data.accountToken.trim() : ''
  const owner = String(data?.accountId ?? '').trim()
  try {
    if (!token) {
      if (owner && owner !== knownOwner(store)) clearAccountToken(store)
      return false
    }
    store.set(tokenKey, token)
    store.set(storedAtKey, now)
    if (owner) store.set(ownerKey, owner)
    else store.remove(ownerKey)
    return true
  } catch {
    return false
  }
}

const knownOwner = (store: KeyValueStorage) =>
  storedText(ownerKey, store) || storedText('accountId', store)

/**
 * The stored token, while it is young enough and belongs to the account that is signed in. One of
 * another account stays: a second tab may be in the middle of signing that account in.
 */
export function getUsableAccountToken(store = storage, now = Date.now()): string {
  try {
    const token = storedText(tokenKey, store)
    if (!token) return ''
    const accountId = storedText('accountId', store)
    const age = now - Number(store.get(storedAtKey) || now)
    if (age > ACCOUNT_TOKEN_MAX_AGE_MS) clearAccountToken(store)
    else if (accountId && accountId === storedText(ownerKey, store)) return token
  } catch {
    // A device that refuses its storage has no session.
  }
  return ''
}

/** Whether the service keeps records of this account's chat turns that the app may rely on. */
export function canUseChatOperationOutcome(store = storage, now = Date.now()): boolean {
  return getUsableAccountToken(store, now) !== ''
}

export function clearAccountToken(store = storage) {
  for (const key of [tokenKey, storedAtKey, ownerKey])
    try {
      store.remove(key)
    } catch {
      // Nothing can be read from a storage that can't be written, so nothing is left to take.
    }
}
