import { PurchaseError, type ServiceAnswer, type Surroundings } from './purchase'

const maxRetries = 3
const retryDelay = 2000
const week = 7 * 24 * 3600_000

/** A payment that the store has taken and the user hasn't got everything for. */
export interface Delivery {
  /** Who paid. Absent where that isn't known. */
  accountId?: string
  orderType: string
  productId: string
  /** Milliseconds since 1970. */
  timestamp: number
}

/** In what one store differs from the other. */
export interface Desk<Entry extends Delivery> {
  storageKey: string
  /** The store's name for the payment. */
  idOf: (entry: Entry) => string
  /** Makes an order with the service, and answers its id if there is one. */
  order: (orderType: string) => Promise<ServiceAnswer>
  /** Has the service ask the store, and grant. */
  verify: (entry: Entry, orderId: string) => Promise<ServiceAnswer>
  /** Tells the store that all is delivered. False: the store still holds the payment. */
  finish: (entry: Entry) => Promise<boolean>
}

/** "refused" is for good, "open" may end otherwise another day. */
type Verdict = 'granted' | 'refused' | 'open' | 'unanswered'

/** Sees every payment through until the user has what it was for, over as many starts as it takes. */
export class Deliveries<Entry extends Delivery> {
  constructor(
    readonly surroundings: Surroundings,
    readonly desk: Desk<Entry>,
  ) {}

  /** Call it as soon as the store has taken the money. */
  add(entry: Entry) {
    const isKnown = this.#entries.some((known) => this.#isSame(known, entry))
    if (!isKnown) this.#store([...this.#entries, entry])
  }

  /** Rejects when the user has to wait for it. The order is that of the payment, if it had one. */
  async deliver(entry: Entry, orderId?: string) {
    const verdict = await this.#verify(entry, orderId)
    if (verdict === 'granted') return this.#finish(entry)
    throw new PurchaseError('undelivered', `The payment was not verified: ${verdict}`)
  }

  /** What waits for the user who is signed in, one after the other. */
  deliverAll(): Promise<void> {
    return (this.#round ??= this.#deliverEach().finally(() => (this.#round = undefined)))
  }
  #round?: Promise<void>

  async #deliverEach() {
    for (const entry of this.#entries) {
      const verdict = await this.#verify(entry)
      if (verdict === 'granted') {
        this.surroundings.granted()
        await this.#finish(entry)
      }
      const isOld = this.surroundings.clock.now() - entry.timestamp > week
      if (isOld && (verdict === 'granted' || verdict === 'refused')) this.#remove(entry)
      else if (verdict !== 'granted') console.warn(`A payment still waits: ${verdict}`)
    }
  }

  async #finish(entry: Entry) {
    if (await this.desk.finish(entry)) this.#remove(entry)
  }

  async #verify(entry: Entry, orderId?: string): Promise<Verdict> {
    const payer = entry.accountId ?? this.surroundings.accountId()
    for (let retries = 0; ; retries++) {
      const verdict = await this.#ask(entry, payer, orderId)
      if (verdict !== 'unanswered' || retries === maxRetries) return verdict
      await new Promise<void>((go) => this.surroundings.clock.after(retryDelay, go))
    }
  }

  /** Only in the name of whoever paid, who may sign out at any time. */
  async #ask(entry: Entry, payer: string, known?: string): Promise<Verdict> {
    const isPayer = () => payer !== '' && this.surroundings.accountId() === payer
    try {
      if (!isPayer()) return 'open'
      const orderId = known ?? (await this.desk.order(entry.orderType)).data?.orderId
      if (!isPayer()) return 'open'
      return orderId ? verdictOf(await this.desk.verify(entry, orderId)) : 'unanswered'
    } catch (error) {
      console.warn('A payment could not be verified', error)
      return 'unanswered'
    }
  }

  #isSame = (one: Entry, other: Entry) => this.desk.idOf(one) === this.desk.idOf(other)

  #remove(entry: Entry) {
    this.#store(this.#entries.filter((known) => !this.#isSame(known, entry)))
  }

  /** Kept as text, in which other versions of the app look for it. */
  get #entries(): Entry[] {
    try {
      const list: unknown = JSON.parse(String(this.surroundings.storage.get(this.desk.storageKey)))
      return Array.isArray(list) ? list : []
    } catch {
      return []
    }
  }

  /** A full storage stops no purchase: the store still knows of it. */
  #store(entries: Entry[]) {
    try {
      this.surroundings.storage.set(this.desk.storageKey, JSON.stringify(entries))
    } catch (error) {
      console.warn('The payments that wait could not be stored', error)
    }
  }
}

function verdictOf({ statusCode, data }: ServiceAnswer): Verdict {
  const { message, error, orderId } = data ?? {}
  const isKnown = message === 'Order already completed' || error === 'Transaction already processed'
  if (isKnown || (statusCode === 200 && !error && (message || orderId))) return 'granted'
  if (statusCode === 400) return 'refused'
  return statusCode >= 500 ? 'unanswered' : 'open'
}
