/*
 * Runs the app's chat session against a test service, as a phone whose pages can vanish. Each page
 * builds its own room, network and session, while the storage and the conversation belong to the
 * device and pass on to the next page. Requests and sockets go through the page's network, and
 * wait moves the test clock on. Loaded history is turned into timeline rows before the session
 * takes it.
 */
import type { Clock } from '@/chat/session/clock'
import { ChatSession } from '@/chat/session/ChatSession'
import { reloadHistory } from '@/chat/session/owedText'
import { TestRoom } from '@/chat/session/testRoom'
import type { ChatMessage } from '@/chat/session/timeline/message'
import { createSessionView } from '@/chat/session/view'
import { memoryStorage } from '@/platform/storage'
import type { Message } from '../conversation'
import type { TestClock, TestService } from '../testService'
import { Network } from './network'

const historyPath = '/ai/character/conversation/historyMessageList'
const frameTime = 16

/** A phone that shows one conversation. What it has stored outlives its pages. */
export class Device {
  readonly storage = memoryStorage()
  readonly conversationId: string
  page: Page

  constructor(
    readonly service: TestService,
    readonly clock: TestClock,
    readonly followsRecords = !service.options.plain,
  ) {
    // A page reads the conversation's id from the device while it is built, so this has to come
    // first.
    this.conversationId = service.converse()
    this.page = this.#openPage()
  }

  /** The page is gone without a word, and a new one opens. */
  reload() {
    this.page.die()
    this.page = this.#openPage()
  }

  /** Lets time pass in steps, with room for answers in between. */
  async wait(milliseconds: number, step = 50) {
    // Time moves in whole steps, so 70 milliseconds in steps of 50 pass as 100. The event loop
    // turns after each step, which lets pending promises run before time goes on.
    for (let passed = 0; passed < milliseconds; passed += step) {
      this.clock.advance(step)
      await new Promise(setImmediate)
    }
  }

  #openPage() {
    return new Page(this)
  }
}

class Page {
  readonly room = new TestRoom()
  readonly network: Network
  readonly session: ChatSession
  #isAlive = true

  constructor(device: Device) {
    const { service, clock: deviceClock, conversationId, storage } = device
    const clock: Clock = {
      now: deviceClock.now,
      // Whether the page lives is asked when the time comes, so a timer set before die() does
      // nothing afterwards.
      after: (time, work) => deviceClock.after(time, () => this.#isAlive && work()),
    }
    this.network = new Network(service, clock)
    this.room.conversationId = conversationId
    this.session = new ChatSession(this.room, createSessionView(), {
      clock,
      nextFrame: (work) => clock.after(frameTime, work),
      storage,
      openSocket: (query, events) => this.network.openSocket(query, events),
      get: (path, query) => this.network.call('GET', path, query),
      post: (path, body) => this.network.call('POST', path, body),
      accountId: () => service.account.accountId,
      canFollowRecords: () => device.followsRecords,
      report() {},
    })
    this.room.reloadHistory = () => this.#loadHistory()
    void reloadHistory(this.session)
    this.session.tryResumeOnMount()
  }

  die() {
    this.#isAlive = false
    this.network.cut()
  }

  async #loadHistory() {
    // Taken before the request, so that an answer for an earlier generation of the conversation is
    // dropped below.
    const asked = this.session.askForHistory()
    const { statusCode, data } = await this.network.call('GET', historyPath, {
      conversationId: this.room.conversationId,
      pageNum: 1,
      pageSize: 15,
      supportsOperationOutcome: true,
    })
    if (statusCode !== 200 || asked.generation !== this.session.conversationGeneration) return
    const { chats } = data as { chats: Message[] }
    this.session.applyHistoryPage({ asked, page: 1, rows: rowsOf(chats), answer: data })
  }
}

/**
 * Messages come newest first and the timeline wants the oldest first. Since map makes a new array,
 * reverse leaves the caller's untouched.
 */
export const rowsOf = (newestFirst: Message[]): ChatMessage[] => newestFirst.map(rowOf).reverse()

const rowOf = (message: Message): ChatMessage => ({
  id: message.chatId,
  type: message.chatRole === 'AI' ? 0 : 1,
  content: message.chatMessage,
  finishReason: message.finishReason ?? 'stop',
  chatFinish: true,
  maskPosition: 1,
})
