import { offeredRoles } from '../authors/hidden'
import { accounts, nameOf } from '../frame/account'
import type { Call } from '../frame/endpoint'
import { addressOf } from '../frame/pictures'
import { turns } from '../chat/turns/turn'
import { recentChats } from '../roles/conversation'
import { rolesByAuthor } from '../roles/groups'
import type { ListedRole } from '../roles/listedRole'
import { rememberedRows } from '../store/memory'
import { countRecent } from '../store/recent'
import type { Store } from '../store/store'
import { highest } from '../frame/sorting'
import { youngerThan } from './order'

interface Asked extends Call {
  fields: { name?: string; offset?: number }
}

interface Author {
  accountId: string
  /** Chats in which somebody wrote lately. */
  chats: number
  /** Those with roles that were published lately. */
  newChats: number
  roleCount: number
  /** What people wrote to their roles lately, and the part of members. */
  messages: number
  ofMembers: number
  /** Chats that were lately begun, and gone on with after a night. */
  returns: number
}

/** What each ranking goes by. */
const figures = new Map<string, Exclude<keyof Author, 'accountId'>>([
  ['rising', 'newChats'],
  ['volume', 'chats'],
  ['paid', 'ofMembers'],
  ['msg-count', 'messages'],
  ['longchat', 'returns'],
])

/** The authors of public roles that have something of what a ranking counts. */
export function rankedAuthors(call: Asked, count: number) {
  const { name = '', offset = 0 } = call.fields
  const figure = figures.get(name) ?? 'chats'
  const roles = offeredRoles(call)
  const authors = rememberedRows(roles, 'authors', () => authorsOf(roles, call.store))
  const ranked = authors.filter((author) => author[figure] > 0)
  return highest(ranked, (author) => author[figure], count)
    .slice(offset)
    .map((author) => ({
      ...describe(author, call),
      uniqueUsers: name === 'rising' ? author.newChats : author.chats,
      qualifiedCount: author.roleCount,
      totalMsg: author.messages,
      score: author.ofMembers,
    }))
}

const total = (roles: readonly ListedRole[], figure: (role: ListedRole) => number | undefined) =>
  roles.reduce((sum, role) => sum + (figure(role) ?? 0), 0)

/** Those with whose roles somebody has chatted lately: nobody else has any of the figures. */
function authorsOf(roles: readonly ListedRole[], store: Store): Author[] {
  const written = countRecent(store, turns, 30)
  const returned = recentChats(store, 'returned', 14)
  const late = recentChats(store, 'written', 30)
  const chatsOf = ({ characterRoleId }: ListedRole) => late.get(characterRoleId)
  const young = rolesByAuthor(roles.filter(youngerThan(30)))
  const authors = [...rolesByAuthor(roles)].map(([accountId, own]) => ({
    accountId,
    chats: total(own, chatsOf),
    newChats: total(young.get(accountId) ?? [], chatsOf),
    roleCount: own.length,
    messages: total(own, ({ characterRoleId }) => written.get(characterRoleId)),
    ofMembers: total(own, ({ characterRoleId }) => written.get(`member ${characterRoleId}`)),
    returns: total(own, ({ characterRoleId }) => returned.get(characterRoleId)),
  }))
  return authors.filter(({ chats }) => chats)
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
