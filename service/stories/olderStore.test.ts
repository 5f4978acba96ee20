/*
 * Checks that records which don't fit today's types still open through the endpoints. Both tests
 * put them straight into the store, with casts past the type checker, and then read and start the
 * stories as a client would.
 */
import { expect, test } from 'vitest'
import { seedStories } from '../seeds/stories'
import { testClient } from '../testing/testClient'
import { playThroughs } from './playThrough'
import { premises, type Premise } from './premise'

test('stories and play-throughs of an older store open', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  // Here a title is an object of languages instead of a string, with only the English one filled
  // in.
  const title = { en: 'The Tide Museum', 'zh-Hans': '', ja: '', ko: '' }
  const cover = { premiseId: 'draft-museum', title, toneStyle: title, playCount: 7, isR18: false }
  client.store.put(premises, cover as unknown as Premise)
  // Seeding runs over the old record, and the 7 plays expected below must outlast it.
  seedStories(client.store)
  client.store.put(playThroughs, {
    conversationId: 'old',
    accountId,
    premiseId: 'draft-museum',
    lastActiveTime: new Date().toISOString(),
  })

  const detail = await client.get('/story/premise/detail?premiseId=draft-museum')
  expect(detail.data.data).toMatchObject({ genre: 'mystery', playCount: 7 })
  const history = await client.get('/story/chat/history?conversationId=old&page=1&pageSize=50')
  expect(history.data.data.list).toHaveLength(1)
  // Starting again must lead back to the conversation `old`, at turn 0 though its record names no
  // turn.
  const started = await client.post('/story/conversation/start', { premiseId: 'draft-museum' })
  expect(started.data).toMatchObject({ conversationId: 'old', currentTurn: 0 })
})

test('a story with an empty opening line and an unnamed stat is listed and played', async () => {
  const client = testClient()
  const premise = client.store.get(premises, 'tide-museum')!
  const broken = { opening: [{}], statSystems: [{ color: 'gold', stages: [] }] }
  const premiseId = 'broken'
  client.store.put(premises, { ...premise, ...broken, premiseId } as unknown as Premise)
  await client.signIn('ann@example.com')
  const { data } = await client.get(`/story/premise/detail?premiseId=${premiseId}`)
  // The line without text is left out, and the answer holds the list as JSON text.
  expect(data.data).toMatchObject({ openingMessages: '[]' })
  expect((await client.post('/story/conversation/start', { premiseId })).status).toBe(200)
})
