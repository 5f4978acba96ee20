/*
 * Answers what can be read about reviews: a page of them, the rating summary of a mod, and whether
 * the asker may review it. Each request passes requireMod first. The list filters and orders light
 * rows and fetches whole reviews just for the page it sends. viewerStateOf also decides who may
 * save a review, so a change to it changes writing too.
 */
import type {} from '@/mods/client/marketAnswers'
import type { ReviewViewerState } from '@/mods/client/reviews'
import { sortedBy } from '../../../frame/sorting'
import { endpoint, type Asker } from '../../../frame/endpoint'
import { flag, number, oneOf, optional, rowCount, text } from '../../../frame/fields'
import { requireMod } from '../../access'
import type { Mod } from '../../mod'
import { hasUsed } from '../../roleMod'
import { describeReview } from './describeReview'
import { ratingOf } from './ratings'
import { listedReviews } from './listedReview'
import { reviews } from './review'
import { remembered } from '../../../store/memory'
import { cursor } from '../../../frame/paging'

const list = endpoint(
  'GET',
  '/ai/mod/market/reviews',
  {
    code: 0,
    fields: {
      modId: text,
      rating: optional(number),
      withText: optional(flag),
      sort: optional(oneOf(['helpful', 'recent'])),
      limit: optional(rowCount),
      cursor: optional(cursor),
    },
  },
  ({ fields: { modId, rating = 0, withText, sort, limit = 20, cursor: start = 0 }, ...asker }) => {
    requireMod(asker, modId)
    const { store } = asker
    const all = listedReviews(store)
    // The key must name everything that the choice below depends on, or different requests would
    // share one result. Start and limit stay out of it, since the page is cut afterwards.
    const found = remembered(all, `${modId} ${rating} ${withText} ${sort}`, () => {
      const chosen = all.filter(
        (review) =>
          review.modId === modId &&
          (!rating || review.rating === rating) &&
          (!withText || review.isWritten),
      )
      // Rows come newest first already, so 'recent' and no sort at all need no further work.
      return sort === 'helpful' ? sortedBy(chosen, ({ helpfulCount }) => helpfulCount) : chosen
    })
    // A page has 50 rows at most: start 40 with limit 80 ends at 90.
    const end = start + Math.min(limit, 50)
    // A row whose review is gone gives nothing, so a page may be shorter than its limit while the
    // cursor still counts rows.
    const page = found.slice(start, end).flatMap((row) => store.get(reviews, row.reviewId) ?? [])
    return {
      items: page.map((review) => describeReview(review, asker)),
      nextCursor: end < found.length ? String(end) : '',
    }
  },
)

const aggregate = endpoint(
  'GET',
  '/ai/mod/market/reviews/aggregate',
  { fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...asker }) => ratingOf(asker.store, requireMod(asker, modId).modId),
)

const viewer = endpoint(
  'GET',
  '/ai/mod/market/review/me',
  { fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...asker }) => viewerStateOf(requireMod(asker, modId), asker),
)

/** Whoever has had a reply with a mod can say what it is worth. */
export function viewerStateOf(mod: Mod, asker: Asker): ReviewViewerState {
  const { store, account } = asker
  const no = { qualified: false, viewerIsAuthor: false }
  if (!account) return { ...no, reason: 'login_required' }
  const { accountId } = account
  if (mod.accountId === accountId)
    return { ...no, reason: 'author_cannot_review', viewerIsAuthor: true }
  const [own] = store.list(reviews, { where: { accountId, modId: mod.modId }, limit: 1 })
  // An earlier review is enough by itself, so its writer can still edit it when hasUsed says no.
  if (!own && !hasUsed(store, accountId, mod.modId))
    return { ...no, reason: 'successful_use_required' }
  return {
    qualified: true,
    viewerIsAuthor: false,
    ...(own && { review: describeReview(own, asker) }),
  }
}

export const readEndpoints = [list, aggregate, viewer]
