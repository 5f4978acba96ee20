import type { Kind } from '../store/store'

/** An account follows a role, or the author of roles. */
export interface Follow {
  accountId: string
  what: 'role' | 'author'
  /** `characterRoleId` of the role, account of the author. */
  id: string
  followedAt: string
}

export const follows: Kind<Follow> = {
  name: 'follow',
  id: ({ accountId, what, id }) => `${accountId}/${what}/${id}`,
  owner: (follow) => follow.accountId,
  time: (follow) => Date.parse(follow.followedAt),
}

/** When an account last opened a role. */
export interface View {
  accountId: string
  characterRoleId: string
  lastViewedAt: string
}

export const views: Kind<View> = {
  name: 'view',
  id: ({ accountId, characterRoleId }) => `${accountId}/${characterRoleId}`,
  owner: (view) => view.accountId,
}
