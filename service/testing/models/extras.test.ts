import { expect, test, vi } from 'vitest'
import { ROLE_IDS } from '@/studio/cardWriters'
import { turns } from '../../chat/turns/turn'
import { openStandIn } from './standIn'
import { openUser } from './user'

const folder = '/ai/character/conversation'

test('a model plans a reply in several passes, and notes what it changed', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn, store } = await openUser()
  const conversationId = await converse('mara-detective')
  await say(conversationId, { message: 'I was asleep.' })
  // The newest message comes first in storedIn, so this is the reply. The plan's first line is
  // shown as thinking and its list is left out; the panel is stored without the “Here: ” that the
  // model writes before it.
  expect(storedIn(conversationId)[0]).toMatchObject({
    contentThinking: 'Let him wait.',
    passBlocks: [{ outcome: 'ok', payload: expect.stringMatching(/^<panel.*<\/panel>$/) }],
  })
  expect(store.list(turns, { owner: conversationId })[0]!.prepSteps.at(-1)).toEqual({
    stage: 'done',
  })
  const [, reply] = model.asked
  expect(reply!.messages.at(-1)!.content).toContain('She hides the key.')
})

test.each(['an ordinary', 'a thinking'])(
  'what %s model hides in its plan is known to the next one, and told to nobody',
  async (kind) => {
    const model = await openStandIn()
    if (kind === 'a thinking') model.turn({ thoughts: 'reasoning' })
    const { client, converse, say, storedIn } = await openUser()
    const roleId = 'mara-detective'
    const conversationId = await converse(roleId)
    for (const message of ['I was asleep.', 'And you?', 'Who was it?'])
      await say(conversationId, { message })
    // Three messages with three passes each make nine questions. The test waits for one more
    // before it reads them.
    await expect.poll(() => model.asked.length).toBe(10)
    const questions = model.asked.map(({ messages }) => messages.at(-1)!.content)
    // Skips the three questions of the first message, so these belong to “And you?”, the first
    // that can know what an earlier plan has hidden.
    const [, , , plan, reply, notes] = questions
    expect(plan).toMatch(
      /^And you\?\n\n\(Only you know.*:\n- She hides the key\.\)\n\n\(Leave the story/,
    )
    expect(reply).toMatch(/She hides the key.*planned this reply: Let him wait/s)
    expect(notes).toContain('your last notes: <panel title="Notes">')
    // Finds the questions whose answers are open to the user, the record and the note on the last
    // turn. They must not learn the secret, or they could write it down.
    const isOpen = (text: string) => /one panel|Sum up in one sentence/.test(text)
    for (const one of questions.filter(isOpen)) expect(one).not.toContain('hides the key')
    // Without plans there is only the reply's own question left to carry the secret, and it still
    // does.
    const withoutPlans = { roleId, multiPassEnabled: false }
    await client.post('/ai/character/role/multiPassPreference', withoutPlans)
    await say(conversationId, { message: 'Tell me.' })
    expect(model.asked.at(-1)!.messages.at(-1)!.content).toContain('hides the key')
    // The field secret may hold the hidden line, but neither the plan nor the thoughts. In all
    // other fields of a message, neither thoughts nor hidden line may appear.
    for (const { secret, ...told } of storedIn(conversationId)) {
      expect(secret ?? '').not.toMatch(/Hmm|wait/)
      expect(JSON.stringify(told)).not.toMatch(/hides the key|Hmm/)
    }
  },
)

test('long thoughts of which only the end is marked are no plan, and tell nothing', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn } = await openUser()
  const conversationId = await converse('mara-detective')
  // The list looks like the hidden part of a plan, but it stands before the closing mark. All up
  // to that mark has to go, though no opening one was written.
  const thoughts = Array.from({ length: 200 }, (_, index) => `- Clue ${index}`).join('\n')
  const hidden = '**Hidden:**\n- She hides the key.'
  model.next({ text: `Hm.\n${thoughts}\n</think>\n\nLet him wait.\n\n${hidden}` })
  await say(conversationId, { message: 'I was asleep.' })
  expect(storedIn(conversationId)[0]).toMatchObject({
    contentThinking: 'Let him wait.',
    secret: hidden,
  })
})

test('a plan that begins with what its model was told shows nothing of it', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn } = await openUser()
  const conversationId = await converse('mara-detective')
  model.next({ text: 'She hides the key.' })
  await say(conversationId, { message: 'I was asleep.' })
  // The first part is the user's message, the second what the reply's model is told of the plan.
  // The next plan repeats it word for word, and neither the thinking nor the secret may keep any
  // of it.
  const [, told] = model.asked[1]!.messages.at(-1)!.content.split('\n\n')
  expect(told).toContain('She hides the key.')
  model.next({ text: `${told}\n\nLet him wait.\n- He lies.` })
  await say(conversationId, { message: 'And you?' })
  expect(storedIn(conversationId)[0]).toMatchObject({
    contentThinking: 'Let him wait.',
    secret: '- He lies.',
  })
})

test('written anew, a reply is told what was taken back, and the next one is not', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn } = await openUser()
  const lastAsked = () => model.asked.at(-1)!.messages.at(-1)!.content
  for (const [roleId, told] of [
    ['mei-lantern', /taken back: “She looks up\. "You came\."” Find another one/],
    [ROLE_IDS.STORY_CARD_CREATOR, /taken back: “\w.*” Suggest something else/],
  ] as const) {
    const conversationId = await converse(roleId)
    await say(conversationId, { message: 'Hello' })
    const source = storedIn(conversationId)[1]!
    // The chatId is that of the user's message, which stands second in storedIn, behind the reply
    // that is to be written anew.
    await say(conversationId, { message: 'Hello', rewrite: true, chatId: source.chatId })
    expect(lastAsked()).toMatch(told)
    await say(conversationId, { message: 'And now?' })
    // Searches the whole question and not just its last message, since the reply taken back could
    // also linger in the talk.
    expect(JSON.stringify(model.asked.at(-1))).not.toContain('taken back')
  }
})

test('each invented character has themes of its own', async () => {
  const model = await openStandIn()
  const { client } = await openUser()
  for (let count = 1; count <= 8; count++) await client.get('/ai/character/generateRole')
  const asked = model.asked.map(({ messages }) => messages.at(-1)!.content)
  // Themes may repeat, so the test asks only that the eight questions aren't all alike.
  expect(new Set(asked).size).toBeGreaterThan(1)
})

test('a pass that fails takes nothing from the reply', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn } = await openUser()
  const conversationId = await converse('mara-detective')
  // The empty answers leave plan and reply as usual, so the failure hits the third pass, the
  // record. By then the reply is written, and it has to end as any other.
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
  // Never settles, so the model never finishes. The pass has to stop by itself once the first
  // panel is closed, or say would wait forever.
  const heldBy = new Promise(() => {})
  model.next({}, {}, { text: `${panel}\n`.repeat(200), heldBy })
  await say(conversationId, { message: 'I was asleep.' })
  expect(storedIn(conversationId)[0]!.passBlocks).toMatchObject([{ outcome: 'ok', payload: panel }])
  await say(conversationId, { message: 'And you?' })
  expect(storedIn(conversationId)[0]).toMatchObject({ chatRole: 'AI', finishReason: 'stop' })
})

test('a long record is shown whole, and the next one begins anew', async () => {
  const model = await openStandIn()
  const { converse, say, storedIn } = await openUser()
  const conversationId = await converse('mara-detective')
  const clues = Array.from({ length: 120 }, (_, index) => `clue ${index}`).join(', ')
  const payload = `<panel title="Notes"><field label="Found" value="${clues}"/></panel>`
  model.next({}, {}, { text: payload })
  await say(conversationId, { message: 'I was asleep.' })
  expect(storedIn(conversationId)[0]!.passBlocks).toMatchObject([{ outcome: 'ok', payload }])
  await say(conversationId, { message: 'And you?' })
  // Looks through all questions, the second message's included: a record this long is kept for the
  // reader, but isn't given back to the model as its last notes.
  expect(JSON.stringify(model.asked)).not.toContain('clue 1')
})

test('a model suggests what to say next', async () => {
  await openStandIn()
  const { client, converse } = await openUser()
  const { data } = await client.post(`${folder}/questionGuide`, {
    conversionId: await converse(),
  })
  // The model answers with a list, and each line becomes one suggestion without its dash.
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
  // A promise runs its function at once, so goOn is already the real one when the model gets
  // heldBy.
  const heldBy = new Promise<void>((settle) => (goOn = settle))
  model.turn({ thoughts: 'reasoning', heldBy })

  const taskId = await give()
  // The same order, given again while the first is still being written, gets the first one's task
  // and costs nothing.
  expect(await isPaid(async () => expect(await give()).toBe(taskId))).toBe(false)
  await expect.poll(tasks).toMatchObject([{ taskId, progressLabel: 'Writing the character' }])
  const [earlier] = await tasks()
  // The model is still held back here, so the progress has to grow while no finished card is
  // there.
  await expect.poll(async () => (await tasks())[0].progressPct).toBeGreaterThan(earlier.progressPct)
  expect(model.asked).toHaveLength(1)
  // One changed field makes it another order, with a task and a price of its own.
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
  // One body for both posts: the suggestions need the conversation, the keywords the name and the
  // content.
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
  // Leaves only once the model has been asked. Earlier, there would be no writing to stop, and
  // model.left would prove nothing.
  await expect.poll(() => model.asked.length).toBe(1)
  leaving.abort()
  await expect.poll(() => model.left).toBe(1)
  await answer
  // Somebody who leaves is no error, so nothing may be logged.
  expect(complaint).not.toHaveBeenCalled()
})
