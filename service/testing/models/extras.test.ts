import { expect, test, vi } from 'vitest'
import { turns } from '../../chat/turns/turn'
import { openStandIn } from './standIn'
import { openUser } from './user'

const folder = '/ai/character/conversation'

test('a model plans a reply in several passes, and notes what it changed', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn, store } = await openUser()
  const conversationId = await converse('mara-detective')
  await say(conversationId, { message: 'I was asleep.' })
  expect(storedIn(conversationId)[0]).toMatchObject({
    contentThinking: 'She hides the key.',
    passBlocks: [{ outcome: 'ok', payload: expect.stringMatching(/^<panel.*<\/panel>$/) }],
  })
  expect(store.list(turns, { owner: conversationId })[0]!.prepSteps.at(-1)).toEqual({
    stage: 'done',
  })
  const [, reply] = model.asked
  expect(reply!.messages.at(-1)!.content).toContain('She hides the key.')
})

test('a pass that fails takes nothing from the reply', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn } = await openUser()
  const conversationId = await converse('mara-detective')
  model.next({}, {}, { status: 400 })
  vi.spyOn(console, 'error').mockReturnValue()
  await say(conversationId, { message: 'I was asleep.' })
  expect(storedIn(conversationId)[0]).toMatchObject({
    chatMessage: 'She looks up. "You came."',
    finishReason: 'stop',
    passBlocks: [{ outcome: 'failed' }],
  })
})

test('a character’s own record is one panel, however many a model writes', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn } = await openUser()
  const conversationId = await converse('mara-detective')
  const panel = '<panel title="Notes"><field label="Key" value="hers"/></panel>'
  const heldBy = new Promise(() => {})
  model.next({}, {}, { text: `${panel}\n`.repeat(200), heldBy })
  await say(conversationId, { message: 'I was asleep.' })
  expect(storedIn(conversationId)[0]!.passBlocks).toMatchObject([{ outcome: 'ok', payload: panel }])
  await say(conversationId, { message: 'And you?' })
  expect(storedIn(conversationId)[0]).toMatchObject({ chatRole: 'AI', finishReason: 'stop' })
})

test('a model suggests what to say next', async () => {
  await openStandIn()
  const { client, converse } = await openUser()
  const { data } = await client.post(`${folder}/questionGuide`, {
    conversionId: await converse(),
  })
  expect(data.data).toEqual(['I stay.', 'I leave.', 'Who are you?'])
})

test('a card is written at once, and ordered and paid for once however often it is asked for', async () => {
  const model = await openStandIn()
  const { client, converse, isPaid } = await openUser()
  const conversationId = await converse('mei-lantern')
  const order = { conversationId, summaryMode: 'none', skipV3: false, sourceRoleId: 'mei-lantern' }
  const give = async (changes = {}) =>
    (await client.post(`${folder}/createCardAsync`, { ...order, ...changes })).data.taskId
  const tasks = async () => (await client.get(`${folder}/createCard/tasks`)).data.tasks
  let goOn = () => {}
  const heldBy = new Promise<void>((settle) => (goOn = settle))
  model.turn({ thoughts: 'reasoning', heldBy })

  const taskId = await give()
  expect(await isPaid(async () => expect(await give()).toBe(taskId))).toBe(false)
  await expect.poll(tasks).toMatchObject([{ taskId, progressLabel: 'Writing the character' }])
  const [earlier] = await tasks()
  await expect.poll(async () => (await tasks())[0].progressPct).toBeGreaterThan(earlier.progressPct)
  expect(model.asked).toHaveLength(1)
  expect(await isPaid(async () => expect(await give({ skipV3: true })).not.toBe(taskId))).toBe(true)
  goOn()
  await expect.poll(tasks).toEqual([])
  const source = `${folder}/createCard/sourceRole?conversationId=${conversationId}`
  expect((await client.get(source)).data).toMatchObject({ hasExisting: true, roleName: 'Odile' })
})

test.each([
  ['suggested replies', 'POST', `${folder}/questionGuide`],
  ['keywords', 'POST', '/ai/character/worldbook/ai/keywords'],
  ['an invented character', 'GET', '/ai/character/generateRole'],
])('a model stops writing %s for somebody who has gone', async (_, method, path) => {
  const model = await openStandIn()
  const { client, converse } = await openUser()
  const fields = { conversionId: await converse(), name: 'A', content: 'B' }
  const leaving = new AbortController()
  model.turn({ heldBy: new Promise(() => {}) })
  const complaint = vi.spyOn(console, 'error').mockReset()
  const answer = client.call(
    method,
    path,
    method === 'POST' ? fields : undefined,
    {},
    leaving.signal,
  )
  await expect.poll(() => model.asked.length).toBe(1)
  leaving.abort()
  await expect.poll(() => model.left).toBe(1)
  await answer
  expect(complaint).not.toHaveBeenCalled()
})
