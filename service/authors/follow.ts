/*
 * Records that an account follows an author, or removes that record. Both endpoints look the
 * author up first and build the key from the stored id, since the id sent may be enciphered. Only
 * a new follow is told to the author.
 */
import { findAccount } from '../frame/accountRef'
import { noAuthor } from './texts'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { tell } from '../activity/tell'
import { follows } from '../roles/follow'

const rules = { account: 'required', fields: { authorId: text } } as const

const followAuthor = endpoint(
  'POST',
  '/ai/character/user/follow',
  rules,
  ({ fields: { authorId }, store, account: { accountId } }) => {
    const { accountId: id } = findAccount(store, authorId) ?? fail(404, noAuthor)
    // Following twice keeps the first date and sends no second notice.
    if (store.get(follows, `${accountId}/author/${id}`)) return
    store.put(follows, { accountId, what: 'author', id, followedAt: new Date().toISOString() })
    tell(store, id, { type: 'subscribe', senderUserId: accountId })
  },
)

/**
 * Overrides the shared rule, so that a banned account can still unfollow.
 */
const unfollowAuthor = endpoint(
  'POST',
  '/ai/character/user/unfollow',
  { ...rules, account: 'evenBanned' },
  ({ fields: { authorId }, store, account }) => {
    const { accountId: id } = findAccount(store, authorId) ?? fail(404, noAuthor)
    store.delete(follows, `${account.accountId}/author/${id}`)
  },
)

export const followEndpoints = [followAuthor, unfollowAuthor]
