import { isCounted } from '../frame/account'
import { defineKind } from '../store/kind'

/** An account follows a role, or the author of roles. */
export interface Follow {
  accountId: string
  what: 'role' | 'author'
  /** `characterRoleId` of the role, account of the author. */
  id: string
  followedAt: string
}

export const follows = defineKind<Follow>({
  name: 'follow',
  id: ({ accountId, what, id }) => `${accountId}/${what}/${id}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: ({ what }) => (what === 'role' ? 'role' : 'account'), id: ({ id }) => id },
  time: (follow) => Date.parse(follow.followedAt),
  countsFor: ({ accountId, what, id }) => (isCounted(accountId) ? [`${what}/${id}`] : []),
})
