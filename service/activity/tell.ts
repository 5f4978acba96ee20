import { randomUUID } from 'node:crypto'
import type { Store } from '../store/store'
import { interactions, type Interaction } from './notice'

type News = Omit<Interaction, 'messageId' | 'accountId' | 'isRead' | 'createTime'>

/** Adds to the Activity tab of an account. What somebody does to themselves is no news. */
export function tell(store: Store, accountId: string, news: News) {
  if (news.senderUserId === accountId) return
  store.put(interactions, {
    ...news,
    messageId: idOf(accountId, news),
    accountId,
    isRead: 0,
    createTime: Date.now(),
  })
}

/** Whoever follows, leaves and follows again is told of once. */
function idOf(accountId: string, { type, senderUserId, characterRoleId = '' }: News): string {
  const isOnce = type === 'follow' || type === 'subscribe'
  return isOnce ? [type, accountId, senderUserId, characterRoleId].join(' ') : randomUUID()
}
