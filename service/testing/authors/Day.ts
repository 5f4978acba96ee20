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
  /** Of somebody else, for everybody to talk about. */
  readonly roleId: string
  readonly problems = new Set<string>()
  readonly #words = new Map<string, { owner: Owner; place: string }>()
  /** What nobody has to keep: the service has had it, or its author has thrown it away. */
  readonly #settled = new Set<string>()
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
  async refuse(refuse: () => void) {
    const drafts = () =>
      Object.entries(this.browser.storage)
        .filter(([key]) => !key.startsWith('unanswered'))
        .map(([, text]) => wordsIn(text))
    const before = drafts()
    refuse()
    for (let turn = 0; turn < 3; turn++) await new Promise(setImmediate)
    const left = new Set(drafts().flat())
    const gone = before.filter((words) => words.some((word) => !left.has(word)))
    if (gone.length > 1) this.note(`${gone.length} drafts went with one refusal`)
    this.settle(gone.flat().filter((word) => !left.has(word)))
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
    await this.browser.deliver()
    const found = new Set<string>()
    for (const person of this.people) {
      if (!this.#missing.some((word) => !found.has(word))) break
      const tab = new Tab(this)
      await tab.signIn(person.accountId)
      tab.close()
      for (const kind of kinds)
        for (const id of kind === 'comment' ? [this.roleId] : ['', ...this.ownIds(kind, person)])
          await this.#findIn(kind, id, found)
    }
    return this.#missing.filter((word) => !found.has(word))
  }

  /** One draft is offered after the other, each in a tab of its own. */
  async #findIn(kind: Kind, id: string, found: Set<string>) {
    for (let times = 0; times < mostDrafts; times++) {
      const tab = new Tab(this)
      await tab.open(kind, id)
      const words = tab.words.filter((word) => !this.#settled.has(word))
      for (const word of words) found.add(word)
      tab.close()
      if (!words.length && !tab.offered) return
      const next = new Tab(this)
      next.decide = () => 'cancelled'
      await next.open(kind, id)
      await next.giveUp()
      next.close()
    }
    this.note(`a ${kind} is offered again and again`)
  }
}
