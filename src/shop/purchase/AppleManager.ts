/*
 * Connects the App Store to the shared delivery process. A purchase first has `Deliveries` collect
 * what the store still holds, then takes the payment, and then has it verified and finished.
 * `Deliveries` owns the waiting payments and the retries; the callbacks given to it here do the
 * parts peculiar to this store. Payments left from earlier starts take the same way through
 * `deliverAll`.
 */
import type { AppleStore, AppleTransaction } from '@/platform/purchaseStores'
import { requestUrl } from '@/api/endpoints'
import { getAllProductIds, getOrderType, getProductId } from '../catalogue/products'
import { Deliveries, type Delivery } from './Deliveries'
import { once } from './once'
import { PurchaseError, type Purchase, type StoreManager, type Surroundings } from './purchase'

/**
 * The receipt stays with the entry, so each new try at verifying can send it again.
 */
interface AppleDelivery extends Delivery {
  transactionId: string
  receipt: string
}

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
      held: async () => {
        // The product request has to succeed before the store is asked for unfinished payments.
        await this.#open()
        return (await store.unfinishedTransactions()).map(this.#deliveryOf)
      },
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

  #open = once(() => this.store.requestProducts(getAllProductIds()))

  deliverAll = () => this.#deliveries.deliverAll()

  /**
   * Can reject with "undelivered" although the payment was taken; the delivery then goes on in the
   * background.
   */
  async purchase(orderType: string): Promise<Purchase> {
    const productId = getProductId(orderType)
    if (!productId) throw new PurchaseError('failed', `Unknown order type: ${orderType}`)
    // Read before the payment sheet opens, so the purchase belongs to whoever began it, even if
    // the account changes meanwhile.
    const payer = { accountId: this.surroundings.accountId(), productId }
    const entry = await this.#deliveries.pay(payer, () => this.#pay(productId))
    // No order id goes along, so one is asked for at each try.
    await this.#deliveries.deliver(entry)
    return { transactionId: entry.transactionId }
  }

  async #pay(productId: string): Promise<AppleDelivery> {
    try {
      return this.#deliveryOf(await this.store.requestPayment(productId))
    } catch (error) {
      // The reason matters to `Deliveries`: after "cancelled" it forgets the payer, after "failed"
      // it remembers them, as the money may still come.
      throw new PurchaseError(isCancellation(error) ? 'cancelled' : 'failed', String(error))
    }
  }

  /**
   * An arrow field, so that it keeps `this` when handed to `map`. The time is when the app heard
   * of the payment, not when it was made.
   */
  #deliveryOf = (transaction: AppleTransaction): AppleDelivery => ({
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
