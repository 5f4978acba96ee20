/*
 * Tests the public list and the play count through the endpoints, with a store of its own for each
 * test. The first test checks where a newly published story stands and that pages don't overlap;
 * the second checks that an author's own plays aren't counted.
 */
import { expect, test } from 'vitest'
import { countOthersPlays } from '../seeds/updates/datePublished'
import { testClient } from '../testing/testClient'
import { premises } from './premise'

const premiseId = 'paper-tigers'

async function page(client: ReturnType<typeof testClient>, number: number, pageSize = 20) {
  const path = `/story/premise/list?page=${number}&pageSize=${pageSize}&includeR18=0`
  const { list } = (await client.get(path)).data.data
  return list as { premiseId: string; playCount: number }[]
}

test('a story that is new stands among the most played ones, and each story on one page', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const story = client.store.get(premises, premiseId)!
  // Thirty stories with 1 to 30 million plays are more than fit on one page of 20, so by plays
  // alone the new story would not be on the first.
  for (let plays = 1; plays <= 30; plays++)
    client.store.put(premises, { ...story, premiseId: `played-${plays}`, playCount: 1e6 * plays })
  // A draft without publishedAt gets its date on publishing. The old createTime below makes sure
  // that it counts as new by that date, not by when it was written.
  const own = { accountId, premiseId: 'new', playCount: 0, isDraft: true, publishedAt: undefined }
  client.store.put(premises, { ...story, ...own, createTime: '2020-01-01T00:00:00Z' })
  await client.post('/story/premise/publish', { premiseId: 'new' })

  const [first, second] = await page(client, 1)
  expect([first!.premiseId, second!.premiseId]).toEqual(['played-30', 'new'])
  const ids: string[] = []
  // Goes on until a page comes back empty. The size of 7 puts page borders in other places than
  // the default of 20 does.
  for (let number = 1, rows; (rows = await page(client, number, 7)).length; number++)
    ids.push(...rows.map((row) => row.premiseId))
  // An id that appeared on two pages would make the set smaller than the list.
  expect(new Set(ids).size).toBe(ids.length)
  expect(ids).toEqual(expect.arrayContaining(['played-1', 'new', premiseId]))
})

test('the plays of a story are those of others, in an older store, too', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const story = client.store.get(premises, premiseId)!
  // Ann becomes the author, so her play below must leave the count at 0.
  client.store.put(premises, { ...story, accountId, playCount: 0 })
  const plays = async () =>
    (await client.get(`/story/premise/detail?premiseId=${premiseId}`)).data.data.playCount
  const play = () => client.post('/story/conversation/start', { premiseId, forceNew: true })
  await play()
  expect(await plays()).toBe(0)
  // Sets up a count that includes the author's own play; countOthersPlays has to bring it back to
  // 0.
  client.store.put(premises, { ...client.store.get(premises, premiseId)!, playCount: 1 })
  countOthersPlays(client.store)
  expect(await plays()).toBe(0)
  // From here on the client acts for another account, whose play does count.
  await client.signIn('ben@example.com')
  await play()
  expect(await plays()).toBe(1)
})
