import { expect, test, vi } from 'vitest'
import { turns } from '../../chat/turns/turn'
import { openStandIn } from './standIn'
import { openUser } from './user'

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

test('a model suggests what to say next', async () => {
  await openStandIn()
  const { client, converse } = await openUser()
  const { data } = await client.post('/ai/character/conversation/questionGuide', {
    conversionId: await converse(),
  })
  expect(data.data).toEqual(['I stay.', 'I leave.', 'Who are you?'])
})
