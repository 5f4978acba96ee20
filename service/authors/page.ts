/*
 * Answers what a reader sees of an author: the profile with its numbers, and the public roles page
 * by page. Both accept a plain or an enciphered id, go on with the stored one, and take the roles
 * from the same helper, so that the number and the list agree.
 */
import type {} from '@/authors/client'
import { findAccount } from '../frame/accountRef'
import { pageOf, paging } from '../frame/paging'
import { follows } from '../roles/follow'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { rolesByAuthor } from '../roles/groups'
import { publicRoles } from '../roles/publicRoles'
import { addressOf } from '../frame/pictures'
import { listedCard } from '../roles/roleCard'
import { noAuthor } from './texts'

const ofAuthor = { accountId: text }

/**
 * Groups the roles that are public for this reader by author. An author without any has no group,
 * hence the empty list.
 */
const rolesOf = (accountId: string, reader: Asker) =>
  rolesByAuthor(publicRoles(reader)).get(accountId) ?? []

const info = endpoint(
  'GET',
  '/ai/character/user/publicInfo',
  { fields: ofAuthor },
  ({ fields, ...reader }) => {
    const { store, account, origin } = reader
    // From here on the stored id counts; the one in the fields may be enciphered and would match
    // no follow and no role.
    const author = findAccount(store, fields.accountId) ?? fail(404, noAuthor)
    const { accountId, nickName, avatar, authorDesc } = author
    return {
      id: Number(accountId),
      accountId,
      nickName,
      avatar: addressOf(avatar, origin),
      authorDesc,
      followerNum: store.count(follows, `author/${accountId}`),
      publicRoleNum: rolesOf(accountId, reader).length,
      isUserFollow: !!account && !!store.get(follows, `${account.accountId}/author/${accountId}`),
    }
  },
)

const list = endpoint(
  'GET',
  '/ai/character/role/publicList',
  { fields: { ...paging, ...ofAuthor } },
  ({ fields: { accountId, ...asked }, ...reader }) => {
    const author = findAccount(reader.store, accountId) ?? fail(404, noAuthor)
    const own = rolesOf(author.accountId, reader)
    // Cuts the page before cards are made, so the work for a card is done only for roles that are
    // shown.
    const { page, ...rest } = pageOf(own, asked)
    const follower = reader.account?.accountId
    const roleList = page.map((role) => ({
      ...listedCard(role, reader),
      isFollow: !!reader.store.get(follows, `${follower}/role/${role.characterRoleId}`),
    }))
    return { roleList, ...rest }
  },
)

export const authorPageEndpoints = [info, list]
