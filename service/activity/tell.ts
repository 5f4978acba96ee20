import { randomUUID } from 'node:crypto'
import type { Store } from '../store/store'
import { interactions, type Interaction, type Told } from './notice'
import { passed, refused } from './texts'

type News = Omit<Interaction, 'messageId' | 'accountId' | 'isRead' | 'createTime'>

/** Adds to the Activity tab of an account. What somebody does to themselves is no news. */
export function tell(store: Store, accountId: string, news: News) {
  if (news.senderUserId === accountId) return
  const notice: Interaction = {
    ...news,
    messageId: noticeId(accountId, news),
    accountId,
    isRead: 0,
    createTime: Date.now(),
  }
  if (news.subType === 'waiting') store.put(interactions, notice)
  else store.add(interactions, notice)
}

/**
 * Whoever follows or likes, takes it back and does it again is told of once. A list that waits has one
 * notice, which is new again with each work that joins it.
 */
export function noticeId(accountId: string, news: News): string {
  const { type, subType, senderUserId, characterRoleId = '', commentId, told } = news
  if (subType === 'waiting') return [subType, accountId, told?.deepLink].join(' ')
  if (subType === 'like') return [subType, accountId, senderUserId, commentId].join(' ')
  const isFollow = type === 'follow' || type === 'subscribe'
  return isFollow ? [type, accountId, senderUserId, characterRoleId].join(' ') : randomUUID()
}

/** An author hears what an administrator has decided about a work. */
export function tellVerdict(
  store: Store,
  accountId: string | undefined,
  { isPass, ...work }: Omit<Told, 'sentence'> & { isPass: boolean },
) {
  const told = { sentence: isPass ? passed : refused, ...work }
  if (accountId) tell(store, accountId, { type: 'system', told })
}
