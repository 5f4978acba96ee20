import { requireNativePlugin } from './plugins'

/** A payment that the App Store has taken. */
export interface AppleTransaction {
  productid: string
  transactionIdentifier: string
  /** What the service asks the store with. */
  transactionReceipt: string
}

export interface AppleStore {
  /** A product can be paid for once the store has described it. */
  requestProducts(productIds: string[]): Promise<unknown>
  /** Opens the payment sheet. Rejects with `errCode` and `errMsg`. */
  requestPayment(productId: string): Promise<AppleTransaction>
  /** Until it is told, the store keeps the transaction. */
  finishTransaction(transactionIdentifier: string): Promise<unknown>
  unfinishedTransactions(): Promise<AppleTransaction[]>
}

/** A purchase as Google Play tells it. Older shells have other names for the same. */
export interface GooglePurchase {
  purchaseToken?: string
  token?: string
  productId?: string
  /** 1 is paid, 2 is still to be paid. */
  purchaseState?: number
  signature?: string
  /** What the store has signed. */
  original?: string
  originalJson?: string
}

interface GoogleAnswer<Data = unknown> {
  /** 200 is success. */
  code?: number | string
  errorCode?: number
  errMsg?: string
  msg?: string
  data?: Data
  purchasesList?: GooglePurchase[]
}
type Told<Data = unknown> = (answer: GoogleAnswer<Data>) => void

export interface GoogleStore {
  doInit(options: Record<string, boolean>, told: Told): void
  doQuerySku(products: { inapp: string[] }, told: Told): void
  doPay(
    payment: { productId: string; obfuscatedAccountId?: string },
    told: Told<GooglePurchase[] | string>,
  ): void
  /** Lets the product be bought again. */
  doConsume(purchase: { purchaseToken: string }, told: Told): void
  doQueryPurchases(kind: 'inapp', told: Told): void
}

/** The stores of the phone; none in a browser. */
export const appleStore = () => requireNativePlugin<AppleStore>('VX-AppleIAP')
export const googleStore = () => requireNativePlugin<GoogleStore>('VX-GoogleBilling')
