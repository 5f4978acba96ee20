/*
 * Records whom a review has helped, and turns a stored review into what one asker sees of it. The
 * helpful count and the viewer's own flags are not part of the review: they are worked out from
 * the store at each call.
 */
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
  // Account and review together make the id, so voting twice meets the same record. Others build
  // this string by hand to look up or delete a vote, so its format must stay alike everywhere.
  id: ({ accountId, reviewId }) => `${accountId} ${reviewId}`,
  owner: { kind: 'modReview', id: ({ reviewId }) => reviewId },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  countsFor: ({ reviewId }) => [reviewId],
})

export function describeReview(review: Review, { store, account }: Asker): MarketReview {
  const { reviewId, reply, editedTime } = review
  return {
    reviewId,
    reviewerAccountNumId: Number(review.accountId),
    reviewedVersion: review.reviewedVersion,
    verifiedUse: true,
    rating: review.rating,
    body: review.body,
    contentLanguage: review.contentLanguage,
    helpfulCount: store.count(helped, reviewId),
    createTime: review.createTime,
    edited: !!editedTime,
    editedTime,
    viewerOwn: review.accountId === account?.accountId,
    viewerHelpful: !!store.get(helped, `${account?.accountId} ${reviewId}`),
    ...(reply && { authorReply: { ...reply, authorNumId: Number(reply.accountId) } }),
  }
}
