import { expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import { useReviews } from './useReviews'

/** Pages of one review each, r1, r2 and so on, and ratings that add up to this many. */
function serviceWith(pages: number, ratingCount = 9) {
  return vi.spyOn(http, 'request').mockImplementation(async ({ url, data }) => {
    const page = Number((data as { cursor?: string }).cursor || 1)
    const answers: Record<string, object> = {
      reviews: {
        items: [{ reviewId: `r${page}` }],
        nextCursor: page < pages ? String(page + 1) : '',
      },
      aggregate: { average: 4.8, ratingCount, distribution: { 5: 3, 4: '-1' } },
    }
    const answer = answers[url.split('/').pop()!]
    return (answer ? { statusCode: 200, data: { data: answer } } : { statusCode: 500 }) as never
  })
}

test.each([
  ['r6', 6],
  ['r7', 6],
])('a link to %s loads %i pages and no more', async (wanted, pages) => {
  serviceWith(9)
  const reviews = useReviews('dice', wanted)
  await vi.waitFor(() => expect(reviews.rows.value).toHaveLength(pages))
  await new Promise((later) => setTimeout(later, 20))
  expect(reviews.rows.value).toHaveLength(pages)
})

test.each([
  [4, '—'],
  [5, '★ 4.8'],
])('%i ratings: %s', async (count, summary) => {
  serviceWith(1, count)
  const reviews = useReviews('dice')
  await vi.waitFor(() => expect(reviews.ratingCount.value).toBe(count))
  expect(reviews.summary.value).toBe(summary)
  expect([5, 4, 1].map(reviews.countWith)).toEqual([3, 0, 0])
  // Who may write is not known: that is no reason to hide what others wrote.
  expect(reviews.viewer.value.qualified).toBe(false)
})
