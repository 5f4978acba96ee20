import { expect, test } from 'vitest'
import { familyPriceDisplay } from '@/chat/settings/models/familyPrice'
import type { ModelOption } from '@/chat/settings/models/model'
import { userDefines } from '../../chat/settings/userDefine'
import { accounts } from '../../frame/account'
import { addFreeChats } from '../../shop/points'
import { ledgerOf } from '../../shop/points/wallet'
import { openStandIn } from './standIn'
import { openUser } from './user'

const roleId = 'mei-lantern'
const settingsOf = `/ai/character/role/getUserDefine?roleId=${roleId}`

/** Has used up what the shop gave. */
async function openPoorUser() {
  const user = await openUser()
  const { store, accountId } = user
  // Three points are few enough for one paid reply to use them up, which the scores of the second
  // test rely on.
  store.put(accounts, { ...store.get(accounts, accountId)!, score: 3 })
  const order = { summaryMode: 'none', skipV3: false, sourceRoleId: roleId }
  const orderCard = async (conversationId: string) =>
    (
      await user.client.post('/ai/character/conversation/createCardAsync', {
        ...order,
        conversationId,
      })
    ).status
  // Asks the service anew at each call, so that a test sees the score as the reader is shown it,
  // which may differ from the stored one.
  const me = async () => (await user.client.get('/ai/character/userInfo')).data
  return { ...user, orderCard, me }
}

test('whoever brings a model runs out of nothing', async () => {
  await openStandIn({ isOnTheHouse: true })
  const { client, store, accountId, converse, say, storedIn, orderCard, me } = await openPoorUser()
  const conversationId = await converse()
  for (let turn = 1; turn <= 60; turn++) await say(conversationId, { message: `Turn ${turn}.` })
  const replies = storedIn(conversationId).filter((one) => one.chatRole === 'AI' && !one.isSummary)
  // The greeting that opens the conversation counts as a reply of the AI: 1 + 60 turns = 61.
  expect(replies).toHaveLength(61)
  // Reading stores nothing, so that a full disk keeps nobody from it.
  expect(await me()).toMatchObject({ isMember: true, memberExpireTime: '', score: 100_000 })
  expect(store.get(accounts, accountId)!.score).toBe(3)
  expect(await orderCard(conversationId)).toBe(200)
  // The newest entry comes first. An order, unlike reading, does write to the ledger: the purse is
  // filled from 3 up to 100,000, hence 99,997, and then the card's 120 points are taken.
  expect(
    ledgerOf(store, accountId)
      .slice(0, 2)
      .map(({ points }) => points),
  ).toEqual([-120, 99_997])
  const tasks = async () =>
    (await client.get('/ai/character/conversation/createCard/tasks')).data.tasks
  // The order is only accepted above and is carried out later, so the list of tasks is polled
  // until it is empty.
  await expect.poll(tasks).toEqual([])
  expect(await client.signIn('new@example.com')).toMatchObject({ showTrialPopup: false })
  expect(await me()).toMatchObject({ isNoLimitMember: false, noLimitMemberExpireTime: '' })
})

test('the shop’s rules can be kept with two models, too', async () => {
  const model = await openStandIn({ names: 'gemma3,qwen3', context: 20_000 })
  const { client, store, accountId, converse, say, orderCard, me } = await openPoorUser()
  const conversationId = await converse()
  // An older build called the largest context of each model so.
  store.put(userDefines, { accountId, roleId, selectModel: 'qwen3', context: 100 })
  const [{ families }] = (await client.get('/ai/character/modelListV2')).data
  expect(families.map((one: ModelOption) => [one.family, familyPriceDisplay(one)])).toMatchObject([
    ['gemma3', { amountText: '1' }],
    ['qwen3', { amountText: '1' }],
  ])
  // The stored 100 is read back as 3. A context of 20,000 tokens offers three sizes, as the last
  // test lists them: 8K, 16K and 20K.
  expect((await client.get(settingsOf)).data).toMatchObject({ selectModel: 'qwen3', context: 3 })

  // One free chat that is good for another minute: it pays for the first message and leaves the
  // score at 3.
  addFreeChats(store, accountId, 1, 'test', Date.now() + 60_000)
  const scores = []
  for (const message of ['One.', 'Two.', 'Three.']) {
    await say(conversationId, { message, model: 'VelmoraFree-1' })
    scores.push((await me()).score)
  }
  // The free chat covers 'One.', so 3 points stay. 'Two.' takes all three, and 'Three.' finds
  // nothing left to pay with.
  expect(scores).toEqual([3, 0, 0])
  // Two questions for three messages: the unpaid one never reached the model. The name sent along
  // with each message is passed over in favour of the stored choice.
  expect(model.asked.map((one) => one.model)).toEqual(['qwen3', 'qwen3'])
  expect(await orderCard(conversationId)).toBe(402)
  expect(await me()).toMatchObject({ isMember: false })

  const novel = await client.post('/galgame/ai/session/start', { projectId: 'summer-platform' })
  expect(novel.data).toMatchObject({ currentScore: 0, requiredScore: 1 })
})

test.each([
  ['qwen3', 'qwen3'],
  ['harbor-2-north', 'gemma3'],
  [undefined, 'gemma3'],
])('for whoever has chosen %s, %s writes', async (chosen, writing) => {
  const model = await openStandIn({ names: 'gemma3, qwen3', isOnTheHouse: true })
  const { client, store, accountId, converse, say } = await openUser()
  const projectId = 'summer-platform'
  const premiseId = 'tide-museum'
  if (chosen) {
    store.put(userDefines, { accountId, roleId, selectModel: chosen, permanentMemory: true })
    await client.post('/galgame/ai/model/set', { projectId, model: chosen })
    await client.post('/story/pref/set', { premiseId, key: 'model', value: chosen })
  }
  const conversationId = await converse()
  // The app names models of its own before it knows better.
  for (const message of ['One.', 'Two.', 'Three.'])
    await say(conversationId, { message, model: 'qwen:32b' })
  // With a choice, the stored settings also switch on permanentMemory, which brings a fourth
  // question after the three messages. It is waited for here, so that it cannot fall among the
  // questions counted below.
  await expect.poll(() => model.asked.length).toBe(chosen ? 4 : 3)
  await client.post('/ai/character/conversation/questionGuide', { conversionId: conversationId })
  const story = { premiseId, userInput: '', model: 'kiro-claude-sonnet-4-5' }
  const { data: begun } = await client.post('/story/conversation/start', { premiseId })
  await client.post('/story/generate', { ...story, conversationId: begun.conversationId })
  const { data: game } = await client.post('/galgame/ai/session/start', { projectId })
  const { sessionId } = game.data.session
  const wish = { userChoice: '', userMessage: '', lastSeenTurn: 0, prefetch: false }
  await client.post('/galgame/ai/generate', { sessionId, ...wish })
  // The guide, the story and the novel add one question each: 4 + 3 = 7 with a choice, 3 + 3 = 6
  // without. None of the names sent in the requests may turn up among them.
  expect(model.asked.map((one) => one.model)).toEqual(Array(chosen ? 7 : 6).fill(writing))

  // Reading the settings gives the model that really writes, also where an unknown name is stored:
  // 'harbor-2-north' comes back as 'gemma3'.
  expect((await client.get(settingsOf)).data).toMatchObject({
    selectModel: writing,
    selectModelName: writing,
  })
  const preference = await client.get(`/story/pref/get?premiseId=${premiseId}&key=model`)
  expect(preference.data.data.value).toBe(writing)
  const novel = await client.get(`/galgame/ai/project/detail?projectId=${projectId}`)
  expect(novel.data.data.project.aiModel).toBe(writing)
})

// The largest size on offer follows from the context, 4096 giving just 4K and 131,072 ending in
// 128K with nothing between 32K and that.
test.each([
  ['gemma3,qwen3', 4096, ['gemma3', 'qwen3'], ['4K']],
  ['', 20_000, ['m'], ['8K', '16K', '20K']],
  ['gemma3', 131_072, ['gemma3'], ['8K', '16K', '24K', '32K', '128K']],
])('the list names the models of “%s”, which hold %d', async (names, context, listed, sizes) => {
  await openStandIn({ names, context, isOnTheHouse: true })
  const { client } = await openUser()
  const [group, ...others] = (await client.get('/ai/character/modelListV2')).data
  expect(others).toEqual([])
  expect(group.families.map(({ family }: { family: string }) => family)).toEqual(listed)
  const [{ contextBudgetOptions, variants }] = group.families
  expect(contextBudgetOptions.map(({ text }: { text: string }) => text)).toEqual(sizes)
  expect(variants).toEqual([
    { value: listed[0], name: listed[0], costScore: 0, noLimitCovered: true },
  ])
  const novels = (await client.get('/galgame/ai/model/list')).data
  expect(novels.models.map(({ value }: { value: string }) => value)).toEqual(listed)
})
