import type { AppleStore, AppleTransaction } from '@/platform/purchaseStores'
import { requestUrl } from '@/api/endpoints'
import { getAllProductIds, getOrderType, getProductId } from '../catalogue/products'
import { Deliveries, type Delivery } from './Deliveries'
import { once } from './once'
import { PurchaseError, type Purchase, type StoreManager, type Surroundings } from './purchase'

interface AppleDelivery extends Delivery {
  transactionId: string
  receipt: string
}

/** The App Store forgets for whom it was opened, should the app end before the payment is told. */
const payerKey = 'iap_payer'

/** Buys through the App Store, which takes the payment first; the order follows. */
export class AppleManager implements StoreManager {
  readonly #deliveries: Deliveries<AppleDelivery>

  constructor(
    readonly surroundings: Surroundings,
    readonly store: AppleStore,
  ) {
    const { post } = surroundings
    this.#deliveries = new Deliveries(surroundings, {
      storageKey: 'iap_pending_transactions',
      idOf: ({ transactionId }) => transactionId,
      order: (orderType) => post(requestUrl.createAppleIAPOrder, { orderType, platform: 'ios' }),
      verify: ({ receipt, transactionId, productId }, orderId) =>
        post(requestUrl.verifyAppleIAPReceipt, {
          orderId,
          receiptData: receipt,
          transactionId,
          productId,
        }),
      // Whatever it answers: what isn't finished is among the unfinished next time.
      finish: ({ transactionId }) =>
        store.finishTransaction(transactionId).then(
          () => true,
          () => true,
        ),
    })
  }

  /** Payments of which the app never heard come first. */
  start = once(async () => {
    await this.store.requestProducts(getAllProductIds())
    const payer = this.surroundings.storage.get(payerKey) as string | undefined
    for (const transaction of await this.store.unfinishedTransactions())
      this.#deliveries.add(this.#deliveryOf(transaction, payer))
    this.surroundings.storage.remove(payerKey)
    void this.deliverAll()
  })

  deliverAll = () => this.#deliveries.deliverAll()

  async purchase(orderType: string): Promise<Purchase> {
    const productId = getProductId(orderType)
    if (!productId) throw new PurchaseError('failed', `Unknown order type: ${orderType}`)
    const accountId = this.surroundings.accountId()
    const entry = this.#deliveryOf(await this.#pay(productId, accountId), accountId)
    this.#deliveries.add(entry)
    this.surroundings.storage.remove(payerKey)
    await this.#deliveries.deliver(entry)
    return { transactionId: entry.transactionId }
  }

  async #pay(productId: string, accountId: string): Promise<AppleTransaction> {
    try {
      await this.start()
      this.#notePayer(accountId)
      return await this.store.requestPayment(productId)
    } catch (error) {
      throw new PurchaseError(isCancellation(error) ? 'cancelled' : 'failed', String(error))
    }
  }

  #notePayer(accountId: string) {
    try {
      this.surroundings.storage.set(payerKey, accountId)
    } catch (error) {
      console.warn('Who pays could not be stored', error)
    }
  }

  #deliveryOf = (transaction: AppleTransaction, accountId?: string): AppleDelivery => ({
    accountId,
    transactionId: transaction.transactionIdentifier,
    receipt: transaction.transactionReceipt,
    orderType: getOrderType(transaction.productid) ?? '',
    productId: transaction.productid,
    timestamp: this.surroundings.clock.now(),
  })
}

/** Told by a number, or only in words. */
function isCancellation(error: unknown): boolean {
  const { errCode, errMsg = '' } = error as { errCode?: number; errMsg?: string }
  return errCode === 2 || /cancel|code[=\s]*2/i.test(errMsg)
}
