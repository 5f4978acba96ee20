/*
 * Lets a signed-in account follow or unfollow an author, with one stored record for each pair.
 * Both endpoints first look up the account that is meant and end with 404 if there is none.
 */
import { findAccount } from '../accounts/accountRef'
import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import type { Text } from '../frame/language'
import { text } from '../frame/fields'
import { follows } from './follow'

const noAuthor: Text = {
  en: 'This author can’t be found.',
  'zh-Hans': '找不到这位作者。',
  'zh-Hant': '找不到這位作者。',
  ja: 'この作者は見つかりません。',
  ko: '찾을 수 없는 작가예요.',
}

const rules = { account: 'required', fields: { authorId: text } } as const

const followAuthor = endpoint(
  'POST',
  '/ai/character/user/follow',
  rules,
  ({ fields: { authorId }, store, account: { accountId } }) => {
    const { accountId: id } = findAccount(store, authorId) ?? fail(404, noAuthor)
    // Following twice changes nothing, so `followedAt` keeps the time of the first.
    if (store.get(follows, `${accountId}/author/${id}`)) return
    store.put(follows, { accountId, what: 'author', id, followedAt: new Date().toISOString() })
  },
)

const unfollowAuthor = endpoint(
  'POST',
  '/ai/character/user/unfollow',
  rules,
  ({ fields: { authorId }, store, account }) => {
    const { accountId: id } = findAccount(store, authorId) ?? fail(404, noAuthor)
    // This key has to match the one that `followAuthor` looks up: it takes the id of the account
    // found, not the text that was sent.
    store.delete(follows, `${account.accountId}/author/${id}`)
  },
)

export const authorEndpoints = [followAuthor, unfollowAuthor]
