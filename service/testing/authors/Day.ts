import { randomUUID } from 'node:crypto'
import { createAccount } from '../../frame/account'
import { mods } from '../../mods/mod'
import { comments } from '../../roles/comment'
import { roles } from '../../roles/role'
import { premises } from '../../stories/premise'
import type { Service } from '../market/Shopper'
import type { Kind } from './app'
import { Browser } from './Browser'
import type { StartApp } from './openApp'
import { Tab } from './Tab'

/** Whose words they are. A guest's become those of whoever signs in next. */
export interface Owner {
  accountId: string
}

/** All words are numbered, so that each can be told from all others. */
export const wordsIn = (value: unknown): string[] => JSON.stringify(value)?.match(/§\d+/g) ?? []

const mostDrafts = 20

/** Two people write in two tabs of one browser. Every word of theirs is followed. */
export class Day {
  readonly browser: Browser
  readonly people: Owner[]
  readonly tabs: Tab[] = []
  /** Of somebody else, for everybody to talk about. */
  readonly roleId: string
  readonly problems = new Set<string>()
  readonly #words = new Map<string, { owner: Owner; place: string }>()
  /** What nobody has to keep: the service has had it, or its author has thrown it away. */
  readonly #settled = new Set<string>()
  /** What only a tab has: others have refused it, or the device was full. */
  readonly #inTabs = new Set<string>()
  /** What the service has had. Others may read some of it. */
  readonly #sent = new Set<string>()
  #stored: string[] = []
  #guest: Owner = { accountId: '' }

  constructor(
    readonly service: Service,
    startApp: StartApp,
  ) {
    const { store } = service
    this.browser = new Browser(service, startApp)
    this.browser.onArrival = (tab) => this.#compare(tab as Tab)
    this.browser.onRefused = (text) => wordsIn(text).forEach((word) => this.#inTabs.add(word))
    this.people = [1, 2].map(() => ({ accountId: createAccount(store, {}).accountId }))
    const role = store.get(roles, 'mei-lantern')!
    this.roleId = store.put(roles, { ...role, characterRoleId: randomUUID() }).characterRoleId
  }

  /** Who is signed in. */
  get present(): Owner {
    const accountId = JSON.parse(this.browser.storage.getItem('accountId') || '""')
    return this.people.find((one) => one.accountId === accountId) ?? this.#guest
  }

  greet(accountId: string) {
    this.#guest.accountId = accountId
    this.#guest = { accountId: '' }
  }

  newWord(owner: Owner, place: string): string {
    const word = `§${this.#words.size + 1}`
    this.#words.set(word, { owner, place })
    return word
  }

  note = (problem: unknown) => void this.problems.add(String(problem))

  /** Nobody finds in a form what somebody else has written and not sent. */
  look(words: string[], { accountId }: Owner) {
    for (const word of words)
      if (!this.#sent.has(word) && this.#words.get(word)!.owner.accountId !== accountId)
        this.note(`${word} was offered to somebody else`)
  }

  /** A save takes nothing away where its author hasn't written. */
  #compare({ written }: Tab) {
    const stored = this.#read()
    for (const word of this.#stored)
      if (!stored.includes(word) && !written.has(this.#words.get(word)!.place))
        this.note(`${word} was taken away by a save of something else`)
    this.#stored = stored
    this.settle(stored)
    stored.forEach((word) => this.#sent.add(word))
  }

  /** Nobody has to keep these words any more. */
  settle = (words: string[]) => words.forEach((word) => this.#settled.add(word))

  /** A refusal costs the words of one draft. */
  async refuse(refuse: () => void, tab: Tab) {
    const drafts = () =>
      [this.browser.storage, tab.storage]
        .flatMap((area) => Object.entries(area))
        .filter(([key]) => !key.startsWith('unanswered'))
        .map(([key, text]) => ({ key, words: wordsIn(text) }))
    const before = drafts()
    refuse()
    for (let turn = 0; turn < 3; turn++) await new Promise(setImmediate)
    const left = new Set(drafts().flatMap(({ words }) => words))
    const gone = before.filter(({ words }) => words.some((word) => !left.has(word)))
    // A tab shows a role in the making from a record of its own.
    const names = new Set(gone.map(({ key }) => key).filter((key) => key !== 'roleData'))
    if (names.size > 1) this.note(`${names.size} drafts went with one refusal`)
    this.throwAway(
      gone.flatMap(({ words }) => words).filter((word) => !left.has(word)),
      tab,
    )
  }

  /** What another tab still has isn't gone. */
  throwAway(words: string[], tab: Tab) {
    const others = this.tabs.filter((one) => one !== tab)
    for (const word of words)
      if (others.some((other) => other.has(word))) this.#inTabs.add(word)
      else this.#settled.add(word)
  }

  /** What only this tab had goes with it. */
  forget(tab: Tab) {
    this.throwAway(
      [...this.#inTabs].filter((word) => tab.has(word)),
      tab,
    )
    this.tabs.splice(this.tabs.indexOf(tab), 1)
  }

  ownIds(kind: Kind, { accountId }: Owner): string[] {
    const { store } = this.service
    const owned = { owner: accountId }
    if (!accountId) return []
    if (kind === 'role') return store.list(roles, owned).map((role) => role.characterRoleId)
    if (kind === 'story') return store.list(premises, owned).map((story) => story.premiseId)
    return kind === 'mod' ? store.list(mods, owned).map((mod) => mod.modId) : []
  }

  #read(): string[] {
    const { store } = this.service
    return wordsIn([
      ...this.people.map(({ accountId: owner }) =>
        [roles, premises, mods].map((kind) => store.list(kind as typeof roles, { owner })),
      ),
      store.list(comments, { owner: this.roleId }),
    ])
  }

  get #missing() {
    return [...this.#words.keys()].filter((word) => !this.#settled.has(word))
  }

  /** The words that nobody finds again, on a good line and whoever of the two comes back. */
  async lost(kinds: Kind[]): Promise<string[]> {
    this.browser.nextFault = () => undefined
    this.browser.isFull = false
    await this.browser.deliver()
    const tabs = this.tabs.splice(0)
    const found = await this.#findAll(kinds, () => new Tab(this))
    for (const word of this.#missing)
      if (!found.has(word) && !this.#inTabs.has(word)) this.note(`${word} went with its tab`)
    for (const tab of tabs)
      await this.#findAll(
        kinds,
        () => {
          // A role in the making shows without a question, in front of what else was written of it.
          tab.storage.removeItem('roleData')
          return tab
        },
        found,
      )
    return this.#missing.filter((word) => !found.has(word))
  }

  async #findAll(kinds: Kind[], openTab: () => Tab, found = new Set<string>()) {
    for (const person of this.people) {
      if (!this.#missing.some((word) => !found.has(word))) break
      const tab = new Tab(this)
      await tab.signIn(person.accountId)
      tab.close()
      for (const kind of kinds)
        for (const id of kind === 'comment' ? [this.roleId] : ['', ...this.ownIds(kind, person)])
          await this.#findIn(kind, id, found, openTab)
    }
    return found
  }

  /** One draft is offered after the other, each after a reload. */
  async #findIn(kind: Kind, id: string, found: Set<string>, openTab: () => Tab) {
    let shown = ''
    for (let times = 0; times < mostDrafts; times++) {
      const tab = openTab()
      const { offered } = tab
      tab.decide = () => 'confirmed'
      await tab.open(kind, id)
      const { words } = tab
      for (const word of words) found.add(word)
      tab.close()
      if (words.join() === shown && tab.offered === offered) return
      shown = words.join()
      const next = openTab()
      next.decide = () => 'cancelled'
      await next.open(kind, id)
      await next.giveUp()
      next.close()
    }
    this.note(`a ${kind} is offered again and again`)
  }
}
