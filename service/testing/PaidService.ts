import { mortalClock, type Clock } from '@/platform/clock'
import type { HeaderMap } from '@/platform/transfer'
import { accounts, createAccount, type Account } from '../frame/account'
import { askDirectly } from './callDirectly'
import type { Endpoint } from '../frame/endpoint'
import { openWallet } from '../shop/points/wallet'
import { Store } from '../store/store'

const firstScore = 1000

interface Part {
  endpoints: Endpoint[]
  seed: (store: Store) => void
  /** Begins to write for whoever asks. */
  open: (store: Store, clock: Clock) => void
}

/**
 * A part of the service within the test itself: no port, no network, its own time. One account is
 * signed in, and pays for what is written.
 */
export class PaidService {
  readonly store = new Store(':memory:')
  readonly account: Account
  #end = () => {}

  constructor(
    readonly clock: Clock,
    readonly part: Part,
  ) {
    part.seed(this.store)
    this.account = createAccount(this.store, { noLimitMember: undefined, score: firstScore })
    openWallet(this.store, this.account.accountId)
    this.restart()
  }

  /** Whatever was being written is lost. */
  restart() {
    this.#end()
    const clock = mortalClock(this.clock)
    this.#end = clock.stop
    this.part.open(this.store, clock)
  }

  get paid() {
    return firstScore - this.store.get(accounts, this.account.accountId)!.score
  }

  call = (method: string, path: string, sent: object, header?: HeaderMap) =>
    askDirectly(this.part.endpoints, this, method, path, { ...sent }, header)
}
