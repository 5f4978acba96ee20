/*
 * Checks the tables of rankings, the texts for their figures and the shuffle, all without mounting
 * a component. The locale and its texts are loaded before the tests are declared, because the
 * expected strings are English.
 */
import { expect, test } from 'vitest'
import { hasText, setLocale } from '@/i18n'
import { loadTexts } from '@/i18n'
import { ENTRY_PREFIX_MAP } from './client'
import { formatAuthorStat, formatCampaignHeatText } from './rankedAuthor'
import { fisherYatesShuffle } from './shuffle'
import { ENTRY_SUBS_MAP, findSubMeta } from './subRankings'

await setLocale('en')
await loadTexts(['discover'])

test('every ranking has its path and its texts', () => {
  const subs = Object.values(ENTRY_SUBS_MAP).flat()
  // Five each for hot, newcard and author, one each for campaign and galgame.
  expect(subs).toHaveLength(17)
  for (const { labelKey, captionKey } of subs)
    expect([labelKey, captionKey].filter((key) => !hasText(key))).toEqual([])
  // Joined the same way as in `loadRanking`. This ranking is worth a check because its key
  // `msgCount` differs from its path.
  expect(ENTRY_PREFIX_MAP.author + findSubMeta('author', 'msgCount')!.endpoint).toBe(
    '/ai/character/ranking/v2/author/msg-count',
  )
  // "story" is no entry at all, and "latest" exists but belongs to another entry; both must give
  // undefined rather than throw.
  expect(findSubMeta('story', 'all') ?? findSubMeta('hot', 'latest')).toBeUndefined()
})

test.each([
  ['rising', { uniqueUsers: 12500 }, '12500 chatter(s)'],
  ['paid', { score: 12500 }, '12.5K buzz'],
  ['msgCount', { totalMsg: 12500 }, '12.5K message(s) total'],
  ['longchat', { qualifiedCount: 0 }, '0 card(s)'],
  ['longchat', { qualifiedCount: null }, ''],
  ['volume', {}, ''],
])('the figure of %s for %j is "%s"', (ranking, author, text) => {
  expect(formatAuthorStat(author, ranking)).toBe(text)
})

test('a campaign shows how well a role does once there is a score', () => {
  expect(formatCampaignHeatText('12500')).toBe('12.5K buzz')
  // Zero and negative scores count as no score, just like text that is no number.
  for (const none of [0, -1, 'x', undefined]) expect(formatCampaignHeatText(none)).toBe('')
})

test('a shuffle reaches every order and loses nothing', () => {
  const orders = new Set<string>()
  // The first draw chooses among three places, 0, 0.5 and 0.99 giving 0, 1 and 2; the second
  // chooses among two. That makes 3 × 2 = 6 runs, enough to meet each order exactly once.
  for (const first of [0, 0.5, 0.99])
    for (const second of [0, 0.99]) {
      // The shuffle uses the draws up, so each run needs its own list. Draws of 0 and 0 turn abc
      // into cba and then into bca.
      const numbers = [first, second]
      orders.add(fisherYatesShuffle(['a', 'b', 'c'], () => numbers.shift()!).join(''))
    }
  expect([...orders].sort()).toEqual(['abc', 'acb', 'bac', 'bca', 'cab', 'cba'])
})
