/*
 * Checks when the market shows shelves, which orders it offers, and how its loader asks again
 * after a failure. The loader runs against a stubbed `http.request`, whose recorded calls reveal
 * the attempt key that went out in the header.
 */
import { expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import { createMarketLoader } from './loadMarket'
import { everything, hasShelves, noFilters, sortsFor, type SearchChoice } from './marketSearch'

// Each row changes one thing in `everything`. An author with an empty name still narrows the
// market, because the code compares the author with `undefined` and doesn't look at the name.
test.each<[what: string, change: Partial<SearchChoice>, shelves: boolean]>([
  ['nothing', {}, true],
  ['words', { query: 'dice' }, false],
  ['another order', { sort: 'newest' }, false],
  ['an author without a name', { author: { id: 7, name: '' } }, false],
  ['a filter of the sheet', { filters: { ...noFilters, minRating: 4 } }, false],
  ['the whole list of a shelf', { isExpanded: true }, false],
])('%s: shelves %o', (_, change, shelves) =>
  expect(hasShelves({ ...everything, ...change })).toBe(shelves),
)

test('only what was searched for can be relevant', () => {
  expect(sortsFor(everything)).not.toContain('relevance')
  expect(sortsFor({ ...everything, query: 'dice' })[0]).toBe('relevance')
})

/** The answers that the service gives one after another; nothing where it gives none. */
function serviceThat(...answers: (object | undefined)[]) {
  return vi.spyOn(http, 'request').mockImplementation(async () => {
    const data = answers.shift()
    return (data ? { statusCode: 200, data: { data } } : { statusCode: 503, data: {} }) as never
  })
}
const keyOf = (call: unknown[]) =>
  (call[0] as { header: Record<string, string> }).header['X-Mod-Attempt-Key']

test('a page that failed is asked for again under its key, the next one under another', async () => {
  const page = { items: [{ modId: 'a' }], nextCursor: '20' }
  // The first call fails with 503, the second finds a page, and the third returns the very cursor
  // it was asked with.
  const request = serviceThat(undefined, page, { ...page, nextCursor: '20' })
  const load = createMarketLoader(() => {})
  const choice = { ...everything, query: 'dice' }
  await expect(load(choice)).rejects.toThrow()
  expect((await load(choice)).more).toBe('20')
  // A cursor that comes back would never end.
  expect((await load(choice, '20')).more).toBe(false)
  const [first, again, next] = request.mock.calls.map(keyOf)
  // A key belongs to the serialized search and is finished after an answer, so the failed search
  // keeps its own. The next page has another cursor, hence another key.
  expect(again).toBe(first)
  expect(next).not.toBe(first)
})

test('one shelf that fails leaves none half told', async () => {
  // One answer for each of the three shelves; a single failure rejects the whole load.
  serviceThat({ items: [] }, undefined, { items: [] })
  await expect(createMarketLoader(() => {})(everything)).rejects.toThrow()
})
