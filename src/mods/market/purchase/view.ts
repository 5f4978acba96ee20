import type { MarketOffer, Plan } from '../../client/marketCard'
import type { MarketQuote } from '../../client/purchaseRecords'
import type { Attempt } from './attempt'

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
  /** It was confirmed before, and nobody knows yet what came of it. A tap finds out. */
  attempt?: Attempt
  /** The price is on its way, for the first time or again after a failure. */
  quoting?: 'anew' | 'again'
  /** What went well, or goes on. */
  note: string
  /** What went wrong. */
  message: string
}

export interface PurchaseView {
  sheet: PurchaseSheetState | null
  /** A purchase is under way. After a while nobody has to watch it any longer. */
  payment?: 'new' | 'slow'
  /** A free mod is on its way. */
  isClaiming: boolean
  /** Seconds until the service takes the next try. */
  wait: number
}

export const createPurchaseView = (): PurchaseView => ({
  sheet: null,
  payment: undefined,
  isClaiming: false,
  wait: 0,
})
