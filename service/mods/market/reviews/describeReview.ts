import type { MarketReview } from '@/mods/client/reviews'
import type { Asker } from '../../../frame/endpoint'
import { defineKind } from '../../../store/kind'
import type { Review } from './review'

/** An account whom a review has helped. */
export interface Helped {
  accountId: string
  reviewId: string
}

export const helped = defineKind<Helped>({
  name: 'modReviewHelped',
  id: ({ accountId, reviewId }) => `${accountId} ${reviewId}`,
  owner: { kind: 'modReview', id: ({ reviewId }) => reviewId },
  goesWith: { kind: 'account', id: ({ accountId }) => accountId },
})

export function describeReview(review: Review, { store, account }: Asker): MarketReview {
  const { reviewId, reply, editedTime, pastHelpful = 0 } = review
  const all = store.list(helped, { owner: reviewId })
  return {
    reviewId,
    reviewerAccountNumId: Number(review.accountId),
    reviewedVersion: review.reviewedVersion,
    verifiedUse: true,
    rating: review.rating,
    body: review.body,
    contentLanguage: review.contentLanguage,
    helpfulCount: pastHelpful + all.length,
    createTime: review.createTime,
    edited: !!editedTime,
    editedTime,
    viewerOwn: review.accountId === account?.accountId,
    viewerHelpful: all.some(({ accountId }) => accountId === account?.accountId),
    ...(reply && { authorReply: { ...reply, authorNumId: Number(reply.accountId) } }),
  }
}
