/*
 * Keeps for each account the authors that it doesn't want to be offered, and takes their roles out
 * of what a feed may show. The endpoints write, list and delete these records, and offeredRoles
 * reads them anew at each call, so a change counts from the next request on.
 */
import type {} from '@/authors/hidden/hiddenAuthors'
import { accounts, longestBio, nameOf, type Account } from '../frame/account'
import { findAccount } from '../frame/accountRef'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { shortened } from '../frame/words'
import { without } from '../roles/groups'
import type { ListedRole } from '../roles/listedRole'
import { wantedRoles, type Zone } from '../roles/publicRoles'
import { addressOf } from '../frame/pictures'
import { defineKind } from '../store/kind'
import { remembered } from '../store/memory'
import type { Store } from '../store/store'
import { noAuthor } from './texts'

/** An author whose roles an account doesn't want to be offered. */
interface Hidden {
  accountId: string
  authorId: string
}

const hiddenAuthors = defineKind<Hidden>({
  name: 'hiddenAuthor',
  // Made of both ids, so hiding an author twice leaves one record, and restore can name it without
  // a search. The owner is what the lists below are asked by.
  id: ({ accountId, authorId }) => `${accountId}/${authorId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: 'account', id: ({ authorId }) => authorId },
})

const folder = '/ai/character/recommend'

const list = endpoint(
  'GET',
  `${folder}/author-blocks`,
  { account: 'required', code: 0 },
  ({ store, account, origin }) =>
    store.list(hiddenAuthors, { owner: account.accountId }).flatMap(({ authorId }) => {
      const author = store.get(accounts, authorId)
      // A record without an account behind it is left out, and the rest of the list still arrives.
      if (!author) return []
      const avatar = addressOf(author.avatar, origin)
      const authorDesc = shortened(author.authorDesc, longestBio)
      return { accountId: authorId, nickName: nameOf(author), avatar, authorDesc }
    }),
)

const hide = endpoint(
  'POST',
  `${folder}/author-block`,
  { account: 'evenBanned', code: 0, fields: { authorAccountId: text } },
  ({ fields: { authorAccountId }, store, account: { accountId } }) => {
    // The id sent may be plain or enciphered. The record takes the stored one, because
    // offeredRoles compares it with the accountId of roles.
    const { accountId: authorId } = findAccount(store, authorAccountId) ?? fail(404, noAuthor)
    store.put(hiddenAuthors, { accountId, authorId })
  },
)

/**
 * Builds the key from the id as it is sent, so it expects the plain id that the list gives out.
 */
const restore = endpoint(
  'DELETE',
  `${folder}/author-block/:accountId`,
  { account: 'evenBanned', code: 0, fields: { accountId: text } },
  ({ fields, store, account }) =>
    store.delete(hiddenAuthors, `${account.accountId}/${fields.accountId}`),
)

/** Authors may publish what few readers should meet. Who has its address, or searches for it, does. */
const forMany = (roles: readonly ListedRole[]) =>
  remembered(roles, 'for many', () =>
    roles.filter(({ recommendStatus }) => recommendStatus !== 'demoted'),
  )

/** The public roles that a feed may offer to this reader. */
export function offeredRoles(reader: { store: Store; account: Account | undefined }, zone?: Zone) {
  const { store, account } = reader
  // A guest has hidden nobody, so only the demoted roles are missing.
  const hidden = account ? store.list(hiddenAuthors, { owner: account.accountId }) : []
  const unwanted = hidden.map(({ authorId }) => authorId)
  // What is the same for everybody comes first, as forMany remembers it for the list of roles. The
  // choice of one reader has to stay outside, or others would get it too.
  return without(forMany(wantedRoles(reader, zone)), 'accountId', unwanted)
}

export const hiddenAuthorEndpoints = [list, hide, restore]
