import { offeredRoles } from '../authors/hidden'
import { accounts, nameOf } from '../frame/account'
import type { Call } from '../frame/endpoint'
import { addressOf } from '../frame/pictures'
import { turns } from '../chat/turns/turn'
import { recentChats } from '../roles/conversation'
import { rolesByAuthor } from '../roles/groups'
import type { ListedRole } from '../roles/listedRole'
import { remembered } from '../store/memory'
import { countRecent } from '../store/recent'
import type { Store } from '../store/store'
import { highest } from '../frame/sorting'
import { youngerThan } from './order'

interface Asked extends Call {
  fields: { name?: string; offset?: number }
}

interface Author {
  accountId: string
  chats: number
  /** In which somebody wrote lately. */
  lateChats: number
  /** With what was published lately, and those of them in which somebody wrote. */
  newChats: number
  newLateChats: number
  roleCount: number
  followers: number
  /** What people wrote to their roles lately, and the part of members. */
  messages: number
  ofMembers: number
  /** Chats that were lately begun, and gone on with after a night. */
  returns: number
}

type Figure = Exclude<keyof Author, 'accountId'>

/** What each ranking goes by, and what else while nobody has any of it, as in a new store. */
const orders = new Map<string, [Figure, Figure?]>([
  ['rising', ['newLateChats', 'newChats']],
  ['volume', ['lateChats', 'chats']],
  ['paid', ['ofMembers', 'followers']],
  ['msg-count', ['messages', 'chats']],
  ['longchat', ['returns', 'roleCount']],
])

/** The authors of public roles that somebody has talked to. */
export function rankedAuthors(call: Asked, count: number) {
  const { name = '', offset = 0 } = call.fields
  const [first, second = first] = orders.get(name) ?? ['chats']
  const roles = offeredRoles(call)
  const authors = remembered(roles, 'authors', () => authorsOf(roles, call.store))
  const scoreOf = (author: Author) => 1e12 * author[first] + author[second]
  const ranked = authors.filter((author) => scoreOf(author) > 0)
  return highest(ranked, scoreOf, count)
    .slice(offset)
    .map((author) => ({
      ...describe(author, call),
      uniqueUsers: (name === 'rising' ? author.newLateChats : author.lateChats) || undefined,
      qualifiedCount: author.roleCount,
      totalMsg: author.messages || undefined,
      score: author.ofMembers || undefined,
    }))
}

const total = (roles: readonly ListedRole[], figure: (role: ListedRole) => number | undefined) =>
  roles.reduce((sum, role) => sum + (figure(role) ?? 0), 0)

function authorsOf(roles: readonly ListedRole[], store: Store): Author[] {
  const written = countRecent(store, turns, 30)
  const returned = recentChats(store, 'returned', 14)
  const late = recentChats(store, 'written', 30)
  const lateOf = ({ characterRoleId }: ListedRole) => late.get(characterRoleId)
  const young = rolesByAuthor(roles.filter(youngerThan(30)))
  return [...rolesByAuthor(roles)].map(([accountId, own]) => ({
    accountId,
    chats: total(own, ({ talkNum }) => talkNum),
    lateChats: total(own, lateOf),
    newChats: total(young.get(accountId) ?? [], ({ talkNum }) => talkNum),
    newLateChats: total(young.get(accountId) ?? [], lateOf),
    roleCount: own.length,
    followers: total(own, ({ followNum }) => followNum),
    messages: total(own, ({ characterRoleId }) => written.get(characterRoleId)),
    ofMembers: total(own, ({ characterRoleId }) => written.get(`member ${characterRoleId}`)),
    returns: total(own, ({ characterRoleId }) => returned.get(characterRoleId)),
  }))
}

function describe({ accountId }: Author, { store, origin }: Call) {
  const account = store.get(accounts, accountId)
  return {
    id: Number(accountId),
    accountId,
    authorNickname: nameOf(account),
    authorAvatar: addressOf(account?.avatar ?? '', origin),
  }
}
