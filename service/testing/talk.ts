import { reviews } from '../mods/market/reviews/review'
import { comments } from '../roles/comment'
import type { Store } from '../store/store'

/** What somebody has written below a role, and thinks of a mod. `usualCalls.ts` names both. */
export function plantTalk(store: Store) {
  const createTime = new Date().toISOString()
  const comment = store.put(comments, {
    commentId: 'a-comment',
    characterRoleId: 'bai-fox',
    accountId: '2002',
    content: 'I lent an umbrella and got back a cloud.',
    imageUrls: '',
    createTime,
  })
  const review = store.put(reviews, {
    reviewId: 'a-review',
    modId: 'heart-ledger',
    accountId: '2001',
    rating: 4,
    body: 'It noticed that I never ask back. Fair.',
    contentLanguage: 'en',
    reviewedVersion: '1.0.0',
    createTime,
  })
  return { comment, review }
}
