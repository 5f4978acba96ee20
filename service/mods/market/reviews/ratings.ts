/*
 * Sums up the ratings of a mod from counts by star, without reading its reviews.
 */
import type { Store } from '../../../store/store'
import { reviews } from './review'

/** What all who rated a mod think of it together. */
export function ratingOf(store: Store, modId: string) {
  // The space ends the id, so a mod whose id merely starts alike is left out.
  const given = store.counts(reviews, `${modId} `)
  const stars = [1, 2, 3, 4, 5].map((star) => given.get(`${star}`) ?? 0)
  const ratingCount = stars.reduce((sum, count) => sum + count, 0)
  // Two fours and a five give 13 over 3 ratings, an average of 4.33.
  const sum = stars.reduce((sum, count, index) => sum + count * (index + 1), 0)
  return {
    ...(ratingCount && { average: Math.round((sum / ratingCount) * 100) / 100 }),
    ratingCount,
    reviewCount: given.get('written') ?? 0,
    distribution: Object.fromEntries(stars.map((count, index) => [String(index + 1), count])),
  }
}
