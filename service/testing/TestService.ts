import { mortalClock, type Clock } from '@/platform/clock'
import { createAccount, type Account } from '../frame/account'
import { plainAccounts } from '../frame/caller'
import { callDirectly } from './callDirectly'
import { modRights } from '../mods/right'
import { roleMods } from '../mods/roleMod'
import { roles, type Role } from '../roles/role'
import { seedMods } from '../seeds/mods'
import { seedRoles } from '../seeds/roles'
import { Store } from '../store/store'
import type { Writer } from '../chat/writer/writer'
import { chatEndpoints } from '../chat'
import { openChat } from '../chat/turns/chatOf'
import type { Chat } from '../chat/turns/chat'
import type { SocketListener } from '../frame/socket'
import type { SocketLine } from '../chat/turns/stream'

/** Time that passes only when it is told to. */
export class TestClock implements Clock {
  #now = Date.parse('2026-01-01T00:00:00Z')
  #works: { at: number; work: () => void }[] = []

  now = () => this.#now

  after(milliseconds: number, work: () => void) {
    const planned = { at: this.#now + Math.max(0, milliseconds), work }
    // Works of the same moment are done in the order in which they were planned.
    const next = this.#works.findIndex(({ at }) => at > planned.at)
    this.#works.splice(next < 0 ? this.#works.length : next, 0, planned)
    return () => {
      this.#works = this.#works.filter((one) => one !== planned)
    }
  }

  advance(milliseconds: number) {
    const end = this.#now + milliseconds
    while (this.#works[0] && this.#works[0].at <= end) {
      const { at, work } = this.#works.shift()!
      this.#now = at
      work()
    }
    this.#now = end
  }
}

/** Writes the given pieces, one every 50 ms. */
export const writerOf =
  (clock: Clock, pieces: string[]): Writer =>
  (_task, pen) => {
    const left = [...pieces]
    let cancel = () => {}
    const next = () => {
      const piece = left.shift()
      if (piece === undefined) return pen.finish()
      pen.write(piece)
      cancel = clock.after(50, next)
    }
    cancel = clock.after(50, next)
    return () => cancel()
  }

/** Planting all roles takes as long as a day of chat, so it is done once. */
let planted: Store | undefined

function plantedRole(roleId: string): Role {
  if (!planted) seedRoles((planted = new Store(':memory:')))
  return planted.get(roles, roleId)!
}

interface Options {
  clock: Clock
  writer: Writer
  /** The account follows no operation records, and leaves none. */
  plain?: boolean
}

/**
 * The chat part of the service within the test itself: no port, no network, no time of its own.
 * One account is signed in.
 */
export class TestService {
  readonly store = new Store(':memory:')
  readonly account: Account
  chat: Chat
  #lastId = 0
  #end = () => {}

  constructor(readonly options: Options) {
    this.account = createAccount(this.store, { noLimitMember: undefined, score: 1000 })
    if (options.plain) plainAccounts(this.store).add(this.account.accountId)
    this.chat = this.#open()
  }

  /** As after a crash, unless the chat was closed before. */
  restart() {
    this.#end()
    this.chat = this.#open()
  }

  #open() {
    const clock = mortalClock(this.options.clock)
    const stops: (() => void)[] = []
    this.#end = () => {
      clock.stop()
      for (const stop of stops) stop()
    }
    const writer: Writer = (task, pen) => {
      const stop = this.options.writer(task, pen)
      stops.push(stop)
      return stop
    }
    const newId = () => `id-${++this.#lastId}`
    return openChat({ store: this.store, clock, writer, newId })
  }

  /** Calls an endpoint of the chat. It answers at once. */
  call = (method: string, path: string, sent?: Record<string, unknown>) =>
    callDirectly(chatEndpoints, this, method, path, sent)

  /** Begins a new conversation; returns its id. */
  converse(roleId = 'mei-lantern'): string {
    if (!this.store.get(roles, roleId)) this.store.put(roles, plantedRole(roleId))
    const folder = '/ai/character/conversation'
    const { conversationId } = this.call('POST', `${folder}/start`, { roleId }).data
    return this.call('POST', `${folder}/saveAndStartNew`, { conversationId }).data.conversationId
  }

  /** The role uses a mod whose time is over. */
  letModExpire(roleId = 'mei-lantern') {
    seedMods(this.store)
    const { accountId } = this.account
    const [modId, time] = ['borrowed-compass', '2020-01-01T00:00:00Z']
    const right = { accountId, modId, kind: 'points_timed', acquiredAt: time } as const
    this.store.put(modRights, { ...right, expiresAt: time })
    const mod = { accountId, roleId, modId, version: '1.0.0', paramsValue: {}, addedAt: time }
    this.store.put(roleMods, { ...mod, enabled: true })
  }

  /** Opens a socket. Frames arrive at once: whoever wants a slow network adds it. */
  open(
    query: Record<string, string>,
    line: SocketLine,
    { accountId } = this.account,
  ): SocketListener {
    return this.chat.connect(
      line,
      { accountId, language: 'en', isPlainAccount: !!this.options.plain },
      { protocolVersion: '2', ...query },
    )
  }
}
