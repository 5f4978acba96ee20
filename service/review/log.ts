import { randomUUID } from 'node:crypto'
import type { ReviewLog } from '@/roles/review/reviewHistory'
import { interactions } from '../notices/notice'
import type { Role } from '../roles/role'
import type { Account } from '../accounts/account'
import type { Kind, Store } from '../store/store'

type Log = ReviewLog & { id: string; characterRoleId: string; createTime: string }

export const reviewLogs: Kind<Log> = {
  name: 'reviewLog',
  id: ({ id }) => id,
  owner: ({ characterRoleId }) => characterRoleId,
  time: ({ createTime }) => Date.parse(createTime),
}

export function logReview(
  store: Store,
  { characterRoleId }: Role,
  reviewer: Account,
  review: Omit<ReviewLog, 'id' | 'createTime' | 'reviewer' | 'reviewerName'>,
) {
  store.put(reviewLogs, {
    ...review,
    id: randomUUID(),
    characterRoleId,
    reviewer: reviewer.accountId,
    reviewerName: reviewer.nickName,
    createTime: new Date().toISOString(),
  })
}

/** The author learns of a decision on the Activity tab. */
export function tellAuthor(store: Store, { accountId }: Role) {
  store.put(interactions, { messageId: randomUUID(), accountId, type: 'system', isRead: 0 })
}
