/*
 * Asks the compass endpoints through a test client while the clock stands still in the middle of
 * May. A test that needs cards first replaces those in the store by its own, with chats dated back
 * from that moment, and then compares the figures it is given. The client and the clock are set up
 * anew before each test, so the numbers expected here follow from the cards of that test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { OwnCard, TrendingRow } from '@/compass/client'
import { conversations } from '../roles/conversation'
import { roles } from '../roles/role'
import { chatWith } from '../testing/chatWith'
import { testClient } from '../testing/testClient'

const folder = '/ai/character/analytics'
const day = 24 * 3600_000
const now = Date.parse('2026-05-15T12:00:00Z')

let client: ReturnType<typeof testClient>
beforeEach(() => {
  // Just Date is faked. Real timers go on, so whatever waits for one during a request still comes
  // to an end.
  vi.useFakeTimers({ toFake: ['Date'], now })
  client = testClient()
})
afterEach(() => void vi.useRealTimers())

const ask = async (what: string, span = 'period=last30d') =>
  (await client.get(`${folder}/${what}?${span}&lang=en`)).data.data

/** So many chats that were begun some days ago. */
type Chats = [count: number, daysAgo: number][]

/** There are these public cards and no others, by name and tags. */
function publish(cards: Record<string, Chats>, own: string[] = [], author = '') {
  // Has to be read before the loop below deletes it. It lends the new cards the fields that these
  // tests don't set.
  const known = client.store.get(roles, 'own-medic')!
  for (const { characterRoleId } of client.store.list(roles))
    client.store.delete(roles, characterRoleId)
  for (const [name, chats] of Object.entries(cards)) {
    // The first word is the id and the others are tags: 'mine campus Banter' is the card mine,
    // tagged campus and Banter.
    const [roleId = '', ...tags] = name.split(' ')
    const accountId = own.includes(roleId) ? author : 'somebody'
    const its = { characterRoleId: roleId, accountId, tags, talkNum: 400 }
    client.store.put(roles, { ...known, ...its, roleVisibility: 'public' })
    for (const [count, daysAgo] of chats)
      for (let number = 0; number < count; number++) {
        const createTime = new Date(now - daysAgo * day).toISOString()
        // The id consists of card, days and number, so a second entry with the same days for one
        // card would overwrite chats of the first instead of adding to them.
        client.store.put(conversations, {
          conversationId: `${roleId} ${daysAgo} ${number}`,
          accountId: `reader ${number}`,
          roleId,
          conversationTitle: '',
          createTime,
          lastUpdateTime: new Date(now).toISOString(),
          isChat: true,
        })
      }
  }
}

test.each([
  ['period=last1d', 1],
  ['period=last7d', 3],
  ['period=last30d', 7],
  ['period=last90d', 15],
  ['period=lastMonth', 4],
  ['period=lastQuarter', 8],
  ['period=custom&startMonth=2026-04&endMonth=2026-05', 7],
  ['period=custom&startMonth=2025-12&endMonth=2025-12', 0],
])('chats are counted for the period: %s', async (span, totalUsers) => {
  // These are 15 May, 14 May, 25 April and 9 March. So last1d finds the 1 of yesterday, last7d 2 +
  // 1 = 3, last30d 4 more, lastMonth the 4 of April and lastQuarter the 8 of March.
  const [today, yesterday, april, march] = [0, 1, 20, 67]
  publish({
    'one campus Banter': [
      [2, today],
      [1, yesterday],
      [4, april],
      [8, march],
    ],
  })
  const zone = totalUsers ? {} : { opportunityZone: 'insufficient_data' }
  expect(await ask('trending', span)).toMatchObject([{ totalUsers, ...zone }])
  // A single card has the tag, so its median is the total of the category.
  const patterns = await ask('success-patterns', `${span}&category=campus&limit=5`)
  expect(patterns).toMatchObject([{ tag: 'Banter', medianValue: totalUsers }])
})

test('a range of months is one, and no longer than the app lets it be', async () => {
  // In turn: no months, no end, and 13 months where 6 are the most.
  for (const months of ['', '&startMonth=2026-01', '&startMonth=2025-01&endMonth=2026-01'])
    expect((await client.get(`${folder}/trending?period=custom${months}&lang=en`)).status).toBe(400)
})

test('categories stand in the order that their caption names, and are wanted above the median of enough chats', async () => {
  // Twelve cards make a crowd. With 2 chats each, they also bring the median of all 16 cards down
  // to 2, which campus exceeds and romance merely equals.
  const crowd = Array.from({ length: 12 }, (_, index) => [`r${index} romance`, [[2, 3]]])
  publish({
    ...Object.fromEntries(crowd),
    'two isekai Banter': [[10, 3]],
    'three isekai': [[9, 3]],
    'one campus': [
      [10, 3],
      [20, 40],
    ],
    'four campus': [
      [10, 3],
      [5, 40],
    ],
  })
  // The highest values are a median of 10, 12 cards and 24 chats. Campus gets 40 + 5 + 25 = 70,
  // isekai 40 + 5 + 23.75, romance 8 + 30 + 30. Campus went from 25 chats to 20, hence -20. Isekai
  // has 19, one too few for a verdict.
  const rows: TrendingRow[] = await ask('trending')
  expect(
    rows.map((row) => [
      row.category,
      row.opportunityZone,
      row.opportunityScore,
      row.trendGrowthRate,
    ]),
  ).toEqual([
    ['campus', 'blue_ocean', 70, -20],
    ['isekai', 'insufficient_data', 69, undefined],
    ['romance', 'oversaturated', 68, undefined],
  ])
  const [banter] = await ask('success-patterns', 'period=last30d&category=isekai&limit=5')
  expect(banter).toMatchObject({ tag: 'Banter', recommendationLabel: 'insufficient_data' })
})

test('only chats of this service are growth', async () => {
  for (const { trendGrowthRate } of await ask('trending')) expect(trendGrowthRate).toBeUndefined()
  publish({
    'one campus': [
      [2, 0],
      [3, 10],
    ],
  })
  // The latest week comes first: 400 talks that the card came with and 5 chats, then 2 fewer
  // without those of today, then 3 fewer without those of ten days ago.
  const weeks = await ask('category-trend', 'category=campus&period=weekly&limit=4')
  expect(weeks.map(({ totalTalks }: { totalTalks: number }) => totalTalks)).toEqual([
    405, 403, 400, 400,
  ])
})

test('readers who go on with a chat of another month show in its messages', async () => {
  const { accountId } = await client.signIn('ann@example.com')
  publish({ 'one campus': [], 'two campus': [] }, ['one'], accountId)
  await client.signIn('ben@example.com')
  const [one, two] = [await chatWith(client, 'one'), await chatWith(client, 'two')]
  for (const say of [one, two]) say()
  // Moves the chats' beginning out of the last 30 days, so that what is said next counts as
  // messages but not as new users.
  vi.setSystemTime(now + 40 * day)
  for (const say of [one, one, two]) say()
  await client.signIn('ann@example.com')
  expect(await ask('trending')).toMatchObject([{ totalUsers: 0, totalMessages: 3 }])
  const cards = [{ roleId: 'one', users: 0, messages: 2 }]
  expect(await ask('my-cards')).toMatchObject({ totalUsers: 0, totalMessages: 2, cards })
})

test('an author reads how a card did among its likes, and which category to try', async () => {
  expect((await client.get(`${folder}/my-cards?period=last30d&lang=en`)).status).toBe(401)
  const { accountId } = await client.signIn('ann@example.com')
  publish(
    {
      'mine campus Banter': [[30, 2]],
      'fresh campus': [[5, 2]],
      'new campus': [[4, 2]],
      talked: [[2, 2]],
      'quiet campus': [[1, 2]],
      'open isekai': [[40, 2]],
      'empty romance': [],
      'bare romance': [],
    },
    ['mine', 'fresh', 'new', 'talked'],
    accountId,
  )
  const { cards, ...totals } = await ask('my-cards')
  // Without a category, a card is compared to none, and counts all the same.
  expect(totals).toEqual({ totalCards: 4, totalUsers: 41, totalMessages: 0 })
  // The card talked has no category and is missing here, though its 2 chats are in the total of
  // 41.
  expect(cards).toHaveLength(3)
  // Mine surpasses 3 of 3 others in campus, fresh 2 of 3, which is 67 percent. New has 4 chats,
  // one below what a card needs to be ranked.
  const own = (roleId: string) => cards.find((card: OwnCard) => card.roleId === roleId)
  expect(own('mine')).toMatchObject({ users: 30, performanceTier: 'elite', tags: ['Banter'] })
  expect(own('fresh')).toMatchObject({ users: 5, performanceTier: 'above_median' })
  expect(own('new')).toMatchObject({ users: 4, performanceTier: 'insufficient_data' })
  // Campus is a blue ocean as well, with a median of 5 against 4 overall, but the author has cards
  // there already. That leaves isekai.
  const { topOpportunity, strongestCard } = await ask('creator-brief')
  expect(topOpportunity).toMatchObject({ category: 'isekai', opportunityZone: 'blue_ocean' })
  expect(strongestCard).toMatchObject({ roleId: 'mine' })
})
