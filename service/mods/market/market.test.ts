/*
 * Tries the market as its users meet it, through search, trends, reviews and world books, with a
 * new client and its seeded store for each test. Reviews, uses and changed mods are put straight
 * into the store where the way through the endpoints isn't the point. Searches rest on figures
 * that are kept for up to a minute, so a test either plants its data before the first search or
 * moves the clock past that minute.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { seedMods } from '../../seeds/mods'
import { mods } from '../mod'
import { noteUse } from '../roleMod'
import { plantTalk } from '../../testing/talk'
import { testClient } from '../../testing/testClient'
import { offerOf } from './offers'
import { reviews } from './reviews/review'

const market = '/ai/mod/market'

let client: ReturnType<typeof testClient>
beforeEach(() => {
  client = testClient()
})

/**
 * Only the fields that these tests read; an item of the answer has more, such as its offers.
 */
interface Found {
  items: { modId: string; owned: boolean; category: string; tags: string[] }[]
  suggestions: string[]
  nextCursor: string
}

const search = async (query: string): Promise<Found> =>
  (await client.get(`${market}/search?${query}`)).data.data
const idsOf = ({ items }: Found) => items.map(({ modId }) => modId)

test('samples age from start to start, and bring what a newer build says', () => {
  onTestFinished(() => void vi.useRealTimers())
  const { store } = client
  const planted = store.list(mods)
  store.put(mods, { ...store.get(mods, 'locked-room')!, description: 'As it was said before.' })
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 12 * 24 * 3600_000 })
  seedMods(store)
  // Equal to the first list in everything: the changed description is the seeded one again, and
  // twelve days have not moved the dates of the samples.
  expect(store.list(mods)).toEqual(planted)
})

test('a search goes page by page, and never shows a mod twice', async () => {
  const all: string[] = []
  let cursor = ''
  // The first page is asked for without a position, and the loop ends at the page that names no
  // next one.
  do {
    const page = await search(`limit=15&cursor=${cursor}`)
    all.push(...idsOf(page))
    cursor = page.nextCursor
  } while (cursor)
  expect(all.length).toBeGreaterThanOrEqual(40)
  // A set drops duplicates, so it is smaller than the list if two pages share a mod.
  expect(new Set(all).size).toBe(all.length)
  // A draft, and what the platform took off the market.
  for (const hidden of ['members-draft', 'last-almanac']) expect(all).not.toContain(hidden)
})

test.each([
  ['words in any language', 'q=骰子', ['honest-dice']],
  ['words as Taiwan reads them', 'q=心動帳本', ['heart-ledger']],
  ['all words', 'q=honest%20dice', ['honest-dice']],
  ['words with signs, accents and wide letters', 'q=%23Hónest%20ＤＩＣＥ!', ['honest-dice']],
  ['an author', 'authorAccountNumId=2008&category=format', ['text-thread']],
  ['all tags', 'tags=romance,pacing,relationship', ['slow-burn']],
  ['one of the plans', 'plans=quarter,year', ['newspaper', 'night-train']],
  ['a rating', 'minRating=3.9', ['heart-ledger']],
])('%s narrow the market', async (_, query, expected) => {
  // Has to come before the search, as ratings are kept with the listed mods and may lag by a
  // minute.
  plantTalk(client.store)
  // Sorted by id, because these rows are about which mods are found and not about their order.
  expect(idsOf(await search(query)).sort()).toEqual(expected)
})

test('what is cheap, and what costs nothing', async () => {
  // A mod with several plans is placed by its cheapest offer, so that is the price to compare.
  // Found doesn't declare offers, hence the cast.
  const prices = (await search('sort=price_desc&commerceMode=points')).items.map((mod) =>
    Math.min(
      ...(mod as never as { offers: { pointPrice: number }[] }).offers.map((one) => one.pointPrice),
    ),
  )
  // Compared with a sorted copy, since sort would change the list itself and the check would hold
  // for any order.
  expect(prices).toEqual([...prices].sort((one, other) => other - one))
})

test('a trend is what others have acquired this week, and nothing in a new store', async () => {
  onTestFinished(() => void vi.useRealTimers())
  vi.useFakeTimers({ toFake: ['Date'] })
  const trends: string[][] = []
  const trending = async () => idsOf(await search('sort=trending_7d&trendingOnly=true'))
  // Each round looks first and claims afterwards. The second look is made by the only account that
  // has the mod so far, and finds nothing; the one after the loop comes when another account has
  // it too.
  for (const email of ['member@example.com', 'ann@example.com']) {
    trends.push(await trending())
    await client.signIn(email)
    await client.post(`${market}/claim-free`, { modId: 'slow-burn' })
    // The figures for trends are kept for 60 seconds; one second more makes the next search count
    // the new claim.
    vi.advanceTimersByTime(61_000)
  }
  trends.push(await trending())
  // Eight days put both claims outside the week that counts.
  vi.advanceTimersByTime(8 * 24 * 3600_000)
  client.use()
  trends.push(await trending())
  expect(trends).toEqual([[], [], ['slow-burn'], []])
  // An order leaves nothing out.
  expect(idsOf(await search('sort=trending_7d')).length).toBeGreaterThan(10)
})

test('one bad review puts a mod behind those that nobody has rated, and many good ones lead', async () => {
  const rate = (modId: string, rating: number, times: number) => {
    for (let index = 0; index < times; index++) {
      const [reviewId, accountId] = [`${modId} ${rating} ${index}`, `reader ${index}`]
      const rest = { contentLanguage: 'en', reviewedVersion: '1.0.0', createTime: hence(-1) }
      client.store.put(reviews, { reviewId, modId, accountId, rating, ...rest })
    }
  }
  // Counting these reviews alone, standing is (average - 3) * count / (count + 5). One star once
  // gives -2 / 6, about -0.33, and five stars once 0.33. For night-train the average is 4.8 from
  // 25 reviews, so 1.8 * 25 / 30 = 1.5. A mod without ratings has 0 and lies between.
  rate('slow-burn', 1, 1)
  rate('honest-dice', 5, 1)
  rate('night-train', 5, 20)
  rate('night-train', 4, 5)
  for (const sort of ['recommended', 'top_rated']) {
    const found = idsOf(await search(`sort=${sort}&limit=50`))
    expect(found.slice(0, 2)).toEqual(['night-train', 'honest-dice'])
    expect(found.at(-1)).toBe('slow-burn')
  }
})

/**
 * Stands above the next table because that calls it while the file loads; the test before uses it
 * only when it runs.
 */
const hence = (hours: number) => new Date(Date.now() + hours * 3600_000).toISOString()

// A side of the span that is missing sets no limit: the last row has no start, and only its end in
// the past brings the price back from 320 to 400.
test.each([
  ['before its start', 400, { startsAt: hence(1) }],
  ['while it runs', 320, { startsAt: hence(-1), endsAt: hence(1) }],
  ['after its end', 400, { endsAt: hence(-1) }],
])('%s, a discount leaves a price of %d', (_, price, span) => {
  const plan = { plan: 'month', enabled: true, basePointPrice: 400, discountPercent: 20 } as const
  expect(offerOf({ ...plan, ...span }).pointPrice).toBe(price)
})

test('words that nothing has lead to others that find something', async () => {
  // Both words are misspelt, so no mod matches and the answer has only suggestions to offer.
  const { items, suggestions } = await search('q=honnest%20dise')
  expect(items).toEqual([])
  expect(suggestions[0]).toBe('Honest Dice')
})

test('who had a reply with a mod can review it, change that and take it back', async () => {
  const { accountId } = await client.signIn('member@example.com')
  const modId = 'honest-dice'
  const say = (rating: number, body?: string) =>
    client.call('PUT', `${market}/review`, { modId, rating, body, contentLanguage: 'en' })
  const mine = async () => (await client.get(`${market}/review/me?modId=${modId}`)).data.data
  expect(await mine()).toMatchObject({ qualified: false, reason: 'successful_use_required' })
  expect((await say(4, 'Fair.')).status).toBe(403)

  await client.post('/ai/role/mod/toggle', { roleId: 'matteo-chef', modId, enabled: true })
  // Notes the use directly instead of holding a talk. The mod is switched on for the role first,
  // as the use is noted for a role and not for a mod.
  noteUse(client.store, accountId, 'matteo-chef')
  await say(4, 'Fair.')
  // Sent without a body, this replaces the review as a whole: the earlier text is gone afterwards
  // and not kept beside the new rating.
  await say(2)
  const { review } = await mine()
  expect(review).toMatchObject({ rating: 2, edited: true, viewerOwn: true })
  expect(review.body).toBeUndefined()
  await client.call('DELETE', `${market}/review`, { reviewId: review.reviewId })
  expect((await mine()).review).toBeUndefined()
})

test('only its author answers a review, and the reviewer hears of it', async () => {
  await client.signIn('member@example.com')
  const answer = (reviewId: string) =>
    client.call('PUT', `${market}/review/reply`, {
      reviewId,
      body: 'Thanks',
      contentLanguage: 'en',
    })
  const { review } = plantTalk(client.store)
  // The same review under another id and mod, so that the two answers differ only in whose mod was
  // reviewed: the first is refused, the second accepted.
  client.store.put(reviews, { ...review, reviewId: 'own', modId: 'weather-report' })
  expect((await answer(review.reviewId)).status).toBe(403)
  expect((await answer('own')).status).toBe(200)
  const { items } = (await client.get(`${market}/reviews?modId=weather-report&withText=true`)).data
    .data
  expect(items).toMatchObject([{ reviewId: 'own', authorReply: { body: 'Thanks' } }])
})

test('a closed mod has no public world book, an open one may', async () => {
  // The closed mod answers 404, as if there were no book, so the reader isn't told that one is
  // withheld.
  expect((await client.get(`${market}/worldbook?modId=honest-dice`)).status).toBe(404)
  const { data } = (await client.get(`${market}/worldbook?modId=harbour-guide`)).data
  expect(data.summary).toMatchObject({ entryCount: 3, readOnly: true })
  expect(data.entries.map(({ name }: { name: string }) => name)).toEqual([
    'Marta of the nets',
    'The fish market',
    'High water',
  ])
})
