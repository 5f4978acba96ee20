import { mortalClock } from '@/platform/clock'
import { memoryStorage } from '@/platform/storage'
import { createStoryState, isAnswering } from '@/stories/session/state'
import { StorySession } from '@/stories/session/StorySession'
import { playThroughs } from '../../stories/playThrough'
import { Network } from '../Network'
import type { TestClock } from '../TestService'
import type { TestStories } from './TestStories'

export const premiseId = 'tide-museum'
export const model = 'deepseek-v4-flash'

/** A phone, a tablet or a tab that shows a story. What it has stored outlives its pages. */
export class Device {
  readonly composer = { value: '' }
  /** All that was sent from here, in its order. */
  readonly said: string[] = []
  /** The same with what was taken back and sent anew. */
  readonly sent: string[] = []
  network!: Network
  session!: StorySession
  #clock!: ReturnType<typeof mortalClock>
  #lastKey = 0

  constructor(
    readonly name: string,
    readonly service: TestStories,
    readonly clock: TestClock,
    /** Another tab of the same browser shares it. */
    readonly storage = memoryStorage(),
  ) {
    this.#openPage()
  }

  #openPage() {
    const clock = (this.#clock = mortalClock(this.clock))
    const network = (this.network = new Network(this.service, clock))
    this.session = new StorySession(createStoryState(premiseId), {
      clock,
      storage: this.storage,
      composer: this.composer,
      nextFrame: (work) => void clock.after(16, work),
      newKey: () => `${this.name} ${++this.#lastKey}`,
      get: (path, query) => network.call('GET', path, query),
      post: (path, body, { header } = {}) => network.call('POST', path, body, undefined, header),
      stream: (path, body, { header, signal }) => network.stream(path, body, signal, header),
      mayPlay: () => true,
      model: () => model,
      tell() {},
    })
    void this.session.open()
  }

  /** The page is gone without a word, and a new one opens. */
  reload() {
    this.#clock.stop()
    this.network.cut()
    this.#openPage()
  }

  /** The reader goes back and opens the story again. What was on its way still arrives. */
  async leave(milliseconds = 0) {
    this.session.leave()
    await this.wait(milliseconds)
    this.#openPage()
  }

  /** The one that was played last comes first. */
  get conversations() {
    const { store, account } = this.service
    return store.list(playThroughs, { owner: account.accountId })
  }

  /** The composer takes nothing while the story answers. */
  get isBusy() {
    return isAnswering(this.session.state)
  }

  /** Whether the reader can say something now. */
  get isReady() {
    return this.session.state.start === 'done' && !this.isBusy
  }

  /** Sends what stands in the composer, or something new. */
  send() {
    if (this.isBusy) return
    this.composer.value ||= this.#say(`Message ${this.said.length} from the ${this.name}.`)
    this.#send(this.composer.value)
  }

  /** Says what the story suggests, which is often the same. */
  accept() {
    const text = `I wait with the ${this.name}.`
    // What waits in the composer already is sent from there.
    if (this.isReady && this.composer.value !== text) this.#say(text)
    if (this.isReady) this.#send(text)
  }

  /** The start, or the turn, that has failed. */
  retry() {
    if (this.session.state.start === 'failed') void this.session.open()
    else this.session.retry()
  }

  #send(text: string) {
    if (this.isReady) this.sent.push(text)
    void this.session.send(text)
  }

  #say(text: string) {
    this.said.push(text)
    return text
  }

  /** Lets time pass, with room for answers in between. */
  async wait(milliseconds: number, step = 20) {
    for (let passed = 0; passed < milliseconds; passed += step) {
      this.clock.advance(step)
      await new Promise(setImmediate)
    }
  }
}
