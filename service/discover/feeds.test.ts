/*
 * Drives the feed, ranking, search and event endpoints through a test client, and checks them
 * against the store behind that client, which the tests also read and write directly. A new client
 * is made before each test, so chats, dislikes and changed roles do not reach the next one. Most
 * tests reduce an answer to the ids of its cards and compare lists of ids. Where a change is
 * tested, the same request is sent before and after it, so the order of these steps matters.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { accounts } from '../frame/account'
import { conversations } from '../roles/conversation'
import { dislikes } from '../roles/publicRoles'
import { roles } from '../roles/role'
import { chatWith } from '../testing/chatWith'
import { testClient } from '../testing/testClient'

let client: ReturnType<typeof testClient>
beforeEach(() => void (client = testClient()))
// One test below replaces `Date`; without this the tests after it would run with its clock.
afterEach(() => void vi.useRealTimers())

interface Card {
  characterRoleId: string
  roleName: string
  roleAvatar: string
  isR18: number
}
const idsOf = (cards: Card[]) => cards.map((card) => card.characterRoleId)

/**
 * Reads page after page until `hasNextPage` is false and returns the cards in the order they came.
 * The session returned with one page is sent with the next, because the service derives its order
 * from it: pages of different sessions would be cut from different orders, and could repeat or
 * miss roles.
 */
async function wholeFeed(type = 'recommend') {
  const path = `/ai/character/recommend/v2?type=${type}&pageSize=4`
  const cards: Card[] = []
  let session = ''
  for (let page = 1; ; page++) {
    const { data } = await client.get(`${path}&pageNum=${page}&sessionId=${session}`)
    cards.push(...data.roleList)
    session = data.sessionId
    if (!data.hasNextPage) return cards
  }
}

test('the pages of a session hold every role once', async () => {
  const ids = idsOf(await wholeFeed())
  expect(new Set(ids).size).toBe(ids.length)
  // Nobody is signed in here, so the feed should hold the public roles that are not R18. The ids
  // are already known to differ, so equal counts are enough.
  const forEverybody = client.store
    .list(roles)
    .filter((role) => role.roleVisibility === 'public' && role.contentRating !== 'R18')
  expect(ids.length).toBe(forEverybody.length)
})

test('“For You” leans to the themes of the last chats, and leaves nothing out', async () => {
  // Read before signing in, so it serves as the full set without any leaning.
  const all = idsOf(await wholeFeed())
  await client.signIn('ann@example.com')
  const say = await chatWith(client, 'wen-sword')
  say()
  const feed = idsOf(await wholeFeed())
  const liked = feed.filter((id) => client.store.get(roles, id)!.tags.includes('cultivation'))
  // The eighth card with the theme has to be among the first sixteen, as `leaning` puts a themed
  // role before each role of the plain order.
  expect(feed.indexOf(liked[7]!)).toBeLessThan(16)
  // Two sessions have different orders, so only the sorted ids can be compared.
  expect(feed.toSorted()).toEqual(all.toSorted())
})

test('editors’ picks follow the four that most people chatted with this week', async () => {
  const featured = async (pageNum = 1, pageSize = 50) => {
    const path = `/ai/character/recommend/featured?pageNum=${pageNum}&pageSize=${pageSize}`
    return idsOf((await client.get(path)).data.roleList)
  }
  // Nobody has chatted yet, so no favourites stand in front and this is the plain list of picks.
  const picks = await featured()
  // Kept from before the chats, to be joined with a second page that is read after them.
  const firstPage = await featured(1, 10)
  // The last pick is also made the busiest role, to show that it moves to the front and is not
  // listed twice.
  const busy = [picks.at(-1)!, 'mei-lantern', 'dr-lind', 'bram-coach', 'mr-hale']
  // The role at place 0 gets chats from readers 0 to 4, the next from 1 to 4, and so on: 5, 4, 3,
  // 2 and 1 chats. The fifth role therefore misses the four leading places.
  for (const [index, roleId] of busy.entries())
    for (let reader = index; reader < busy.length; reader++) {
      await client.signIn(`reader${reader}@example.com`)
      const say = await chatWith(client, roleId)
      say()
    }
  client.use()
  // Only `Date` is replaced, so promises and timeouts go on as usual.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 61_000 })
  const leading = busy.slice(0, 4)
  expect(await featured()).toEqual([...leading, ...picks.filter((id) => !leading.includes(id))])
  // Whoever had begun to read before misses none.
  expect([...firstPage, ...(await featured(2, 10))]).toEqual(picks)
})

test.each([
  [0, ['24h', '72h', 'week', 'month', 'all']],
  [5, ['week', 'month', 'all']],
  [40, ['all']],
])(
  'the only role with chats, %d days ago, stands alone in the rankings of %j',
  async (age, led) => {
    const roleId = 'uncle-ferro'
    // The windows are 2, 4, 7 and 30 days. A chat 5 days old is outside the first two, and one 40
    // days old is outside them all; `all` goes by `talkNum` and has no window.
    const lastUpdateTime = new Date(Date.now() - age * 24 * 3600_000).toISOString()
    const chat = { conversationId: 'one', accountId: '2001', roleId, conversationTitle: '' }
    const times = { createTime: '2020-01-01T00:00:00Z', lastUpdateTime }
    // Stored directly, as a chat held through the client could not lie in the past. `createTime`
    // is years back, so only `lastUpdateTime` can bring the role into a window.
    client.store.put(conversations, { ...chat, ...times, isChat: true })
    const found: Record<string, string[]> = {}
    for (const ranking of ['24h', '72h', 'week', 'month', 'all'])
      found[ranking] = idsOf(
        (await client.get(`/ai/character/ranking/v2/hot/${ranking}`)).data.rankings,
      )
    const expected = Object.keys(found).map((name) => [name, led.includes(name) ? [roleId] : []])
    expect(found).toEqual(Object.fromEntries(expected))
  },
)

test('a role speaks the language of the reader, and its picture can be loaded', async () => {
  const path = '/ai/character/recommend/featured?pageNum=1&pageSize=1'
  const inLanguage = async (language: string): Promise<Card> =>
    (await client.get(path, { language })).data.roleList[0]
  const names = new Set<string>()
  for (const language of ['en', 'zh-Hans', 'ja', 'ko'])
    names.add((await inLanguage(language)).roleName)
  expect(names.size).toBe(4)
  const { roleAvatar } = await inLanguage('en')
  // `new URL` throws on a relative address, so the avatar has to be an absolute one.
  const picture = await client.get(new URL(roleAvatar).pathname, { token: '' })
  expect(picture.header.get('content-type')).toBe('image/svg+xml')
  expect(picture.data).toMatch(/^<svg[^]+<\/svg>$/)
})

test('a disliked role stays away, an adult one comes only to those who asked', async () => {
  vi.spyOn(console, 'info').mockReturnValue()
  const [adult, disliked] = client.store.list(roles).filter((role) => role.contentRating !== 'R18')
  client.store.put(roles, { ...adult!, contentRating: 'R18' })
  const sees = async (id: string) => idsOf(await wholeFeed()).includes(id)
  expect(await sees(adult!.characterRoleId)).toBe(false)

  const { accountId } = await client.signIn('ann@example.com')
  const ann = client.store.get(accounts, accountId)!
  client.store.put(accounts, { ...ann, enableNsfw: true, nsfwMixInRecommend: true })
  expect(await sees(adult!.characterRoleId)).toBe(true)

  expect(await sees(disliked!.characterRoleId)).toBe(true)
  // The second id belongs to no role. The endpoint ignores it, which is why one dislike is stored
  // and not two.
  for (const roleId of [disliked!.characterRoleId, 'nobody'])
    await client.post('/ai/character/recommend/event', {
      sessionId: 's',
      roleId,
      eventType: 'dislike',
      slotType: '',
    })
  expect(await sees(disliked!.characterRoleId)).toBe(false)
  expect(client.store.list(dislikes, { owner: accountId })).toHaveLength(1)
})

test('a disliked pick is no longer offered, and found by whoever looks for it', async () => {
  const page = 'pageNum=1&pageSize=50'
  const picks = `recommend/featured?${page}`
  const answerOf = async (path: string) => (await client.get(`/ai/character/${path}`)).data
  await client.signIn('ann@example.com')
  const { roleList, sessionId } = await answerOf(picks)
  const { characterRoleId: roleId, roleName, accountId: authorId } = roleList[0]
  // Page two is cut from the picks before disliked ones are taken out, so it must stay the same
  // when a pick of page one disappears.
  const nextPage = async () =>
    idsOf((await answerOf('recommend/featured?pageNum=2&pageSize=10')).roleList)
  const next = await nextPage()
  // `follow/updates` can offer the role only once its author is followed.
  await client.post('/ai/character/user/follow', { authorId })
  const offers = [picks, 'ranking/v2/fresh?limit=200', 'follow/updates?limit=200']
  const sought = [
    `community/search?${page}&label=${roleName}`,
    `role/publicList?${page}&accountId=${authorId}`,
  ]
  const places = [...offers, ...sought]
  const placesOfIt = async () => {
    // The answers differ in shape, so the id is looked for in their whole text.
    const answers = await Promise.all(places.map(answerOf))
    return places.filter((_, at) => JSON.stringify(answers[at]).includes(roleId))
  }
  expect(await placesOfIt()).toEqual(places)
  // The app reports nothing of a feed without a session.
  expect(sessionId).toBeTruthy()
  const event = { sessionId, roleId, eventType: 'dislike', slotType: '' }
  await client.post('/ai/character/recommend/event', event)
  expect(await placesOfIt()).toEqual(sought)
  // Whoever reads on misses no other one.
  expect(await nextPage()).toEqual(next)
})

test('a broken role takes no other out of the lists', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue()
  const fresh = async () => {
    const { data } = await client.get('/ai/character/ranking/v2/fresh?limit=200')
    return idsOf(data.cards)
  }
  const before = await fresh()
  const odd = {
    untold: { roleDesc: undefined, publishedAt: undefined },
    broken: { roleDesc: { en: 1 } },
  }
  const role = client.store.get(roles, 'mr-hale')!
  for (const [characterRoleId, fields] of Object.entries(odd))
    client.store.put(roles, { ...role, characterRoleId, ...fields } as never)
  // The role without a date comes last, and the one with a number as its description is left out.
  expect(await fresh()).toEqual([...before, 'untold'])
  const { categories } = (await client.get('/ai/campaign/recommendedRoles')).data
  expect(categories.at(-1).roles.map(({ id }: { id: string }) => id)).not.toContain('untold')
  expect(log).toHaveBeenCalledOnce()
})

test('what was stored before there were limits is cut in lists, and whole on its own page', async () => {
  vi.spyOn(console, 'info').mockReturnValue()
  const roleId = 'mr-hale'
  const long = 'あ'.repeat(900_000)
  const role = client.store.get(roles, roleId)!
  const author = client.store.get(accounts, role.accountId)!
  client.store.put(accounts, { ...author, nickName: long, avatar: long })
  // The huge `talkNum` brings the role into `hot/all`, which ranks by that number.
  client.store.put(roles, { ...role, roleName: long, roleDesc: long, tags: [long], talkNum: 1e9 })
  for (const ranking of ['hot/all', 'author/volume']) {
    const { data } = await client.get(`/ai/character/ranking/v2/${ranking}`)
    expect(JSON.stringify(data).length).toBeLessThan(20_000)
  }
  const { data } = await client.get(`/ai/character/role/detail?roleId=${roleId}`)
  expect(data.roleDesc).toBe(long)
})
