import { mortalClock, type Clock } from '@/platform/clock'
import { accounts, createAccount, type Account } from '../../frame/account'
import { callDirectly } from '../../frame/callDirectly'
import { Failure } from '../../frame/failure'
import { openWallet } from '../../shop/points'
import { seedRoles } from '../../seeds/roles'
import { Store } from '../../store/store'
import { scriptedNovels } from '../../novels/writer/builtIn'
import { novelEndpoints } from '../../novels'
import { openNovelDesk } from '../../novels/desk'

const firstScore = 1000

/** The visual novels of the service within the test itself: no port, no network, its own time. */
export class TestNovels {
  readonly store = new Store(':memory:')
  readonly account: Account
  #end = () => {}

  constructor(readonly clock: Clock) {
    seedRoles(this.store)
    this.account = createAccount(this.store, { noLimitMember: undefined, score: firstScore })
    openWallet(this.store, this.account.accountId)
    this.restart()
  }

  /** Whatever was being written is lost. */
  restart() {
    this.#end()
    const clock = mortalClock(this.clock)
    this.#end = clock.stop
    openNovelDesk({ store: this.store, clock, writer: scriptedNovels(clock) })
  }

  get paid() {
    return firstScore - this.store.get(accounts, this.account.accountId)!.score
  }

  async call(method: string, path: string, sent: object) {
    const answer = callDirectly(novelEndpoints, this, method, path, { ...sent })
    if (answer.data instanceof Response) return { statusCode: 200, data: answer.data }
    try {
      return { statusCode: answer.status, data: wrap(await answer.data, answer.status) }
    } catch (error) {
      if (!(error instanceof Failure)) throw error
      return { statusCode: error.status, data: { error: error.message, ...error.details } }
    }
  }
}

const wrap = (data: unknown, status: number) => (status === 200 ? { code: 200, data } : data)
