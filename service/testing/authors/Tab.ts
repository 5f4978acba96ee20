import { openSession } from '../../frame/sessions'
import type { Kind, Thing, Writing } from './app'
import { storageArea, type BrowserTab } from './Browser'
import { wordsIn, type Day, type Owner } from './Day'

/** Titles have no room for more. */
const longestText = 40
/** Nobody waits longer, in tenths of a second. */
const patience = 300

const offers = ['create.loadDraftConfirm', 'create.olderDraftConfirm', 'sc.restoreDraftContent']
type Decision = 'confirmed' | 'cancelled' | 'dismissed'

interface Opened extends Thing {
  kind: Kind
  owner: Owner
  writing?: Writing
}

/** One tab of a browser, and what somebody writes in it. */
export class Tab implements BrowserTab {
  /** What becomes of a draft that is offered. */
  decide = (): Decision => 'confirmed'
  /** Something that its author does while the app is busy. */
  meanwhile = () => {}
  opened?: Opened
  /** How many drafts it was asked about. */
  offered = 0
  readonly storage = storageArea()
  /** The fields whose text is its author's own by now. */
  readonly written = new Set<string>()
  #page?: ReturnType<Day['browser']['load']>

  constructor(readonly day: Day) {}

  get #app() {
    return (this.#page ??= this.day.browser.load(this)).app
  }

  close() {
    this.#page?.close()
    this.#page = undefined
  }

  /** The next look at the tab loads the app again. */
  reload = () => this.close()

  /** Whoever signs in has made room before: a session has to be kept. */
  async signIn(accountId: string) {
    this.day.browser.isFull = false
    await this.#live(this.#app.enter(accountId, openSession(this.day.service.store, accountId)))
    this.day.greet(accountId)
    await this.leave()
  }

  async open(kind: Kind, id = '') {
    await this.leave()
    await this.#show({ kind, id })
  }

  async #show({ kind, id, isReloaded }: Thing & { kind: Kind }) {
    const owner = this.day.present
    // A guest has made nothing that could be changed.
    if (!owner.accountId && id && kind !== 'comment') return void (this.opened = undefined)
    const { offered } = this
    this.opened = { kind, id, isReloaded, owner }
    this.opened.writing = await this.#live(this.#app.write[kind]({ id, isReloaded }))
    this.day.look(this.words, owner)
    // What was restored may be older than what the service has.
    if (this.offered > offered)
      for (const name of Object.keys(this.#fields)) this.written.add(`${kind} ${name}`)
  }

  /** Comes back to the tab. It may have been reloaded. */
  async look() {
    const { opened } = this
    if (opened && !this.#page)
      await this.#show({
        ...opened,
        id: opened.writing?.id() ?? opened.id,
        isReloaded: !!opened.writing,
      })
    if (!this.#app.isShown()) this.opened = undefined
  }

  get #fields() {
    return this.opened?.writing?.fields ?? {}
  }

  get words() {
    return wordsIn(Object.values(this.#fields).map(({ value }) => value))
  }

  /** Whether it would be there after a reload. A comment that it only shows is that of another tab. */
  has = (word: string) =>
    wordsIn(Object.values(this.storage)).includes(word) ||
    (this.opened?.kind !== 'comment' && this.words.includes(word))

  type(pick: <T>(list: T[]) => T | undefined) {
    const [name, field] = pick(Object.entries(this.#fields)) ?? []
    if (!name || !field || !this.#app.isShown() || field.value.length > longestText) return
    const { kind, owner } = this.opened!
    const place = `${kind} ${name}`
    this.written.add(place)
    field.value = `${field.value}\n${this.day.newWord(owner, place)}`.trim()
  }

  send = async () => void (await this.#live(this.opened?.writing?.send()))

  async giveUp() {
    const { writing } = this.opened ?? {}
    if (writing?.giveUp) {
      this.day.throwAway(this.words, this)
      writing.giveUp()
    }
    await this.leave()
  }

  async leave() {
    await this.#app.leave()
    await this.#live(undefined)
    this.opened = undefined
  }

  /** Does what the app asks for, until some work of it has ended. */
  async #live<Result>(work: Promise<Result> | undefined): Promise<Result | undefined> {
    let result: Result | undefined
    let isRunning = true
    const end = () => void (isRunning = false)
    void Promise.resolve(work)
      .then((value) => (result = value), this.day.note)
      .then(end)
    for (let waits = 0; isRunning && waits < patience; waits++) {
      await new Promise(setImmediate)
      await this.day.browser.answered()
      await this.#answer()
      this.day.browser.clock.advance(100)
      this.meanwhile()
    }
    return result
  }

  async #answer() {
    const { shownDialog, answerDialog } = this.#app
    const content = shownDialog()?.content
    if (!content) return
    const isOffer = offers.includes(content)
    if (isOffer) this.offered++
    const answer = isOffer ? this.decide() : 'confirmed'
    if (answer !== 'cancelled') answerDialog(answer)
    else await this.day.refuse(() => answerDialog(answer), this)
  }
}
