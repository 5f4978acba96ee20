import { expect, test, vi } from 'vitest'
import { contributions } from './mods/contributions/contribution'
import { reviews } from './mods/market/reviews/review'
import { mods } from './mods/mod'
import { comments } from './roles/comment'
import { roles } from './roles/role'
import { testClient } from './testing/testClient'

const many = 300
const roleId = 'matteo-chef'
const modId = 'weather-glass'

const client = testClient()
const { accountId } = await client.signIn('ann@example.com')

/** All below one mod, one comment and one author. */
client.store.transaction(() => {
  const { store } = client
  const mod = store.get(mods, modId)!
  const review = store.list(reviews, { limit: 1 })[0]!
  const proposal = store.list(contributions, { limit: 1 })[0]!
  const rootId = 'root'
  const comment = { ...store.list(comments, { limit: 1 })[0]!, characterRoleId: roleId }
  store.put(comments, { ...comment, commentId: rootId, rootId: undefined })
  store.put(mods, { ...mod, modId: 'anns', accountId })
  const role = store.get(roles, roleId)!
  for (let index = 0; index < many; index++) {
    const id = `heap-${index}`
    store.put(roles, { ...role, characterRoleId: id, accountId })
    store.put(reviews, { ...review, reviewId: id, modId })
    store.put(mods, { ...mod, modId: id, parentModId: modId })
    store.put(contributions, { ...proposal, contributionId: id, modId: 'anns', status: 'pending' })
    store.put(comments, { ...comment, commentId: id, rootId })
  }
})

test.each([
  [`/ai/mod/market/reviews?modId=${modId}&sort=helpful`, 20],
  [`/ai/mod/market/detail?modId=${modId}`, 100],
  ['/ai/mod/contribution/inbox?modId=anns', many],
  [`/ai/character/comment/list?roleId=${roleId}&pageNum=1&pageSize=20`, 1],
  ['/ai/character/comment/replies?rootId=root&pageNum=2&pageSize=20', 20],
  ['/ai/character/role/list?pageNum=1&pageSize=10', 10],
  ['/ai/mod/author/tier', 0],
])('%s reads no heap to answer with one page', async (path, rows) => {
  await client.get(path)
  const read = vi.spyOn(JSON, 'parse')
  const { status, data } = await client.get(path)
  const { length } = read.mock.calls
  read.mockRestore()
  expect(status).toBe(200)
  const { items, replies, comments, roleList, lineage } = data.data ?? data
  const list = items ?? replies ?? comments ?? roleList ?? lineage?.descendants ?? []
  expect(list.length).toBe(rows)
  expect(length).toBeLessThan(100)
})
