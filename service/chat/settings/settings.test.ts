/*
 * Checks what a role's settings accept, keep and give back, what replies and story turns cost, and
 * how example dialogues get into the library. Most tests go through the endpoints with a test
 * client of their own. Where a test needs a state from the past, such as a model no longer listed
 * or a text over the limit, it writes the row straight to the store, past the checks of the saving
 * endpoint. The price tables call the price functions directly.
 */
import { expect, test } from 'vitest'
import { findModelByValue } from '@/chat/settings/models/findModel'
import type { ModelGroup, ModelOption } from '@/chat/settings/models/model'
import { accounts, unixSeconds } from '../../frame/account'
import { voices } from '../../studio/voices/voice'
import { testClient } from '../../testing/testClient'
import { priceOfReply, priceOfStoryTurn } from './models'
import { userDefines } from './userDefine'

const path = '/ai/character/role'

test('the settings of a role keep what a later save does not name', async () => {
  const client = testClient()
  const read = () => client.get(`${path}/getUserDefine?roleId=mei-lantern`)
  // Reading needs no sign-in and finds nothing yet, while saving without an account is refused
  // with 401.
  expect(await read()).toMatchObject({ status: 404, data: { error: 'record not found' } })
  expect((await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern' })).status).toBe(401)

  await client.signIn('ann@example.com')
  const talkExample = [{ roleType: 'ai', content: 'Hello' }]
  await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern', userName: 'A', talkExample })
  // This save names neither userName nor talkExample, so finding both afterwards shows that saves
  // are merged.
  await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern', showAll: true })
  const { data } = await read()
  expect(data).toMatchObject({ userName: 'A', showAll: true })
  // Turns are sent as a list but come back as JSON text, so they are parsed before they are
  // compared.
  expect(JSON.parse(data.talkExample)).toEqual(talkExample)
})

test('examples that are given back to the role are the role’s again', async () => {
  const client = testClient()
  await client.signIn('ann@example.com')
  const roleId = 'mei-lantern'
  // Both ways of giving the examples back are saved in turn, and the read below sees what stands
  // after the second.
  for (const talkExample of [[], null])
    await client.post(`${path}/setUserDefine`, { roleId, userName: 'A', talkExample })
  const { data } = await client.get(`${path}/getUserDefine?roleId=${roleId}`)
  expect(data).toMatchObject({ userName: 'A', talkExample: 'null' })
})

test('who chose a model that is on no list any more has the free one', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const gone = { selectModel: 'gemma3', selectModelName: 'gemma3' }
  client.store.put(userDefines, { accountId, roleId: 'mei-lantern', ...gone })
  const { data } = await client.get(`${path}/getUserDefine?roleId=mei-lantern`)
  const { data: groups } = await client.get('/ai/character/modelListV2')
  expect(findModelByValue(groups, data.selectModel)).toMatchObject({
    name: data.selectModelName,
    costScore: 0,
  })
})

test('who may no longer hear the voice that they chose hears that of the role', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const roleId = 'mei-lantern'
  const read = async (roleSpeech: string) => {
    // The same choice is written anew before each read, so between the last three reads only the
    // voice itself changes: public, then private, then forgotten.
    client.store.put(userDefines, { accountId, roleId, roleSpeech })
    return (await client.get(`${path}/getUserDefine?roleId=${roleId}`)).data.roleSpeech
  }
  const voice = client.store.list(voices).find(({ visibility }) => visibility === 'public')!
  expect(await read('preset-iris')).toBe('preset-iris')
  expect(await read(voice.voiceId)).toBe(voice.voiceId)
  client.store.put(voices, { ...voice, visibility: 'private' })
  expect(await read(voice.voiceId)).toBe('')
  client.store.forget(voices, voice.voiceId)
  expect(await read(voice.voiceId)).toBe('')
})

test('only the lengths of context that there are can be chosen', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const save = async (context: number) =>
    (await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern', context })).status
  expect([await save(5), await save(100)]).toEqual([200, 200])
  // These miss the levels 1 to 5 and 100: just below, just above, between two levels and far out.
  for (const context of [0, 6, 2.5, -1e9]) expect(await save(context)).toBe(400)
  // A stored number that is no level is read as level 1 instead of failing the request.
  client.store.put(userDefines, { accountId, roleId: 'mei-lantern', context: -1e9 })
  const { data } = await client.get(`${path}/getUserDefine?roleId=mei-lantern`)
  expect(data.context).toBe(1)
})

test('a text from before there was a limit can be saved again, and no longer one', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const save = async (userDefine: string) =>
    (await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern', userDefine })).status
  // The limit lies at 500 letters: exactly that many pass and one more is refused.
  expect([await save('a'.repeat(500)), await save('a'.repeat(501))]).toEqual([200, 400])
  const old = 'a'.repeat(900)
  client.store.put(userDefines, { accountId, roleId: 'mei-lantern', userDefine: old })
  // The order matters. The text of 901 letters is refused and leaves the old 900 in place, so the
  // second save sends just what is stored and passes.
  expect([await save(`${old}b`), await save(old)]).toEqual([400, 200])
})

test('a members’ model is for members and their pass, and who had it keeps it', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const save = async (settings: object) =>
    (await client.post(`${path}/setUserDefine`, { roleId: 'mei-lantern', ...settings })).status
  const selectModel = 'kiro-claude-sonnet-4-5'
  // Kept as it is at sign-up, with its time without limits, so that later steps can build accounts
  // with and without it.
  const newcomer = client.store.get(accounts, accountId)!
  // A newcomer’s first hour without limits covers most models.
  expect([await save({ selectModel: 'aurora-grand' }), await save({ selectModel })]).toEqual([
    403, 200,
  ])
  // Without the pass, and with no membership yet, nothing but an earlier choice could still allow
  // the members' model.
  const account = client.store.put(accounts, { ...newcomer, noLimitMember: undefined })
  // Replaces the saved members' model with another one. Otherwise the next save would pass, since
  // whoever has a model saved may keep it.
  await save({ selectModel: 'willow-mini' })
  expect(await save({ selectModel })).toBe(403)
  client.store.put(accounts, { ...account, member: { from: 0, until: unixSeconds() + 60 } })
  expect(await save({ selectModel })).toBe(200)
  // The membership is gone again, but the save before this one stored the model, so it now counts
  // as kept.
  client.store.put(accounts, account)
  expect(await save({ selectModel, userName: 'Ann' })).toBe(200)
})

// Settings count only if they were made for the model that answers. The willow-mini row with
// settings of harbor-2-north ignores context and depth and costs 2, while the older Claude name is
// taken for the same model, so context 5 gives 22 in both rows. A depth is looked up among the
// lane's options, so "constructor" matches none. An unlisted model costs the usual 1 point.
test.each([
  ['harbor-2-north', { context: 3 }, 12],
  ['harbor-2-north', { context: 100 }, 26],
  ['harbor-2-north', { context: -1e9 }, 4],
  ['deepseek-v4-flash', { thinkingDepth: 'constructor' }, 2],
  ['deepseek-v4-flash', { thinkingDepth: 'high' }, 7],
  ['kiro-claude-sonnet-4-5', {}, 10],
  ['kiro-claude-sonnet-4-5', { context: 5 }, 22],
  ['willow-mini', { context: 100 }, 10],
  ['willow-mini', { selectModel: 'harbor-2-north', context: 5, thinkingDepth: 'max' }, 2],
  ['kiro-claude-sonnet-4-5', { selectModel: 'claude-sonnet-4-5-20250929', context: 5 }, 22],
  ['VelmoraFree', {}, 0],
  ['no-such-model', {}, 1],
])('a reply of %s with %j costs %d', (model, settings, points) => {
  expect(priceOfReply(model, settings)).toBe(points)
})

// Whoever names a model that they may not have, that is gone or that belongs to the free chats
// pays for the first story model, here 10. So aurora-grand costs 10 without membership and its own
// 42 with it.
test.each([
  ['kiro-claude-sonnet-4-5', 10, 10],
  ['aurora-grand', 10, 42],
  ['deepseek-v4-flash', 1, 1],
  ['VelmoraFree-1', 10, 10],
  ['yi:34b', 10, 10],
  ['gemma3', 10, 10],
])('a turn of a story by %s costs everybody %d, and members %d', (model, usual, members) => {
  const { store } = testClient()
  const account = store.get(accounts, '1001')!
  const member = { from: 0, until: unixSeconds() + 60 }
  const prices = [
    { ...account, member: undefined, tryMember: undefined },
    { ...account, member },
  ]
  expect(prices.map((one) => priceOfStoryTurn(one, model))).toEqual([usual, members])
})

test('the model that every story begins with is for members in chats alone', async () => {
  const client = testClient()
  // Only the scene differs between the two calls. For stories, the list drops the members' mark
  // from the family that holds the first story model.
  const isForMembers = async (scene: string) => {
    const { data } = await client.get(`/ai/character/modelListV2?scene=${scene}`)
    const families = data.flatMap((group: ModelGroup) => group.families) as ModelOption[]
    return families.find(({ family }) => family === 'Kiro Claude Sonnet')?.isMember
  }
  expect([await isForMembers('chat'), await isForMembers('story')]).toEqual([true, false])
})

test('an example dialogue is in the library once an administrator lets it in', async () => {
  const client = testClient()
  const folder = '/ai/character/talkex'
  const paging = 'pageNum=1&pageSize=100'
  const listed = async (list: string) => {
    const { talkList } = (await client.get(`${folder}/${list}?${paging}`)).data
    return talkList.find(({ title }: { title: string }) => title === 'Tea')
  }
  await client.signIn('ann@example.com')
  const content = JSON.stringify([{ roleType: 'user', content: 'Tea?' }])
  const template = { title: 'Tea', description: 'Short', content, state: 'waitReview' }
  // The content must parse as JSON, so a lone bracket is refused before anything is stored.
  expect((await client.post(`${folder}/create`, { ...template, content: '[' })).status).toBe(400)
  await client.post(`${folder}/create`, template)
  // The id is made by the service, so it is read from the author's own list.
  const { id } = await listed('list')
  expect(await listed('publicList')).toBeUndefined()
  const approve = () => client.post(`${folder}/changeState`, { id, state: 'public' })
  expect((await approve()).status).toBe(403)

  await client.signIn('admin@example.com')
  // This endpoint deletes only one's own templates, also for administrators, who get the same 404
  // as for an unknown id.
  expect((await client.post(`${folder}/delete`, { id })).status).toBe(404)
  expect((await approve()).status).toBe(200)
  expect(await listed('publicList')).toMatchObject({ title: 'Tea', content })

  // Saves the template's turns in a role's settings and returns the template's count of uses after
  // that.
  const takeOver = async (settings = {}) => {
    const talkExample = JSON.parse(content)
    await client.post(`${path}/setUserDefine`, { roleId: 'mr-hale', talkExample, ...settings })
    return (await listed('publicList')).useCount
  }
  // Saving the same turns again with another setting is no second use, so the count stays at 1.
  // Below, the author's own use adds nothing, and another account brings it to 2.
  expect([await takeOver(), await takeOver({ userName: 'Ben' })]).toEqual([1, 1])
  await client.signIn('ann@example.com')
  expect(await takeOver()).toBe(1)
  await client.signIn('cleo@example.com')
  expect(await takeOver()).toBe(2)
})
