import { mortalClock, pause } from '@/platform/clock'
import type { AppleStore, GoogleStore } from '@/platform/purchaseStores'
import { memoryStorage } from '@/platform/storage'
import { AppleManager } from '@/shop/purchase/AppleManager'
import { GoogleManager } from '@/shop/purchase/GoogleManager'
import type { ServiceAnswer, StoreManager } from '@/shop/purchase/purchase'
import { accounts, createAccount } from '../../frame/account'
import { TestClock } from '../TestService'
import { callDirectly } from '../callDirectly'
import { Store } from '../../store/store'
import { shopEndpoints } from '../../shop'
import { TestAppStore, TestPlayStore } from './testStores'

/** What can happen to a call of the app, to the phone's store or to the service. */
export const faults = [
  'the app ends before it',
  'the app ends after it',
  'it is answered by a gateway',
  'it is refused',
  'its answer is lost',
  'its answer never comes',
  'it arrives twice',
  'somebody else signs in',
] as const
export type Fault = (typeof faults)[number]

/** These leave no payment that could go astray. */
const harmlessBeforePaying: (Fault | undefined)[] = [
  'the app ends before it',
  'it is answered by a gateway',
  'it is refused',
  'it arrives twice',
]

/** After that long, a call counts as lost. */
const limit = 60_000

const never = () => new Promise<never>(() => {})

/** A phone with both stores, and two people who use it. What it has stored outlives the app. */
export class Phone {
  readonly storage = memoryStorage()
  readonly clock = new TestClock()
  readonly store = new Store(':memory:')
  readonly appStore = new TestAppStore()
  readonly playStore = new TestPlayStore()
  readonly payer = createAccount(this.store, {}).accountId
  readonly other = createAccount(this.store, {}).accountId
  accountId = this.payer
  /** What happens to a call, by its number: the payment is 0. */
  faultAt = (_call: number): Fault | undefined => undefined
  /** How many there were since the payment; nothing happens before it. */
  calls?: number
  /** How often the app heard that a payment was delivered. */
  granted = 0
  #app = { isOver: false, stop() {} }

  constructor(readonly platform: 'ios' | 'android') {}

  /** Starts the app anew, with somebody signed in. */
  start(accountId: string): StoreManager {
    this.#end()
    this.accountId = accountId
    const clock = mortalClock(this.clock)
    this.#app = { isOver: false, stop: clock.stop }
    const surroundings = {
      clock,
      storage: this.storage,
      accountId: () => this.accountId,
      post: this.#post,
      granted: () => void this.granted++,
    }
    const manager =
      this.platform === 'ios'
        ? new AppleManager(surroundings, this.#apple())
        : new GoogleManager(surroundings, this.#google())
    void manager.deliverAll()
    return manager
  }

  /** The money for what was bought slowly has come. */
  clear() {
    this.appStore.clear()
    this.playStore.clear()
  }

  /** Half a minute. */
  async settle() {
    for (let passed = 0; passed < 60; passed++) {
      this.clock.advance(500)
      await new Promise(setImmediate)
    }
  }

  scoreOf = (accountId: string) => this.store.get(accounts, accountId)!.score

  #end() {
    this.#app.isOver = true
    this.#app.stop()
  }

  #post = (path: string, data: object): Promise<ServiceAnswer> => {
    const account = this.store.get(accounts, this.accountId)!
    const sent = JSON.parse(JSON.stringify(data))
    return this.#call(
      () => {
        const answer = callDirectly(
          shopEndpoints,
          { store: this.store, account },
          'POST',
          path,
          sent,
        )
        return { statusCode: answer.status, data: answer.data }
      },
      { refusal: (statusCode) => ({ statusCode, data: { message: 'Bad gateway' } }) },
    )
  }

  #apple = (): AppleStore => ({
    requestProducts: () => this.#call(() => this.appStore.requestProducts()),
    requestPayment: (id) => this.#call(() => this.appStore.requestPayment(id), { isPayment: true }),
    finishTransaction: (id) => this.#call(() => this.appStore.finishTransaction(id)),
    unfinishedTransactions: () => this.#call(() => this.appStore.unfinishedTransactions()),
  })

  #google(): GoogleStore {
    const { playStore } = this
    const lost = { code: 500, errMsg: 'No answer' }
    const tell = <Answer>(told: (answer: Answer) => void, answer: Promise<Answer>) =>
      void answer.then(told, () => told(lost as Answer))
    return {
      doInit: (_, told) => tell(told, this.#call(playStore.doInit)),
      doQuerySku: (_, told) => tell(told, this.#call(playStore.doQuerySku)),
      doPay: (payment, told) =>
        tell(
          told,
          this.#call(() => playStore.doPay(payment), { isPayment: true }),
        ),
      doConsume: (purchase, told) =>
        tell(
          told,
          this.#call(() => playStore.doConsume(purchase)),
        ),
      doQueryPurchases: (_, told) => tell(told, this.#call(playStore.doQueryPurchases)),
    }
  }

  /** An app that has ended never hears of an answer, and so does nothing more. */
  async #call<Answer>(
    act: () => Answer | Promise<Answer>,
    { isPayment = false, refusal = (_statusCode: number): Answer => fail() } = {},
  ): Promise<Answer> {
    const app = this.#app
    const fault = this.#nextFault(isPayment)
    if (fault === 'the app ends before it') this.#end()
    if (app.isOver) return never()
    if (fault === 'somebody else signs in') this.accountId = this.other
    if (fault === 'it is answered by a gateway') return refusal(502)
    if (fault === 'it is refused') return refusal(400)
    const answer = await act()
    if (fault === 'it arrives twice') await act()
    if (fault === 'the app ends after it') this.#end()
    if (fault === 'its answer never comes') await pause(this.clock, limit)
    if (app.isOver) return never()
    return fault?.startsWith('its answer') ? fail() : answer
  }

  #nextFault(isPayment: boolean) {
    if (isPayment) this.calls = 0
    if (this.calls === undefined) return undefined
    const fault = this.faultAt(this.calls++)
    return isPayment && harmlessBeforePaying.includes(fault) ? undefined : fault
  }
}

function fail(): never {
  throw new Error('No answer')
}
