/*
 * Removes comments and reviews that their ids show to be made up, unless a person has answered
 * them.
 */
import { reviews, type Review } from '../../mods/market/reviews/review'
import { commentLikes, comments } from '../../roles/comment'
import type { Store } from '../../store/store'

/** Older builds had made up what stood below characters and mods. It goes where nobody has answered it. */
export function forgetInventedTalk(store: Store) {
  // Filled completely before anything is forgotten, and by real comments only, so made-up answers
  // don't keep each other. Top-level comments add `undefined`, which matches no id.
  const answered = new Set<string | undefined>()
  for (const { commentId, rootId, parentId } of store.each(comments))
    if (!isInvented(commentId)) answered.add(rootId).add(parentId)
  for (const { commentId } of store.each(comments)) {
    if (!isInvented(commentId)) continue
    if (!answered.has(commentId)) store.forget(comments, commentId)
    else for (let fan = 2001; fan <= 2008; fan++) store.delete(commentLikes, `${fan}/${commentId}`)
  }
  for (const review of store.each(reviews))
    if (isInventedReview(review)) store.forget(reviews, review.reviewId)
}

const isInvented = (commentId: string) => /^(seed|featured)-/.test(commentId)

/**
 * A reply with any other id counts as written by a person and keeps the review.
 */
const isInventedReview = ({ reviewId, modId, reply }: Review) =>
  (reviewId === 'seed-review' || reviewId.startsWith(`${modId}-`)) &&
  (!reply || reply.replyId === `${reviewId}-reply`)
