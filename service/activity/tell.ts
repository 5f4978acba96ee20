import { randomUUID } from 'node:crypto'
import type { Store } from '../store/store'
import { interactions, type Interaction } from './notice'

type News = Omit<Interaction, 'messageId' | 'accountId' | 'isRead' | 'createTime'>

/** Adds to the Activity tab of an account. What somebody does to themselves is no news. */
export function tell(store: Store, accountId: string, news: News) {
  if (news.senderUserId === accountId) return
  store.add(interactions, {
    ...news,
    messageId: idOf(accountId, news),
    accountId,
    isRead: 0,
    createTime: Date.now(),
  })
}

/** Whoever follows or likes, takes it back and does it again is told of once. */
function idOf(accountId: string, news: News): string {
  const { type, subType, senderUserId, characterRoleId = '', commentId } = news
  if (subType === 'like') return [subType, accountId, senderUserId, commentId].join(' ')
  const isFollow = type === 'follow' || type === 'subscribe'
  return isFollow ? [type, accountId, senderUserId, characterRoleId].join(' ') : randomUUID()
}
