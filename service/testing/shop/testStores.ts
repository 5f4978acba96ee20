import type { AppleStore, AppleTransaction, GooglePurchase } from '@/platform/purchaseStores'

/** A payment sheet that everybody confirms. What isn't finished stays, as in a real store. */
export class TestAppStore implements AppleStore {
  held: AppleTransaction[] = []
  /** Somebody else has to allow a payment, which isn't told then. */
  isSlow = false
  #asked: AppleTransaction[] = []
  #paid = 0

  requestProducts = async () => {}

  async requestPayment(productid: string) {
    const transactionIdentifier = `T${++this.#paid}`
    const transaction = { productid, transactionIdentifier, transactionReceipt: 'local-ok' }
    if (this.isSlow) {
      this.#asked.push(transaction)
      throw { errCode: 0, errMsg: 'Deferred' }
    }
    this.held.push(transaction)
    return transaction
  }

  /** The money has come. */
  clear() {
    this.held.push(...this.#asked.splice(0))
  }

  async finishTransaction(id: string) {
    this.held = this.held.filter((one) => one.transactionIdentifier !== id)
  }

  unfinishedTransactions = async () => [...this.held]
}

/**
 * The same for Google Play, which sells a product again only when it was consumed. It signs nothing of
 * who paid: the app has to know it.
 */
export class TestPlayStore {
  held: GooglePurchase[] = []
  /** Payments are taken later. */
  isSlow = false
  #paid = 0

  doInit = () => ({ code: 200 })
  doQuerySku = () => ({ code: 200, list: [] })

  doPay({ productId }: { productId: string }) {
    if (this.held.some((one) => one.productId === productId))
      return { code: 7, errMsg: 'Item already owned' }
    const purchaseState = this.isSlow ? 2 : 1
    const purchaseToken = `local-ok ${++this.#paid}`
    const original = JSON.stringify({ productId, purchaseState })
    const purchase = { productId, purchaseToken, purchaseState, original, signature: 'signed' }
    this.held.push(purchase)
    return { code: 200, data: [purchase] }
  }

  /** The money has come. */
  clear() {
    this.held = this.held.map((purchase) => ({
      ...purchase,
      purchaseState: 1,
      original: purchase.original!.replace('"purchaseState":2', '"purchaseState":1'),
    }))
  }

  doConsume({ purchaseToken }: { purchaseToken: string }) {
    const known = this.held.length
    this.held = this.held.filter((one) => one.purchaseToken !== purchaseToken)
    return { code: this.held.length < known ? 200 : 8 }
  }

  doQueryPurchases = () => ({ code: 200, purchasesList: [...this.held] })
}
