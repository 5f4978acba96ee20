import { expect, test } from 'vitest'
import { conversations } from '../roles/conversation'
import { roles } from '../roles/role'
import { testClient } from '../testing/testClient'

const folder = '/ai/character/analytics'
const span = 'period=last30d&lang=en'

test('an author is shown categories to try, and guests the market alone', async () => {
  const client = testClient()
  const guest = await client.get(`${folder}/trending?${span}`)
  expect(guest.data).toMatchObject({ code: 0 })
  expect(guest.data.data.length).toBeGreaterThan(5)
  expect((await client.get(`${folder}/my-cards?${span}`)).status).toBe(401)

  await client.signIn('member@example.com')
  const { cards } = (await client.get(`${folder}/my-cards?${span}`)).data.data
  const own = new Set(cards.map(({ category }: { category: string }) => category))
  expect(own.size).toBeGreaterThan(1)
  const { topOpportunity } = (await client.get(`${folder}/creator-brief?${span}`)).data.data
  expect(own).not.toContain(topOpportunity.category)
})

test('how a category does, and what its readers like, is what they chatted with', async () => {
  const { store, get } = testClient()
  const role = store.get(roles, 'own-medic')!
  for (const { characterRoleId, tags } of store.list(roles))
    if (tags.includes('campus')) store.delete(roles, characterRoleId)
  const cards: [id: string, talkNum: number, style: string][] = [
    ['one', 100, 'Banter'],
    ['two', 300, 'Banter'],
    ['three', 20, 'Letters'],
    ['four', 30, 'Letters'],
  ]
  for (const [characterRoleId, talkNum, style] of cards)
    store.put(roles, {
      ...role,
      characterRoleId,
      talkNum,
      tags: ['campus', style],
      roleVisibility: 'public',
      publishedAt: '2020-01-01T00:00:00Z',
    })
  const begun = new Date(Date.now() - 10 * 24 * 3600_000).toISOString()
  store.put(conversations, {
    conversationId: 'chat',
    accountId: 'reader',
    roleId: 'one',
    conversationTitle: '',
    createTime: begun,
    lastUpdateTime: new Date().toISOString(),
    isChat: true,
  })

  const trend = `${folder}/category-trend?category=campus&period=weekly&limit=4`
  const weeks = (await get(trend)).data.data
  expect(weeks.map(({ totalTalks }: { totalTalks: number }) => totalTalks)).toEqual([
    451, 451, 450, 450,
  ])
  const patterns = `${folder}/success-patterns?${span}&category=campus&limit=5`
  expect((await get(patterns)).data.data).toMatchObject([
    { tag: 'Banter', medianValue: 300, maxValue: 300, cardCount: 2, heatLevel: 'very_hot' },
    { tag: 'Letters', medianValue: 30, cardCount: 2, heatLevel: 'cold' },
  ])
})

test('an author reads how many have chatted with a role, and its place once that tells something', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('member@example.com')
  const known = client.store.get(roles, 'own-medic')!
  const addRole = (characterRoleId: string, talkNum: number, author: string) =>
    client.store.put(roles, {
      ...known,
      characterRoleId,
      talkNum,
      accountId: author,
      tags: ['romance', 'Banter'],
      roleVisibility: 'public',
    })
  addRole('fresh', 0, accountId)
  addRole('quiet', 1, 'somebody')
  const chat = (number: number) =>
    client.store.put(conversations, {
      conversationId: `${number}`,
      accountId: `reader ${number}`,
      roleId: 'fresh',
      conversationTitle: '',
      createTime: '',
      lastUpdateTime: '',
      isChat: true,
    })
  const own = async () => {
    const { data } = (await client.get(`${folder}/my-cards?${span}`)).data
    return data.cards.find(({ roleId }: { roleId: string }) => roleId === 'fresh')
  }
  const unknown = { messages: 0, performanceTier: 'insufficient_data' }
  expect(await own()).toMatchObject({ ...unknown, users: 0, tags: ['Banter'] })
  for (let number = 1; number < 20; number++) chat(number)
  expect(await own()).toMatchObject({ ...unknown, users: 19 })
  chat(20)
  const { categoryPercentile, ...card } = await own()
  expect(card).toMatchObject({ users: 20, messages: 0, performanceTier: 'below_median' })
  expect(categoryPercentile).toBeLessThan(40)

  addRole('fresh', 1e9, accountId)
  expect(await own()).toMatchObject({ categoryPercentile: 100, performanceTier: 'elite' })
  const { strongestCard } = (await client.get(`${folder}/creator-brief?${span}`)).data.data
  expect(strongestCard.roleId).toBe('fresh')
})
