/*
 * Tests the state of the shop against requests that stay pending until the test settles them.
 * `calls` lists them in the order they were made, so the indexes below follow from the steps
 * before. The aim is to show when rails are asked for again and that outdated answers are ignored.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import type { Zone } from './client'
import { useShop } from './useShop'

interface Call {
  path: string
  query: Record<string, unknown>
  answer: (...ids: string[]) => Promise<void>
  fail: () => Promise<void>
}

let calls: Call[]

beforeEach(() => {
  calls = []
  vi.spyOn(http, 'get').mockImplementation(
    ((url: string, { data }: { data: object }) =>
      new Promise((resolve, reject) => {
        // A timer fires after the promise callbacks that are already queued, so once this resolves
        // the shop has taken in the answer.
        const settled = () => new Promise<void>((later) => setTimeout(later))
        calls.push({
          path: url.replace('/ai/character/', ''),
          query: data as Record<string, unknown>,
          answer(...ids) {
            const cards = ids.map((characterRoleId) => ({ characterRoleId }))
            // The same roles under all three names, so one helper can answer the rails as well as
            // the themes.
            const body = { cards, rankings: cards, roleList: cards }
            resolve({ statusCode: 200, data: body, header: {} })
            return settled()
          },
          fail() {
            reject(new Error('offline'))
            return settled()
          },
        })
      })) as never,
  )
})

const ids = (cards?: { characterRoleId?: unknown }[]) => cards?.map((card) => card.characterRoleId)

test('rails are asked for once, the failed ones again, and all of them after another feed', async () => {
  // Handed over through a function, so that the change to "mixed" further down is seen by the next
  // requests.
  let zone: Zone = 'normal'
  const { shop, loadShopLists, expire, restart } = useShop(() => zone)
  loadShopLists()
  expect(calls.map(({ path, query }) => [path, query])).toEqual([
    ['ranking/v2/fresh', { zone }],
    ['ranking/v2/hot/24h', { zone, offset: 0, limit: 10 }],
    ['ranking/v2/newcard/quality', { zone, offset: 0, limit: 10 }],
  ])
  await calls[0]!.answer('a')
  await calls[1]!.answer(...Array.from({ length: 15 }, (_, index) => `h${index}`))
  await calls[2]!.fail()
  expect(shop.rails.hot).toHaveLength(10)
  // A failed rail ends as an empty list, while `undefined` means that it is still loading.
  expect(shop.rails.rising).toEqual([])

  loadShopLists()
  expect(shop.rails.rising).toBeUndefined()
  expect(calls.slice(3).map(({ path }) => path)).toEqual(['ranking/v2/newcard/quality'])
  // Once expired, all three rails are asked for again: four calls so far plus three make seven.
  // The old roles stay in view until new ones arrive.
  expire()
  loadShopLists()
  expect(calls).toHaveLength(7)
  expect(ids(shop.rails.fresh)).toEqual(['a'])

  zone = 'mixed'
  // A restart empties the rails and asks again by itself, here as calls 7 to 9.
  restart()
  expect(shop.rails).toEqual({})
  expect(calls.slice(7).every(({ query }) => query.zone === 'mixed')).toBe(true)
  await calls[7]!.answer('new')
  // Call 4 is the fresh rail from before the restart. Its late answer must not overwrite the roles
  // of the new zone.
  await calls[4]!.answer('late')
  expect(ids(shop.rails.fresh)).toEqual(['new'])
})

test('of two themes the later one shows, whichever answers first', async () => {
  const { shop, tapTheme } = useShop(() => 'normal')
  tapTheme('romance')
  tapTheme('campus')
  // A second tap on the theme already chosen sends no request.
  tapTheme('campus')
  expect(calls.map(({ query }) => query.tag)).toEqual(['romance', 'campus'])
  await calls[0]!.answer('r')
  expect(shop.themeRoles).toBeUndefined()
  await calls[1]!.answer('c')
  expect(ids(shop.themeRoles)).toEqual(['c'])
})
