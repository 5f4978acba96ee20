import { accounts, nameOf } from '../frame/account'
import type { Call } from '../frame/endpoint'
import { randomOf } from '../content/random'
import { publicRoles } from '../roles/publicRoles'
import { addressOf } from '../frame/pictures'
import { sortedBy } from './order'

/** Every author of a public role, with figures that grow with the chats of their roles. */
export function rankedAuthors(ranking: string, call: Call) {
  const roles = publicRoles(call)
  const rows = [...new Set(roles.map((role) => role.accountId))].map((accountId) => {
    const account = call.store.get(accounts, accountId)
    const own = roles.filter((role) => role.accountId === accountId)
    const luck = 0.3 + randomOf(ranking + accountId)()
    const talks = own.reduce((sum, role) => sum + role.talkNum, 0) * luck
    return {
      id: Number(accountId),
      accountId,
      authorNickname: nameOf(account),
      authorAvatar: addressOf(account?.avatar ?? '', call.origin),
      uniqueUsers: Math.round(talks / 7),
      score: Math.round(talks * 3),
      totalMsg: Math.round(talks * 12),
      qualifiedCount: own.length,
    }
  })
  return sortedBy(rows, (row) => row.score)
}
