/*
 * Pins down how answers of the market are read and how a search is turned into a query. The cases
 * feed in partial, odd and contradictory values and check what comes out as well as what must stay
 * away. Where toMatchObject is used, only the fields named in the case are compared.
 */
import { expect, test } from 'vitest'
import { safeAuthorTier } from './authorTier'
import { queryOf, type MarketSearch } from './market'
import { normalizeAcquirerBucket, safeMarketCard, safeMarketDetail } from './marketCard'
import { localizedField, marketplaceCountKey, sanitizeMarketplaceTags } from './vocabulary'

// The nested rating of 4.5 wins over the flat 3, and numbers may come as text. Only 'open' in
// lower case opens the collaboration; 'OPEN' reads as closed. The lowest price is the smallest
// effective one, here 10 against 30, and an offer without prices keeps its place in the list.
test.each<[sent: object, read: object]>([
  [
    { rating: { average: 4.5, ratingCount: '7' }, ratingAverage: 3 },
    { ratingAverage: 4.5, ratingCount: 7, reviewCount: 0 },
  ],
  [{ collaborationOpen: true }, { collaborationMode: 'open' }],
  [{ collaborationMode: 'OPEN' }, { collaborationMode: 'closed', collaborationOpen: false }],
  [{ isCommercial: true }, { commerceMode: 'points', commercial: true }],
  [
    { offers: [{ pointPrice: '30' }, {}, { effectivePrice: 10, listPrice: 50 }] },
    { lowestEffectivePrice: 10, offers: [{ effectivePrice: 30 }, {}, { basePointPrice: 50 }] },
  ],
  [{ author: { accountNumId: 'x' }, authorAccountNumId: 7 }, { authorName: '' }],
])('a mod of the market: %j', (sent, read) => expect(safeMarketCard(sent)).toMatchObject(read))

test('what the service leaves out stays out, and what it adds too', () => {
  // An account number of -1 is treated as none, and a missing rating doesn't turn into 0.
  const card = safeMarketCard({ name: 'Dice', secret: 1, author: { accountNumId: -1 } })
  for (const field of ['secret', 'ratingAverage', 'authorAccountNumId', 'lowestEffectivePrice'])
    expect(card).not.toHaveProperty(field)
  // Here readOnly is text and not a boolean; such a world book is left out as a whole.
  const publicWorldbook = { visibility: 'public', readOnly: 'true', name: 'Isles' }
  expect(safeMarketDetail({ item: {}, publicWorldbook })).not.toHaveProperty('publicWorldbook')
})

// A floor has to suit its kind: 90 is a full ten and 95 isn't, 1000 is beyond the hundreds, and
// 999 is too low for the thousands. The kind 'toString' would slip through a lookup that also
// finds inherited members.
test.each([
  ['tens', 90, true],
  ['tens', 95, false],
  ['hundreds', 1000, false],
  ['compact_thousands', 999, false],
  ['compact_thousands', 1200, true],
  ['toString', 10, false],
])('%s with the floor %i: %s', (kind, floor, isKnown) =>
  expect(normalizeAcquirerBucket({ kind, floor })).toEqual(isKnown ? { kind, floor } : undefined),
)

// The limit is 20 when left out and is held between 1 and 50, so 500 gives 50 and -3 gives 1.
// Sorting by relevance needs words to search for: a blank query gets 'recommended' instead, while
// an unknown sort with a query falls back to 'relevance'. The choice 'all' means no filter.
test.each<[MarketSearch, object]>([
  [
    { query: ' ', sort: 'relevance' },
    { q: ' ', sort: 'recommended', limit: 20 },
  ],
  [
    { query: 'dice', sort: 'newest', limit: 500 },
    { sort: 'newest', limit: 50 },
  ],
  [
    { query: 'dice', sort: 'odd' as never, limit: -3 },
    { sort: 'relevance', limit: 1 },
  ],
  [
    { category: 'all', commerceMode: 'all', contentRating: 'X' as never, minRating: 0 },
    { category: undefined, commerceMode: undefined, contentRating: undefined },
  ],
])('a search: %j', (search, query) => expect(queryOf(search)).toMatchObject(query))

test('tags and texts', () => {
  // The first three come out as one tag. That leaves six different ones, of which the first five
  // are kept.
  const sent = [' horror ', 'Horror', 'horror', 'stats', 'dice', 'drama', 'comedy', 'quests']
  expect(sanitizeMarketplaceTags(sent)).toEqual(['horror', 'stats', 'dice', 'drama', 'comedy'])
  // The empty Japanese name counts as missing, so ja falls back to the plain name, just as zh-Hans
  // does without a field of its own.
  const names = { name: '骰子', nameJa: '', nameEn: 'Dice' }
  expect(['en', 'ja', 'zh-Hans'].map((one) => localizedField(names, 'name', one))).toEqual([
    'Dice',
    '骰子',
    '骰子',
  ])
  expect([1, 2, 0].map((count) => marketplaceCountKey('a', count))).toEqual([
    'a.one',
    'a.other',
    'a.other',
  ])
})

// Null says that the band is open, and reads as 0; a missing upTo says nothing, so that band goes.
// The condition goes too, as it has no key.
test('an open last band is no fault, a band without an end is', () => {
  const commissionBands = [{ upTo: null, percent: 30 }, { percent: 10 }]
  const tier = safeAuthorTier({ conditions: [{ current: 1 }], rules: { commissionBands } })
  expect(tier.conditions).toEqual([])
  expect(tier.rules.commissionBands).toEqual([{ upTo: 0, percent: 30 }])
})
