import { expect, test } from 'vitest'
import { testClient } from '../testing/testClient'

test('a visual novel counts whoever plays it, and not its author', async () => {
  const client = testClient()
  const { get, post } = client
  const projectId = 'clockwork-heart'
  const plays = async () => {
    const { rankings } = (await get('/ai/character/ranking/v2/galgame')).data
    return rankings.find((novel: { projectId: string }) => novel.projectId === projectId).talkNum
  }
  const before = await plays()
  await client.signIn('member@example.com')
  expect((await post('/galgame/ai/session/start', { projectId })).status).toBe(200)
  expect(await plays()).toBe(before)
  await client.signIn('ann@example.com')
  expect((await post('/galgame/ai/session/start', { projectId })).status).toBe(200)
  expect(await plays()).toBe(before + 1)
})
