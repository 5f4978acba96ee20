/*
 * Checks the author pages, the hiding of authors and the ban through the test client. Roles and
 * accounts are changed directly in the store where a test needs a state that requests would reach
 * only by detours.
 */
import { expect, test } from 'vitest'
import { encrypt } from '@/api/cipher'
import { settings } from '@/platform/settings'
import { accounts } from '../frame/account'
import { roles } from '../roles/role'
import { chatWith } from '../testing/chatWith'
import { testClient } from '../testing/testClient'

const folder = '/ai/character'
/**
 * The same id as the app may send it, encoded so that it survives in a query.
 */
const hidden = encodeURIComponent(encrypt('2001', settings.cipherKey))

test('everybody can look at an author, by the plain or the enciphered id', async () => {
  const client = testClient()
  for (const id of ['2001', hidden]) {
    const { data } = await client.get(`${folder}/user/publicInfo?accountId=${id}`)
    expect(data).toMatchObject({ id: 2001, accountId: '2001', isUserFollow: false })
    const page = await client.get(`${folder}/role/publicList?pageNum=1&pageSize=3&accountId=${id}`)
    // With three roles to a page, there is a next page exactly if the author has more than three
    // public ones.
    expect(page.data).toMatchObject({ size: 3, hasNextPage: data.publicRoleNum > 3 })
  }
  expect((await client.get(`${folder}/user/publicInfo?accountId=none`)).status).toBe(404)
})

test('a hidden author leaves all that is offered until restored', async () => {
  const client = testClient()
  const role = client.store.get(roles, 'mei-lantern')!
  const publishedAt = new Date().toISOString()
  // A copy of a known role, published just now by author 2001, so that the lists of new roles have
  // a reason to show it.
  client.store.put(roles, { ...role, characterRoleId: 'newest', accountId: '2001', publishedAt })
  await client.signIn('ann@example.com')
  // One message gives the author a place in the ranking by message count.
  const say = await chatWith(client, 'newest')
  say()
  // Each path comes with a piece of text whose presence in the answer means that the author is
  // still offered there.
  const lists = {
    [`${folder}/recommend/v2?type=recommend&pageNum=1&pageSize=200`]: 'newest',
    [`${folder}/ranking/v2/fresh?limit=200`]: 'newest',
    [`${folder}/ranking/v2/newcard/quality?limit=200`]: 'newest',
    [`${folder}/ranking/v2/author/msg-count?limit=200`]: '"accountId":"2001"',
    '/ai/campaign/recommendedRoles': 'newest',
  }
  // Resolves to the paths that still offer the author, in the order of the lists.
  const offering = async () => {
    const answers = await Promise.all(
      Object.entries(lists).map(async ([path, sign]) => {
        const { data } = await client.get(path)
        return JSON.stringify(data).includes(sign) ? [path] : []
      }),
    )
    return answers.flat()
  }
  await client.post(`${folder}/recommend/author-block`, { authorAccountId: '2001' })
  expect((await client.get(`${folder}/recommend/author-blocks`)).data).toMatchObject({
    code: 0,
    data: [{ accountId: '2001' }],
  })
  expect(await offering()).toEqual([])
  await client.call('DELETE', `${folder}/recommend/author-block/2001`)
  // All paths are back, which also proves that the empty result above came from hiding and not
  // from signs that never match.
  expect(await offering()).toEqual(Object.keys(lists))
})

test('only administrators ban', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const ban = { accountId: '2001', forbidDayNum: 3, forbidReason: '' }
  expect((await client.post(`${folder}/forbidUser`, ban)).status).toBe(403)
  expect(client.store.get(accounts, '2001')?.ban).toBeUndefined()
  // The account becomes an administrator in the store, and the same session may then ban.
  client.store.put(accounts, { ...client.store.get(accounts, accountId)!, isAdmin: true })
  expect((await client.post(`${folder}/forbidUser`, ban)).status).toBe(200)
  const { from, until } = client.store.get(accounts, '2001')!.ban!
  // Both times are in seconds: three days are 259,200.
  expect(until - from).toBe(3 * 24 * 3600)
})
