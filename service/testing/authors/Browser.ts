import { mortalClock } from '@/platform/clock'
import type { Service } from '../market/Shopper'
import { TestClock } from '../TestService'
import type { StartApp } from './openApp'

/** What can happen to a call on its way. */
export const faults = [
  'it is lost',
  'its answer is lost',
  'it arrives late',
  'the service fails after it',
  'a gateway answers in its place',
] as const
export type Fault = (typeof faults)[number]

interface Line {
  tab: BrowserTab
  /** The page is gone that would hear an answer. */
  isCut: boolean
}

const shortText = 20

/** What is kept are members of its own. `changes` may refuse what has no room. */
export const storageArea = (changes = (_key: string, _text: string) => {}): Storage =>
  Object.create({
    getItem(this: Storage, key: string) {
      return this[key] ?? null
    },
    setItem(this: Storage, key: string, text: string) {
      changes(key, text)
      this[key] = text
    },
    removeItem(this: Storage, key: string) {
      delete this[key]
    },
  })

export interface BrowserTab {
  readonly storage: Storage
  reload(): void
}

/** A browser in which the app runs in several tabs. What it has stored outlives them. */
export class Browser {
  readonly clock = new TestClock()
  /** The device has no room for longer texts. */
  isFull = false
  readonly storage = storageArea((key, text) => {
    if (this.isFull && text.length > (this.storage.getItem(key)?.length ?? shortText)) {
      this.onRefused(text)
      throw new Error('QuotaExceededError')
    }
    this.#tellTabs(key)
  })
  /** What happens to a call that leaves now. */
  nextFault = (): Fault | undefined => undefined
  /** A call from a tab has reached the service. */
  onArrival = (_tab: BrowserTab) => {}
  /** There was no room for a text. */
  onRefused = (_text: string) => {}
  readonly #windows = new Set<EventTarget>()
  readonly #locks = new Set<{ name: string; window: EventTarget }>()
  readonly #asked = new Set<Promise<Response>>()
  #late: (() => Promise<unknown>)[] = []
  #now = Date.now()

  constructor(
    readonly service: Service,
    readonly startApp: StartApp,
  ) {}

  /** Loads the app into a tab. Returns it with what closes it, as a reload does, too. */
  load(tab: BrowserTab) {
    const window = new EventTarget()
    const clock = mortalClock(this.clock)
    const line = { tab, isCut: false }
    this.#windows.add(window)
    const app = this.startApp({
      window,
      document: Object.assign(new EventTarget(), { visibilityState: 'visible' }),
      localStorage: this.storage,
      sessionStorage: tab.storage,
      location: tab,
      navigator: { locks: this.#locksOf(window) },
      fetch: (url, init) => this.#fetch(line, String(url), init),
      setTimeout: (work, delay = 0, ...given) => clock.after(delay, () => work(...given)),
      clearTimeout: (cancel) => (cancel as (() => void) | undefined)?.(),
      Date: this.#dates(),
      // It would tell of every fault.
      console: { warn() {}, error() {} },
    })
    const close = () => {
      window.dispatchEvent(new Event('pagehide'))
      clock.stop()
      line.isCut = true
      this.#windows.delete(window)
      for (const lock of this.#locks) if (lock.window === window) this.#locks.delete(lock)
    }
    return { app, close }
  }

  /** Nobody loses patience while the service answers: a busy machine would make another day of it. */
  answered = () => Promise.allSettled(this.#asked)

  /** What was under way arrives. */
  async deliver() {
    for (const arrive of this.#late.splice(0)) await arrive()
  }

  /** Tabs hear of one another's changes a little later. */
  #tellTabs(key: string) {
    const event = () => Object.assign(new Event('storage'), { key })
    for (const window of this.#windows) setImmediate(() => window.dispatchEvent(event()))
  }

  #locksOf = (window: EventTarget) => ({
    query: async () => ({ held: [...this.#locks] }),
    request: async (name: string, _: object, use: () => Promise<void>) => {
      const lock = { name, window }
      this.#locks.add(lock)
      await use()
      this.#locks.delete(lock)
    },
  })

  /** No two looks at the clock tell the same, so that drafts have an order. */
  #dates() {
    const now = () => ++this.#now
    return class extends Date {
      constructor(time: number | string = now()) {
        super(time)
      }
      static override now = now
    } as typeof Date
  }

  async #fetch(line: Line, url: string, init?: RequestInit): Promise<Response> {
    if (line.isCut) return never()
    const path = url.replace(/^https?:\/\/[^/]+/, '')
    const arrive = async () => {
      const asked = Promise.resolve(this.service.app.request(path, init))
      this.#asked.add(asked)
      const answer = await asked
      this.#asked.delete(asked)
      this.onArrival(line.tab)
      return answer
    }
    const fault = this.nextFault()
    const answer = await this.#befall(fault, arrive).finally(() => line.isCut && never())
    if (fault !== 'it arrives late') await this.deliver()
    return line.isCut ? never() : answer
  }

  async #befall(fault: Fault | undefined, arrive: () => Promise<Response>): Promise<Response> {
    if (fault === 'a gateway answers in its place')
      return new Response('<html>Please wait</html>', { headers: { 'content-type': 'text/html' } })
    if (fault === 'it arrives late') this.#late.push(arrive)
    else if (fault !== 'it is lost') {
      const answer = await arrive()
      if (!fault) return answer
      if (fault === 'the service fails after it')
        return Response.json({ error: 'Fault' }, { status: 500 })
    }
    throw new TypeError('Failed to fetch')
  }
}

const never = () => new Promise<never>(() => {})
