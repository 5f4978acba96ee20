/*
 * Sends the marketplace's review requests through sendModRequest: reading, writing, replying,
 * marking as helpful and reporting. Reads and saves cut the answer down to named fields, so a new
 * field stays unseen until its name is listed here. The page of reviews and the viewer's own
 * review share one reader, safeMarketReview. Deletions, helpful marks and reports hand back what
 * sendModRequest gives, unpicked.
 */
import { sendModRequest } from './modRequest'
import { limitOf, readPage } from './paging'
import { isRecord, pickFields, recordOf } from './values'

interface AuthorReply {
  replyId: string
  authorNumId: number
  body: string
  contentLanguage: string
  createTime: string
  editedTime?: string
}

export interface MarketReview {
  reviewId: string
  reviewerAccountNumId: number
  reviewedVersion: string
  verifiedUse: boolean
  rating: number
  body?: string
  contentLanguage: string
  helpfulCount: number
  createTime: string
  edited: boolean
  editedTime?: string
  viewerOwn: boolean
  viewerHelpful: boolean
  internalOnly?: boolean
  authorReply?: AuthorReply
}

/**
 * Picks twice, because pickFields copies a listed value whole: naming authorReply in the first
 * list would let all of the reply's fields through. The casts check nothing, so a field that the
 * service leaves out is missing here too, whatever the type says.
 */
function safeMarketReview(source: unknown): MarketReview {
  const { authorReply } = recordOf(source)
  const review = pickFields<MarketReview>(source, [
    'reviewId',
    'reviewerAccountNumId',
    'reviewedVersion',
    'verifiedUse',
    'rating',
    'body',
    'contentLanguage',
    'helpfulCount',
    'createTime',
    'edited',
    'editedTime',
    'viewerOwn',
    'viewerHelpful',
    'internalOnly',
  ]) as MarketReview
  // With null or no reply the key itself stays away, so its absence means that the author hasn't
  // answered.
  if (!authorReply) return review
  const reply = pickFields<AuthorReply>(authorReply, [
    'replyId',
    'authorNumId',
    'body',
    'contentLanguage',
    'createTime',
    'editedTime',
  ]) as AuthorReply
  return { ...review, authorReply: reply }
}

interface ReviewRequest {
  modId: string
  /** 1 to 5 stars; 0 for all. */
  rating?: number
  withText?: boolean
  sort?: 'helpful' | 'recent'
  limit?: number
  cursor?: string
}

export async function getMarketplaceReviews(request: ReviewRequest) {
  const { modId, rating = 0, withText = false, sort = 'helpful', cursor = '' } = request
  // Defaults stand in only for undefined. Without a rating the request carries 0, which asks for
  // all stars.
  const data = { modId, rating, withText, sort, limit: limitOf(request.limit), cursor }
  return readPage(await sendModRequest('GET', '/ai/mod/market/reviews', { data }), safeMarketReview)
}

export interface ReviewAggregate {
  average?: number
  ratingCount: number
  reviewCount: number
  /** By stars, "1" to "5". */
  distribution: Record<string, number>
}

export async function getMarketplaceReviewAggregate(modId: string) {
  const payload = await sendModRequest('GET', '/ai/mod/market/reviews/aggregate', {
    data: { modId },
  })
  // The result is partial: callers must expect any of these to be missing. The distribution is
  // taken whole, its keys unchecked.
  return pickFields<ReviewAggregate>(payload, [
    'average',
    'ratingCount',
    'reviewCount',
    'distribution',
  ])
}

export interface ReviewViewerState {
  /** May write a review. */
  qualified: boolean
  reason?: 'author_cannot_review' | 'successful_use_required' | 'login_required' | 'not_eligible'
  viewerIsAuthor: boolean
  review?: MarketReview
}

export async function getMarketplaceReviewViewerState(modId: string) {
  const payload = await sendModRequest('GET', '/ai/mod/market/review/me', { data: { modId } })
  const { review } = recordOf(payload)
  // The review is left out of the picked names and read on its own, else it would pass with its
  // unlisted fields. Null or a list is no record; then false is spread, which adds no key.
  return {
    ...pickFields<ReviewViewerState>(payload, ['qualified', 'reason', 'viewerIsAuthor']),
    ...(isRecord(review) && { review: safeMarketReview(review) }),
  }
}

export async function saveMarketplaceReview(body: {
  modId: string
  rating: number
  body?: string
  contentLanguage: string
}) {
  const payload = await sendModRequest('PUT', '/ai/mod/market/review', { data: body })
  return pickFields<{ reviewId: string }>(payload, ['reviewId'])
}

export const deleteMarketplaceReview = (reviewId: string) =>
  sendModRequest('DELETE', '/ai/mod/market/review', { data: { reviewId } })

/**
 * One path serves both ways: PUT sets the mark, DELETE takes it back.
 */
export const setMarketplaceReviewHelpful = (reviewId: string, helpful: boolean) =>
  sendModRequest(helpful ? 'PUT' : 'DELETE', '/ai/mod/market/review/helpful', {
    data: { reviewId },
  })

export async function saveMarketplaceReviewReply(body: {
  reviewId: string
  body: string
  contentLanguage: string
}) {
  const payload = await sendModRequest('PUT', '/ai/mod/market/review/reply', { data: body })
  return pickFields<{ reviewId: string; replyId: string }>(payload, ['reviewId', 'replyId'])
}

export const deleteMarketplaceReviewReply = (reviewId: string) =>
  sendModRequest('DELETE', '/ai/mod/market/review/reply', { data: { reviewId } })

interface Report {
  targetType: 'mod' | 'author' | 'review'
  modId: string
  reviewId?: string
  reason: 'safety' | 'privacy' | 'policy' | 'rights' | 'marketplace_integrity' | 'legal' | 'other'
  details?: string
}

/**
 * Details of blanks only, such as "  ", are trimmed to an empty text and become undefined, as does
 * an empty reviewId.
 */
export const reportMarketplaceContent = ({ reviewId, details, ...report }: Report) =>
  sendModRequest('POST', '/ai/mod/market/report', {
    data: {
      ...report,
      reviewId: reviewId || undefined,
      details: details?.trim() || undefined,
    },
  })
