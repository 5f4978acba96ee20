/*
 * Reads authors and their public roles, and sends follows and bans. Account ids are enciphered for
 * reading and following, while role ids and the account in a ban go out as they are. The two
 * loaders reject on failure, whereas the changes resolve to an outcome whose `ok` the caller has
 * to check.
 */
import { encrypt } from '@/api/cipher'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'
import { settings } from '@/platform/settings'
import type { RoleCard } from '@/roles'

/** What everybody may know of an author. */
export interface Author {
  id: number | string
  accountId: string
  nickName?: string
  avatar?: string
  authorDesc?: string
  followerNum?: number
  publicRoleNum?: number
  /** The viewer subscribes to the author. */
  isUserFollow?: boolean
}

export interface Ban {
  /** Of the author, not enciphered. */
  accountId: string
  forbidDayNum: number
  forbidReason: string
}

interface RolePage {
  roleList: RoleCard[]
  size: number
  hasNextPage: boolean
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/user/publicInfo': Author
    'GET /ai/character/role/publicList': RolePage
    'POST /ai/character/user/follow': object
    'POST /ai/character/user/unfollow': object
    'POST /ai/character/forbidUser': object
  }
}

const hidden = (accountId: string) => encrypt(accountId, settings.cipherKey)
const pageSize = 10

export const loadAuthor = (accountId: string) =>
  load(requestUrl.getPublicInfo, { accountId: hidden(accountId) })

/**
 * Answers one page of at most ten roles if the service honours `pageSize`; `more` tells whether to
 * ask for the next `pageNum`.
 */
export async function loadRolesOf(accountId: string, pageNum: number) {
  const asked = { pageNum, pageSize, accountId: hidden(accountId) }
  const { roleList, hasNextPage } = await load(requestUrl.getPublicList, asked)
  return { rows: roleList, more: hasNextPage }
}

/**
 * `follows` is the state that is wanted, not the present one: true subscribes, false ends it.
 */
export const followAuthor = (accountId: string, follows: boolean) =>
  post(follows ? requestUrl.userFollow : requestUrl.userUnfollow, { authorId: hidden(accountId) })

export const followRole = (roleId: string, follows: boolean) =>
  post(follows ? requestUrl.roleFollow : requestUrl.roleUnfollow, { roleId })

export const banAuthor = (ban: Ban) => post(requestUrl.forbidUser, ban)
