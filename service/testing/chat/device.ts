import { mortalClock } from '@/platform/clock'
import { memoryStorage } from '@/platform/storage'
import type { TestClock, TestService } from '../TestService'
import { Network } from './network'
import { openRoom } from './room'

const frameTime = 16

/** A phone that shows one conversation. What it has stored outlives its pages. */
export class Device {
  readonly storage = memoryStorage()
  page: ReturnType<Device['openPage']>
  readonly #known = { answersPings: false }

  constructor(
    readonly service: TestService,
    readonly clock: TestClock,
    readonly followsRecords = !service.options.plain,
    readonly conversationId = service.converse(),
  ) {
    this.page = this.openPage()
  }

  /** What stood in the composer stands there again. */
  openPage(draft = '') {
    const clock = mortalClock(this.clock)
    const network = new Network(this.service, clock)
    const opened = openRoom(this.conversationId, draft, {
      clock,
      nextFrame: (work) => clock.after(frameTime, work),
      storage: this.storage,
      openSocket: (query, events) => network.openSocket(query, events),
      service: this.#known,
      get: (path, query) => network.call('GET', path, query),
      post: (path, body) => network.call('POST', path, body),
      accountId: () => this.service.account.accountId,
      canFollowRecords: () => this.followsRecords,
      sessionEnded() {},
      report() {},
    })
    return { ...opened, network, clock }
  }

  /** The page is gone without a word, and a new one opens. */
  reload() {
    this.page.clock.stop()
    this.page.network.cut()
    this.page = this.openPage(this.page.room.composer)
  }

  /** The user goes back and opens the room again. Answers to the old one still arrive. */
  async leave(milliseconds = 0) {
    const { composer } = this.page.room
    this.page.session.leave()
    await this.wait(milliseconds)
    this.page = this.openPage(composer)
  }

  restartService() {
    this.service.restart()
    this.page.network.cut()
  }

  /** Lets time pass in steps, with room for answers in between. */
  async wait(milliseconds: number, step = 50) {
    for (let passed = 0; passed < milliseconds; passed += step) {
      this.clock.advance(step)
      await new Promise(setImmediate)
    }
  }
}

/** The app is in front again. */
export const lookAgain = ({ page: { session } }: Device) =>
  session.resumePendingOperationOnForeground()
