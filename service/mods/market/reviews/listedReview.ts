import { keptFor } from '../../../store/memory'
import { outline } from '../../../store/outline'
import type { Store } from '../../../store/store'
import { helped } from './describeReview'
import { reviews } from './review'

/** A review as far as lists choose and order by it. */
interface ListedReview {
  reviewId: string
  modId: string
  rating: number
  isWritten: boolean
  /** Whom it has helped: a minute old at most. */
  helpfulCount: number
}

const outlines = outline(reviews, (review, store): ListedReview => {
  const { reviewId, modId, rating, body } = review
  const helpfulCount = store.count(helped, reviewId)
  return { reviewId, modId, rating, isWritten: !!body, helpfulCount }
})

const renew = keptFor(60_000, (store) => {
  const counts = store.counts(helped)
  for (const row of outlines(store)) row.helpfulCount = counts.get(row.reviewId) ?? 0
})

/** What all say of all mods, newest first. */
export function listedReviews(store: Store): readonly ListedReview[] {
  renew(store)
  return outlines(store)
}
