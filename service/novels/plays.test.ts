/*
 * Plays visual novels through the endpoints, and looks at what that does to rankings, points,
 * conversations and save slots. Where a turn is being written, the request is left running on
 * purpose and the tests wait for its effects in the store.
 */
import { expect, test, vi } from 'vitest'
import { accounts } from '../frame/account'
import { testClient } from '../testing/testClient'
import { modelChoices } from './models'
import { novelTurns } from './session'

test('a visual novel counts whoever plays it, and not its author', async () => {
  const client = testClient()
  const { get, post } = client
  const projectId = 'clockwork-heart'
  const plays = async () => {
    const { rankings } = (await get('/ai/character/ranking/v2/galgame')).data
    return rankings.find((novel: { projectId: string }) => novel.projectId === projectId).talkNum
  }
  // Later counts are compared with this one, so the test doesn't depend on where the ranking
  // starts.
  const before = await plays()
  // This account is the author, whose start must leave the count alone. The next account's start
  // must raise it by one.
  await client.signIn('member@example.com')
  expect((await post('/galgame/ai/session/start', { projectId })).status).toBe(200)
  expect(await plays()).toBe(before)
  await client.signIn('ann@example.com')
  expect((await post('/galgame/ai/session/start', { projectId })).status).toBe(200)
  expect(await plays()).toBe(before + 1)
})

test('a visual novel names what a turn takes, and is a game from its first turn on', async () => {
  const client = testClient()
  const { get, post, store } = client
  const { accountId } = await client.signIn('ann@example.com')
  const novel = 'projectId=summer-platform'
  // Chosen while somebody else ran the service.
  store.put(modelChoices, { accountId, projectId: 'summer-platform', model: 'gemma3' })
  const { turnPrice, aiModel } = (await get(`/galgame/ai/project/detail?${novel}`)).data.data
    .project
  // The stored name is on no list, so currentModel finds nothing and the detail endpoint falls
  // back to an empty string.
  expect(aiModel).toBe('')
  const { data } = await post('/galgame/ai/session/start', { projectId: 'summer-platform' })
  const { sessionId } = data.data.session
  const games = async () => {
    const running = (await get(`/galgame/ai/session/active?${novel}`)).data.data.session
    const chats = await get('/ai/character/conversation/unified?pageNum=1&pageSize=10')
    return [running.isBegun, chats.data.conversations.length]
  }
  // Starting a session tells no turn and takes no payment, so the game isn't begun and is no
  // conversation yet.
  expect(await games()).toEqual([false, 0])

  const points = () => store.get(accounts, accountId)!.score
  store.put(accounts, { ...store.get(accounts, accountId)!, score: 100 })
  const wish = { userChoice: '', userMessage: '', lastSeenTurn: 0, prefetch: false }
  // It takes a while, and can be left meanwhile.
  void post('/galgame/ai/generate', { sessionId, ...wish })
  // The payment for an unfinished turn is enough for isBegun, so the test needn't wait for the
  // turn itself.
  await vi.waitFor(async () => expect(await games()).toEqual([true, 1]))
  expect(points()).toBe(100 - turnPrice)
})

test('a visual novel has ten slots, and one for quick saves', async () => {
  const client = testClient()
  await client.signIn('ann@example.com')
  const { data } = await client.post('/galgame/ai/session/start', { projectId: 'clockwork-heart' })
  const { sessionId } = data.data.session
  const save = async (saveSlot: number) => {
    const fields = { sessionId, saveSlot, saveName: 'Mine', gameState: {}, screenshot: '' }
    return (await client.post('/galgame/ai/save', fields)).status
  }
  // Slots run from 0 to 10, eleven in all: 10 is the last one accepted.
  expect([await save(0), await save(10), await save(11)]).toEqual([200, 200, 400])
})

test('whoever deletes a visual novel by the row of an older game pays for no turn of the new one', async () => {
  const client = testClient()
  const { post, store } = client
  const { accountId } = await client.signIn('ann@example.com')
  store.put(accounts, { ...store.get(accounts, accountId)!, score: 100 })
  const start = async (): Promise<string> =>
    (await post('/galgame/ai/session/start', { projectId: 'summer-platform' })).data.data.session
      .sessionId
  const itemId = await start()
  // A stored turn under its id makes the first game a begun one, without having a turn written and
  // paid for.
  store.put(novelTurns, { ...store.list(novelTurns)[0]!, sessionId: itemId })
  const wish = { userChoice: '', userMessage: '', lastSeenTurn: 0, prefetch: false }
  void post('/galgame/ai/generate', { sessionId: await start(), ...wish })
  const points = () => store.get(accounts, accountId)!.score
  // The desk takes the payment before it starts writing, so the drop shows that the second game's
  // turn is under way.
  await vi.waitFor(() => expect(points()).toBeLessThan(100))
  await post('/ai/character/role/deleteConversation', { itemType: 'galgame', itemId })
  // The cancelled turn is given back in full only while none of its lines has been told. After the
  // first batch, NovelDesk keeps the payment.
  expect(points()).toBe(100)
})
