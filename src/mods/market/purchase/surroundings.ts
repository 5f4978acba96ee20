import { loginCheck } from '@/account'
import { realClock, type Clock } from '@/platform/clock'
import { storage, storedText, type KeyValueStorage } from '@/platform/storage'
import { getMarketplaceDetail } from '../../client/market'
import {
  claimFreeMarketplaceMod,
  getMarketplacePurchaseStatus,
  getMarketplaceQuote,
  purchaseMarketplaceMod,
} from '../../client/purchases'
import { modToast } from '../../modToast'

const client = {
  detail: getMarketplaceDetail,
  quote: getMarketplaceQuote,
  claim: claimFreeMarketplaceMod,
  purchase: purchaseMarketplaceMod,
  status: getMarketplacePurchaseStatus,
}
export type PurchaseClient = typeof client

/** All that a purchase needs of the world around it. */
export interface Surroundings {
  client: PurchaseClient
  clock: Clock
  storage: KeyValueStorage
  accountId(): string
  /** False for a guest, who is then asked to sign in. */
  loginCheck(): boolean
  toast(text: string): void
  /** The mod is the user's, for the first time or for longer. */
  acquired(modId: string): void
  /** Shows a mod that was bought when nobody looked. */
  openMod(modId: string): void
}

export const appSurroundings: Omit<Surroundings, 'acquired' | 'openMod'> = {
  client,
  clock: realClock,
  storage,
  accountId: () => storedText('accountId'),
  loginCheck: () => loginCheck('page'),
  toast: modToast,
}
