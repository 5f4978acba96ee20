import { memoryStorage } from '@/platform/storage'
import type { TestClock, TestService } from '../testService'
import { Network } from './network'
import { mortalClock, openRoom } from './room'

const frameTime = 16

/** A phone that shows one conversation. What it has stored outlives its pages. */
export class Device {
  readonly storage = memoryStorage()
  readonly conversationId: string
  page: ReturnType<Device['openPage']>

  constructor(
    readonly service: TestService,
    readonly clock: TestClock,
    readonly followsRecords = !service.options.plain,
  ) {
    this.conversationId = service.converse()
    this.page = this.openPage()
  }

  openPage() {
    const clock = mortalClock(this.clock)
    const network = new Network(this.service, clock)
    const room = openRoom(this.conversationId, {
      clock,
      nextFrame: (work) => clock.after(frameTime, work),
      storage: this.storage,
      openSocket: (query, events) => network.openSocket(query, events),
      get: (path, query) => network.call('GET', path, query),
      post: (path, body) => network.call('POST', path, body),
      accountId: () => this.service.account.accountId,
      canFollowRecords: () => this.followsRecords,
      report() {},
    })
    return { ...room, network, clock }
  }

  /** The page is gone without a word, and a new one opens. */
  reload() {
    this.page.clock.stop()
    this.page.network.cut()
    this.page = this.openPage()
  }

  /** Lets time pass in steps, with room for answers in between. */
  async wait(milliseconds: number, step = 50) {
    for (let passed = 0; passed < milliseconds; passed += step) {
      this.clock.advance(step)
      await new Promise(setImmediate)
    }
  }
}
