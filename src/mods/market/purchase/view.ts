import type { MarketOffer, Plan } from '../../client/marketCard'
import type { MarketQuote } from '../../client/purchaseRecords'

/** What a purchase is about, in words that are still known after a restart. */
export interface Subject {
  modId: string
  name: string
  authorName: string
}

/** The price that the user is asked to confirm. Every change is a new record. */
export interface PurchaseSheetState {
  subject: Subject
  /** Empty where nothing is left to choose. */
  offers: MarketOffer[]
  plan?: Plan
  quote?: MarketQuote
  /** The price is on its way. */
  isQuoting: boolean
  message: string
}

export interface PurchaseView {
  sheet: PurchaseSheetState | null
  /** Something runs that must not be started twice. */
  isBusy: boolean
  /** Seconds until the service takes the next try. */
  wait: number
}

export const createPurchaseView = (): PurchaseView => ({ sheet: null, isBusy: false, wait: 0 })
