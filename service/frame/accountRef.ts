import { decrypt } from '@/api/cipher'
import { settings } from '@/platform/settings'
import type { Store } from '../store/store'
import { accounts, type Account } from './account'

/** The account that a call names, by its id or by that in enciphered form. */
export function findAccount(store: Store, ref: string): Account | undefined {
  return store.get(accounts, deciphered(ref)) ?? store.get(accounts, ref)
}

function deciphered(ref: string): string {
  try {
    return decrypt(ref, settings.cipherKey)
  } catch {
    return ''
  }
}
