import { expect, test } from 'vitest'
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

test('weeks come newest first and only grow', async () => {
  const client = testClient()
  const asked = `category=romance&period=weekly&limit=12`
  const { data } = (await client.get(`${folder}/category-trend?${asked}`)).data
  const totals = data.map(({ totalTalks }: { totalTalks: number }) => totalTalks)
  expect(totals).toHaveLength(12)
  expect(totals).toEqual(totals.toSorted((one: number, other: number) => other - one))
})
