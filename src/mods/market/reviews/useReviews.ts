/*
 * Loads the reviews of one mod page by page, along with its rating totals and what the viewer may
 * do. The first page of a listing brings all three, later pages only rows. A new filter or order
 * starts the listing over, and so does the first call, which then pages on towards a linked
 * review. Votes change the loaded row in place, without a reload.
 */
import { computed, reactive, ref, shallowRef } from 'vue'
import { loginCheck } from '@/account'
import { countAfter } from '@/ui/format/counts'
import { usePagedRows } from '@/ui/list/usePagedRows'
import { useLatest } from '@/ui/lazy/useLatest'
import {
  getMarketplaceReviewAggregate,
  getMarketplaceReviews,
  getMarketplaceReviewViewerState,
  setMarketplaceReviewHelpful,
  type MarketReview,
  type ReviewAggregate,
  type ReviewViewerState,
} from '../../client/reviews'
import { modToast } from '../../modToast'
import { ratingText } from '../labels'
import { failureText } from '../../client/failureText'

const nobody: Partial<ReviewViewerState> = { qualified: false, viewerIsAuthor: false }
/** Fewer say nothing about a mod. */
export const enoughRatings = 5
/**
 * Pages loaded beyond the first while looking for a linked review, so six in all: the sixth is
 * still reached, a review on the seventh is not.
 */
const furthestPages = 5

/** What people think of a mod. A link may lead to one review, which is then looked for. */
export function useReviews(modId: string, wantedId = '') {
  const rows = ref<MarketReview[]>([])
  const aggregate = shallowRef<Partial<ReviewAggregate>>({})
  const viewer = shallowRef(nobody)
  const stars = ref(0)
  const sort = ref<'helpful' | 'recent'>('helpful')

  const ask = useLatest()
  async function loadPage(_: number, cursor = '') {
    const request = { modId, rating: stars.value, withText: true, sort: sort.value, cursor }
    const page = cursor ? await getMarketplaceReviews(request) : await loadFirst(request)
    // An empty cursor ends the list, and so does one that equals the cursor just sent, which would
    // otherwise fetch the same page again and again.
    return { rows: page.items, more: page.nextCursor !== cursor && page.nextCursor }
  }

  // The requests run side by side. If the viewer's state fails, `nobody` stands in and the reviews
  // still show; if either of the others fails, the whole page fails. `ask` is called before the
  // wait, so that a slow answer for an earlier filter does not overwrite newer totals.
  async function loadFirst(request: Parameters<typeof getMarketplaceReviews>[0]) {
    const isLatest = ask()
    const [page, sum, state] = await Promise.all([
      getMarketplaceReviews(request),
      getMarketplaceReviewAggregate(modId),
      getMarketplaceReviewViewerState(modId).catch(() => nobody),
    ])
    if (isLatest()) {
      aggregate.value = sum
      viewer.value = state
    }
    return page
  }

  const pages = usePagedRows(rows, () => ({
    load: loadPage,
    rowKey: ({ reviewId }) => reviewId,
    keep: (_, arrived) => arrived,
  }))

  const isWantedHere = computed(() => rows.value.some(({ reviewId }) => reviewId === wantedId))
  async function restart() {
    await pages.restart()
    for (let page = 0; wantedId && page < furthestPages; page++) {
      // Stops as soon as the review is among the rows, or when the list is no longer open for
      // another page.
      if (isWantedHere.value || pages.state.value !== 'open') return
      await pages.loadMore()
    }
  }
  void restart()

  function choose(chosen: { stars?: number; sort?: 'helpful' | 'recent' }) {
    const { stars: newStars = stars.value, sort: newSort = sort.value } = chosen
    if (newStars === stars.value && newSort === sort.value) return
    stars.value = newStars
    sort.value = newSort
    void restart()
  }

  const voting = reactive(new Set<string>())
  // The row changes only after the service has accepted the vote, so a failure leaves nothing to
  // undo. A second tap on the same review is ignored until the first is settled.
  async function toggleHelpful(review: MarketReview) {
    if (!loginCheck('page') || review.viewerOwn || voting.has(review.reviewId)) return
    const isHelpful = !review.viewerHelpful
    voting.add(review.reviewId)
    try {
      await setMarketplaceReviewHelpful(review.reviewId, isHelpful)
      review.viewerHelpful = isHelpful
      review.helpfulCount = countAfter(review.helpfulCount, isHelpful)
    } catch (error) {
      console.warn('A vote was not counted:', error)
      modToast(failureText(error, 'mod.marketplaceV2.helpfulError'))
    } finally {
      voting.delete(review.reviewId)
    }
  }

  const ratingCount = computed(() => countOf(aggregate.value.ratingCount))
  // Undefined below `enoughRatings`, which `summary` shows as a dash: 4 ratings give "—", 5 with
  // an average of 4.8 give "★ 4.8".
  const average = computed(() => {
    const known = aggregate.value.average
    return ratingCount.value >= enoughRatings && typeof known === 'number' ? known : undefined
  })

  return {
    modId,
    wantedId,
    rows,
    viewer,
    stars,
    sort,
    ratingCount,
    average,
    /** For the facts of the mod. */
    summary: computed(() => (average.value === undefined ? '—' : ratingText(average.value))),
    countWith: (star: number) => countOf(aggregate.value.distribution?.[star]),
    state: pages.state,
    loadMore: pages.loadMore,
    refresh: () => pages.refresh({ keepsPlace: () => true }),
    choose,
    voting,
    toggleHelpful,
    isFormOpen: ref(false),
  }
}

/**
 * Makes a count of whatever the service sent: '-1', a missing value and text that is no number
 * become 0, and 3.7 becomes 3.
 */
const countOf = (count: unknown) => Math.max(0, Math.trunc(Number(count)) || 0)

export type Reviews = ReturnType<typeof useReviews>
