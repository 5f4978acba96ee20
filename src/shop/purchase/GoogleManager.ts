/*
 * Connects Google Play to the shared delivery process. A purchase opens the store, makes an order
 * with the service, and only then has `Deliveries` collect older payments and ask for the new one.
 * A completed payment is verified with that order and then consumed; one still pending is kept for
 * a later `deliverAll`. The store answers through callbacks, which are wrapped in promises here.
 * The newest data the store has told of each held purchase is shared between collecting and
 * verifying.
 */
import { requestUrl } from '@/api/endpoints'
import type { GooglePurchase, GoogleStore } from '@/platform/purchaseStores'
import { getOrderType, getProductId } from '../catalogue/products'
import { Deliveries, type Delivery } from './Deliveries'
import { once } from './once'
import { PurchaseError, type Purchase, type StoreManager, type Surroundings } from './purchase'

interface GoogleDelivery extends Delivery {
  purchaseToken: string
  purchaseData: GooglePurchase
  /** The order that came before the payment. */
  orderId?: string
  /**
   * Present only if the payment was not completed when the store answered.
   */
  pending?: true
}

const options = {
  enableAutoServiceReconnection: true,
  enableExternalOffer: false,
  enableAlternativeBillingOnly: false,
  enableUserChoiceBilling: false,
}
const paid = 1
const unpaid = 2

/**
 * The token may come under either name. It identifies the payment everywhere here, so both have to
 * lead to the same value.
 */
const tokenOf = ({ purchaseToken, token = '' }: GooglePurchase) => purchaseToken ?? token

/**
 * Throwing "failed" keeps the payer on record, so a payment that the store lists later can still
 * be assigned to them.
 */
function stateOf({ purchaseState }: GooglePurchase): { pending?: true } {
  if (purchaseState === unpaid) return { pending: true }
  if (purchaseState === paid) return {}
  throw new PurchaseError('failed', 'Unknown purchase state')
}

/** Buys through Google Play: the order comes first, and the payment carries whose it is. */
export class GoogleManager implements StoreManager {
  readonly #deliveries: Deliveries<GoogleDelivery>
  /** A payment that was still to come may have come. */
  readonly #latest = new Map<string, GooglePurchase>()

  constructor(
    readonly surroundings: Surroundings,
    readonly store: GoogleStore,
  ) {
    this.#deliveries = new Deliveries(surroundings, {
      storageKey: 'google_iap_pending_transactions',
      idOf: ({ purchaseToken }) => purchaseToken,
      held: async () => {
        await this.#open()
        const held = await this.#held()
        // Every collection refreshes this, also for payments that are already waiting and so
        // aren't added again.
        for (const purchase of held) this.#latest.set(tokenOf(purchase), purchase)
        return held.map((purchase) => this.#deliveryOf(purchase, purchase.productId ?? ''))
      },
      order: (orderType) => this.#order(orderType),
      verify: ({ purchaseToken, productId, purchaseData }, orderId) => {
        // An entry saved while pending has the data of that moment. What the store told last goes
        // first, and the saved data serves when it has told nothing since.
        const { signature, original, originalJson } =
          this.#latest.get(purchaseToken) ?? purchaseData
        return surroundings.post(requestUrl.verifyGoogleIAPPurchase, {
          orderId,
          purchaseToken,
          productId,
          signature,
          originalJson: original ?? originalJson,
        })
      },
      // Runs only after the service has granted the purchase. Consuming it lets the same product
      // be bought again.
      finish: ({ purchaseToken }) => this.#consume(purchaseToken),
    })
  }

  #open = once(async () => {
    const { code } = await new Promise<{ code?: unknown }>((told) =>
      this.store.doInit(options, told),
    )
    // Any other code rejects, which ends a purchase before anything is ordered.
    if (code !== 200) throw new Error('The store is not available')
  })

  deliverAll = () => this.#deliveries.deliverAll()

  async purchase(orderType: string): Promise<Purchase> {
    const productId = getProductId(orderType)
    if (!productId) throw new PurchaseError('failed', `Unknown order type: ${orderType}`)
    const { accountId, orderId, obfuscatedAccountId } = await this.#prepareOrder(orderType)
    // Without an id for the account the key is left out altogether, not set to `undefined`.
    const payment = { productId, ...(obfuscatedAccountId && { obfuscatedAccountId }) }
    const entry = await this.#deliveries.pay({ accountId, productId }, async () => {
      const purchase = await this.#pay(payment)
      // `stateOf` adds `pending` or nothing. It runs inside the callback, so an unknown state
      // rejects before the entry is stored.
      return { ...this.#deliveryOf(purchase, productId), orderId, ...stateOf(purchase) }
    })
    // A pending payment has nothing to verify yet. It already waits in storage, so the purchase
    // can end here without an error.
    if (!entry.pending) await this.#deliveries.deliver(entry, orderId)
    return { transactionId: entry.purchaseToken, isPending: entry.pending }
  }

  #order = (orderType: string) =>
    this.surroundings.post(requestUrl.createGoogleIAPOrder, {
      orderType,
      productId: getProductId(orderType),
      platform: 'android',
    })

  async #prepareOrder(orderType: string) {
    try {
      await this.#open()
      // Read just before the order is requested, so that order and payment go by the same account
      // even if somebody signs out during the request.
      const accountId = this.surroundings.accountId()
      const { orderId, obfuscatedAccountId } = (await this.#order(orderType)).data ?? {}
      if (orderId) return { accountId, orderId, obfuscatedAccountId }
    } catch (error) {
      throw new PurchaseError('failed', `Nothing was ordered: ${error}`)
    }
    // Stands outside the `try`, so that its message isn't wrapped in the one above.
    throw new PurchaseError('failed', 'The order has no id')
  }

  async #pay(payment: { productId: string; obfuscatedAccountId?: string }) {
    // A product can be paid for once the store has described it.
    await new Promise((told) => this.store.doQuerySku({ inapp: [payment.productId] }, told))
    // Settles once for each payment: with the first purchase of a 200 answer, or with an error. A
    // 200 without any purchase is a failure too.
    return new Promise<GooglePurchase>((done, fail) =>
      this.store.doPay(payment, (answer) => {
        const { code, errorCode, errMsg, msg, data } = answer
        if (code === 200 && Array.isArray(data) && data[0]) return done(data[0])
        // The explanation can be in any of three places; `data` counts only when it is a string.
        const words = errMsg ?? msg ?? (typeof data === 'string' ? data : '')
        // Cancelling shows as a number, a name or mere words. An absent code becomes an empty
        // string, which is not in the list.
        const isCancelled =
          errorCode === 1 ||
          [1, -2, 'USER_CANCELED'].includes(code ?? '') ||
          /cancel|user abort|dismissed/i.test(words)
        fail(new PurchaseError(isCancelled ? 'cancelled' : 'failed', words || 'Payment failed'))
      }),
    )
  }

  /** What can't be consumed, and is held no more, was consumed before. */
  async #consume(purchaseToken: string): Promise<boolean> {
    const isConsumed = await new Promise<boolean>((told) =>
      this.store.doConsume({ purchaseToken }, ({ code }) => told(code === 200)),
    )
    if (isConsumed) return true
    return (await this.#held()).every((purchase) => tokenOf(purchase) !== purchaseToken)
  }

  #held = () =>
    new Promise<GooglePurchase[]>((told) =>
      this.store.doQueryPurchases('inapp', ({ purchasesList = [] }) => told(purchasesList)),
    )

  /**
   * The product id is passed separately because the store's data may lack it; a fresh purchase
   * knows it anyway. Without a known product the order type is left empty.
   */
  #deliveryOf = (purchaseData: GooglePurchase, productId: string): GoogleDelivery => ({
    purchaseToken: tokenOf(purchaseData),
    productId,
    orderType: getOrderType(productId) ?? '',
    purchaseData,
    timestamp: this.surroundings.clock.now(),
  })
}
