import type { KeyValueStorage } from '@/platform/storage'

const storageKey = 'iap_payers'

export interface Payer {
  accountId: string
  productId: string
}

/**
 * Who opened the payment sheet, and for what. A store may tell of a payment days later, when somebody
 * else is signed in, and doesn't say whose it is.
 */
export class Payers {
  constructor(readonly storage: KeyValueStorage) {}

  /** Whoever wanted to pay for it last. */
  of = (productId: string) =>
    this.#noted.findLast((payer) => payer.productId === productId)?.accountId

  note = (payer: Payer) => this.#store([...this.#without(payer), payer])

  forget = (payer: Payer) => this.#store(this.#without(payer))

  #without = ({ accountId, productId }: Payer) =>
    this.#noted.filter((payer) => payer.accountId !== accountId || payer.productId !== productId)

  get #noted() {
    return (this.storage.get(storageKey) ?? []) as Payer[]
  }

  #store(payers: Payer[]) {
    try {
      if (payers.length) this.storage.set(storageKey, payers)
      else this.storage.remove(storageKey)
    } catch (error) {
      console.warn('Who pays could not be stored', error)
    }
  }
}
