import { offeredRoles } from '../authors/hidden'
import { accounts, nameOf } from '../frame/account'
import type { Call } from '../frame/endpoint'
import { addressOf } from '../frame/pictures'
import { hashOf, scatter } from '../content/random'
import { rolesByAuthor } from '../roles/groups'
import type { ListedRole } from '../roles/listedRole'
import { remembered } from '../store/memory'
import { highest } from '../frame/sorting'
import { youngerThan } from './order'

interface Asked extends Call {
  fields: { name?: string; offset?: number }
}

interface Author {
  accountId: string
  chats: number
  /** With what was published lately. */
  newChats: number
  roleCount: number
}

/** What rankings go by. Nobody counts what the others are about, and so they tell no figure. */
const figures: Record<string, 'chats' | 'newChats' | 'roleCount'> = {
  rising: 'newChats',
  volume: 'chats',
  longchat: 'roleCount',
}

/** The authors of public roles that somebody has talked to. */
export function rankedAuthors(call: Asked, count: number) {
  const { name = '', offset = 0 } = call.fields
  const figure = figures[name]
  const ranking = hashOf(name)
  const roles = offeredRoles(call)
  const authors = remembered(roles, 'authors', () => authorsOf(roles))
  const scoreOf = (author: Author) =>
    figure ? author[figure] : author.chats * (0.3 + scatter(ranking ^ hashOf(author.accountId)))
  const ranked = authors.filter((author) => scoreOf(author) > 0)
  return highest(ranked, scoreOf, count)
    .slice(offset)
    .map((author) => ({
      ...describe(author, call),
      uniqueUsers: figure === 'newChats' ? author.newChats : author.chats,
      qualifiedCount: author.roleCount,
    }))
}

const chatsOf = (roles: readonly ListedRole[]) =>
  roles.reduce((sum, { talkNum }) => sum + talkNum, 0)

const authorsOf = (roles: readonly ListedRole[]): Author[] =>
  [...rolesByAuthor(roles)].map(([accountId, own]) => ({
    accountId,
    chats: chatsOf(own),
    newChats: chatsOf(own.filter(youngerThan(30))),
    roleCount: own.length,
  }))

function describe({ accountId }: Author, { store, origin }: Call) {
  const account = store.get(accounts, accountId)
  return {
    id: Number(accountId),
    accountId,
    authorNickname: nameOf(account),
    authorAvatar: addressOf(account?.avatar ?? '', origin),
  }
}
