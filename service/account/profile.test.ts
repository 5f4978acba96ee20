import { afterEach, expect, test, vi } from 'vitest'
import { testClient } from '../testing/testClient'

const folder = '/ai/character'

afterEach(() => void vi.useRealTimers())

test('a profile changes in the fields that are sent', async () => {
  const client = testClient()
  await client.signIn('ann@example.com')
  const profile = { nickName: 'Ann', authorDesc: 'Rain and radios.', gender: '', avatar: '' }
  expect((await client.post(`${folder}/changeUserInfo`, profile)).status).toBe(200)
  await client.post(`${folder}/changeUserInfo`, { language: 'ja' })
  expect((await client.get(`${folder}/userInfo`)).data).toMatchObject({
    ...profile,
    language: 'ja',
  })
  const long = await client.post(`${folder}/changeUserInfo`, { nickName: 'A'.repeat(41) })
  expect(long).toMatchObject({ status: 400, data: { error: expect.stringContaining('40') } })
})

test('nobody is left without a name', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  for (const nickName of ['Ann', ' ']) await client.post(`${folder}/changeUserInfo`, { nickName })
  const { data } = await client.get(`${folder}/userInfo`)
  expect(data.nickName).toBe(`User ${accountId.slice(-4)}`)
})

test('with an account goes all that it wrote, and its token opens nothing', async () => {
  const client = testClient()
  const ann = await client.signIn('ann@example.com')
  const comment = { roleId: 'mr-hale', content: 'Only Ann would say this' }
  await client.post(`${folder}/comment/create`, comment)
  await client.post(`${folder}/role/follow`, { roleId: 'mr-hale' })
  await client.post(`${folder}/conversation/start`, { roleId: 'mr-hale' })
  expect((await client.post(`${folder}/deleteAccount`, {})).status).toBe(200)

  expect((await client.get(`${folder}/userInfo`)).status).toBe(401)
  const { data } = await client.get(`${folder}/comment/list?roleId=mr-hale&pageNum=1&pageSize=50`)
  expect(JSON.stringify(data)).not.toContain(comment.content)

  // The next code comes a minute later.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 61_000 })
  const again = await client.signIn('ann@example.com')
  expect(again).toMatchObject({ isNewUser: true })
  expect(again.accountId).not.toBe(ann.accountId)
  const followed = await client.get(`${folder}/followRole?pageNum=1&pageSize=20`)
  expect(followed.data.total).toBe(0)
})
