import { pause } from '@/platform/clock'
import { Payers, type Payer } from './Payers'
import { PurchaseError, type ServiceAnswer, type Surroundings } from './purchase'
import { verdictOf, type Verdict } from './verdict'
import { WaitingPayments } from './WaitingPayments'

const maxRetries = 3
const retryDelay = 2000
/** How long somebody who has paid watches the delivery. */
const patience = 10_000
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
  /** Opens the store, and asks for all payments that it still holds. */
  held: () => Promise<Entry[]>
  /** Makes an order with the service, and answers its id if there is one. */
  order: (orderType: string) => Promise<ServiceAnswer>
  /** Has the service ask the store, and grant. */
  verify: (entry: Entry, orderId: string) => Promise<ServiceAnswer>
  /** Tells the store that all is delivered. False: the store still holds the payment. */
  finish: (entry: Entry) => Promise<boolean>
}

/** Sees every payment through until the user has what it was for, over as many starts as it takes. */
export class Deliveries<Entry extends Delivery> {
  readonly #payers: Payers
  readonly #waiting: WaitingPayments<Entry>
  readonly #underWay = new Set<string>()

  constructor(
    readonly surroundings: Surroundings,
    readonly desk: Desk<Entry>,
  ) {
    this.#payers = new Payers(surroundings.storage)
    this.#waiting = new WaitingPayments(surroundings.storage, desk.storageKey, desk.idOf)
  }

  /** Has the store ask for the money. What it held before belongs to whoever paid before. */
  async pay(payer: Payer, ask: () => Promise<Entry>): Promise<Entry> {
    await this.#collect().catch((error) => {
      throw new PurchaseError('failed', `The store is not available: ${error}`)
    })
    this.#payers.note(payer)
    try {
      const entry = { ...(await ask()), accountId: payer.accountId }
      this.#add(entry)
      return entry
    } catch (error) {
      // After any other failure the money may still come.
      if (error instanceof PurchaseError && error.reason === 'cancelled') this.#payers.forget(payer)
      throw error
    }
  }

  /**
   * Rejects when the user has to wait for it; the delivery goes on meanwhile. The order is that of
   * the payment, if it had one.
   */
  async deliver(entry: Entry, orderId?: string) {
    const { verdict, end } = this.#seeThrough(entry, orderId)
    const late = pause(this.surroundings.clock, patience)
    if ((await Promise.race([verdict, late])) !== 'granted')
      throw new PurchaseError('undelivered', 'The payment is not verified yet')
    await Promise.race([end, late])
  }

  /** What waits for the user who is signed in, one after the other. */
  async deliverAll() {
    await this.#collect().catch((error) => console.warn('The store could not be asked', error))
    for (const entry of this.#waiting.all) {
      const isDue = this.#waiting.has(entry) && !this.#underWay.has(this.desk.idOf(entry))
      if (isDue) await this.#seeThrough(entry).end
    }
  }

  /** Payments of which the app has not heard. */
  async #collect() {
    for (const entry of await this.desk.held())
      if (!this.#waiting.has(entry))
        this.#add({ ...entry, accountId: this.#payers.of(entry.productId) })
  }

  #add(entry: Entry) {
    const { accountId, productId } = entry
    const isKept = this.#waiting.add(entry)
    if (isKept && accountId) this.#payers.forget({ accountId, productId })
  }

  #seeThrough(entry: Entry, orderId?: string) {
    const id = this.desk.idOf(entry)
    this.#underWay.add(id)
    const verdict = this.#verify(entry, orderId)
    const end = verdict
      .then((known) => this.#conclude(entry, known))
      .finally(() => this.#underWay.delete(id))
    return { verdict, end }
  }

  async #conclude(entry: Entry, verdict: Verdict) {
    if (verdict === 'granted') {
      this.surroundings.granted()
      if (await this.desk.finish(entry)) return this.#waiting.remove(entry)
    } else console.warn(`A payment still waits: ${verdict}`)
    const isOld = this.surroundings.clock.now() - entry.timestamp > week
    if (isOld && (verdict === 'granted' || verdict === 'refused')) this.#giveUp(entry)
  }

  /** The store may go on telling of it, and it still is nobody else's. */
  #giveUp(entry: Entry) {
    const { accountId, productId } = entry
    this.#waiting.remove(entry)
    if (accountId) this.#payers.note({ accountId, productId })
  }

  async #verify(entry: Entry, orderId?: string): Promise<Verdict> {
    const payer = entry.accountId ?? this.surroundings.accountId()
    for (let retries = 0; ; retries++) {
      const verdict = await this.#ask(entry, payer, orderId)
      if (verdict !== 'unanswered' || retries === maxRetries) return verdict
      await pause(this.surroundings.clock, retryDelay)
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
}
