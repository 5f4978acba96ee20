/*
 * Covers the search history and the sorting of results into tiers, both without a network. The
 * history runs on a storage in memory, which is passed in explicitly.
 */
import { expect, test } from 'vitest'
import { memoryStorage } from '@/platform/storage'
import { forget, readHistory, remember } from './history'
import { normalizeSearchRelevanceResults, shouldShowSearchRelatedDivider } from './relevance'

test('the history holds ten searches, the latest first and each once', () => {
  const store = memoryStorage()
  const texts = () => readHistory(store).map(({ text }) => text)
  for (let n = 1; n <= 11; n++) remember(`s${n}`, store)
  expect(texts()).toEqual(['s11', 's10', 's9', 's8', 's7', 's6', 's5', 's4', 's3', 's2'])
  // "s5" moves to the front without lengthening the list. "S5" is a different text, so it is added
  // and pushes out the oldest, "s2".
  remember('s5', store)
  remember('S5', store)
  expect(texts().slice(0, 3)).toEqual(['S5', 's5', 's11'])
  expect(texts()).toHaveLength(10)
  forget('s5', store)
  expect(texts()).not.toContain('s5')
  expect(readHistory(memoryStorage({ searchHistory: 'broken' }))).toEqual([])
})

// An index given as text is ignored, so all results stay high. With index 0 the middle result
// keeps its own "high" and splits the related ones into two runs, hence dividers at 0 and 2.
test.each([
  [undefined, 'hhh', []],
  [{}, 'hhh', []],
  [{ relatedStartIndex: '1' }, 'hhh', []],
  [{ relatedStartIndex: 0 }, 'rhr', [0, 2]],
  [{ relatedStartIndex: 2 }, 'hhr', [2]],
])('%j makes %s with dividers at %j', (relevance, tiers, dividers) => {
  const own = { searchRelevanceTier: 'high' as const }
  const results = normalizeSearchRelevanceResults([{}, own, {}], relevance)
  expect(results.map((result) => result.searchRelevanceTier[0]).join('')).toBe(tiers)
  const begins = results.flatMap((_, at) => (shouldShowSearchRelatedDivider(results, at) ? at : []))
  expect(begins).toEqual(dividers)
})
