import { offeredRoles } from '../authors/hidden'
import { accounts, nameOf } from '../frame/account'
import type { Call } from '../frame/endpoint'
import { addressOf } from '../frame/pictures'
import { hashOf, scatter } from '../content/random'
import { rolesByAuthor } from '../roles/groups'
import type { ListedRole } from '../roles/listedRole'
import { remembered } from '../store/memory'
import { highest } from '../frame/sorting'

interface Asked extends Call {
  fields: { name?: string; offset?: number }
}

/** The authors of public roles, with figures that grow with the chats of their roles. */
export function rankedAuthors(call: Asked, count: number) {
  const { name = '', offset = 0 } = call.fields
  const ranking = hashOf(name)
  const roles = offeredRoles(call)
  const authors = remembered(roles, 'authors', () => authorsOf(roles))
  const scoreOf = ({ accountId, talks }: Author) =>
    talks * (0.3 + scatter(ranking ^ hashOf(accountId)))
  return highest(authors, scoreOf, count)
    .slice(offset)
    .map((author) => describe(author, scoreOf(author), call))
}

interface Author {
  accountId: string
  talks: number
  roleCount: number
}

const authorsOf = (roles: readonly ListedRole[]): Author[] =>
  [...rolesByAuthor(roles)].map(([accountId, own]) => ({
    accountId,
    talks: own.reduce((sum, { talkNum }) => sum + talkNum, 0),
    roleCount: own.length,
  }))

function describe({ accountId, roleCount }: Author, score: number, { store, origin }: Call) {
  const account = store.get(accounts, accountId)
  return {
    id: Number(accountId),
    accountId,
    authorNickname: nameOf(account),
    authorAvatar: addressOf(account?.avatar ?? '', origin),
    uniqueUsers: Math.round(score / 7),
    score: Math.round(score * 3),
    totalMsg: Math.round(score * 12),
    qualifiedCount: roleCount,
  }
}
