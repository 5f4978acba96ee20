import type { Clock } from '@/platform/clock'
import type { KeyValueStorage } from '@/platform/storage'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/createAppleIAPOrder': { orderId: string }
    'POST /ai/character/createGoogleIAPOrder': { orderId: string; obfuscatedAccountId: string }
    'POST /ai/character/verifyAppleIAPReceipt': { message: string; orderId?: string }
    'POST /ai/character/verifyGoogleIAPPurchase': { message: string; orderId?: string }
    'GET /ai/character/listPendingIapOrders': { orders: { orderId: string }[] }
  }
}

/** What is read of the service's answers; any may be absent. */
export interface ServiceAnswer {
  statusCode: number
  data: { orderId?: string; obfuscatedAccountId?: string; message?: string; error?: string }
}

/** All that a purchase needs from outside, so that tests can end the app at any step. */
export interface Surroundings {
  clock: Clock
  storage: KeyValueStorage
  /** Whoever is signed in; empty for a guest. */
  accountId: () => string
  /** Rejects only without an answer. */
  post: (path: string, data: object) => Promise<ServiceAnswer>
  /** The user has got what a payment was for. */
  granted: () => void
}

export interface Purchase {
  /** The store's name for the payment. */
  transactionId: string
  /** The money is still to come; the service delivers then. */
  isPending?: boolean
}

/** The message is for the log. */
export class PurchaseError extends Error {
  constructor(
    /** "undelivered" is paid for, and goes on by itself. */
    readonly reason: 'cancelled' | 'failed' | 'undelivered',
    message: string,
  ) {
    super(message)
  }
}

export interface StoreManager {
  /** Asks the store anew, and delivers what was paid for and hasn't been delivered yet. */
  deliverAll(): Promise<void>
  /** Rejects with a `PurchaseError`. */
  purchase(orderType: string): Promise<Purchase>
}
