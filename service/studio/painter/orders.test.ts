import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { accounts } from '../../frame/account'
import { patience } from '../../model/patience'
import { NotStored } from '../../store/store'
import { openStandIn } from '../../testing/models/standIn'
import { openPictureServer, pngWith } from '../../testing/pictureServer'
import { roles } from '../../roles/role'
import { testClient } from '../../testing/testClient'
import { TestClock } from '../../testing/TestService'
import { uploads } from '../../uploads/upload'
import { illustrations, rolePictures } from '../drawing/drawingTask'
import { withoutText } from './withoutText'

/**
 * “sleeve” is the word by which the tests find this text again in a file, a log line or a
 * question.
 */
const prompt = 'You still hide sweets in your left sleeve?'
/**
 * The key ties repeated orders to one task. A test that wants a second picture changes it.
 */
const ofReply = { prompt, width: 288, height: 512, roleId: 'azra-dragon', idempotencyKey: 'wish' }
/**
 * Without a key, equal wishes are separate orders. Seed 0 asks for no seed in particular: forty
 * such orders reach the server with forty different ones.
 */
const ofAuthor = { prompt: 'A red dragon, no people', width: 512, height: 910, seed: 0 }

/** Somebody who orders pictures. */
async function openAuthor(dataDir?: string, email = 'ann@example.com') {
  // Given the folder of a store that was closed, this goes on with what stands there, as a service
  // does that starts again.
  const client = testClient(dataDir)
  const { accountId } = await client.signIn(email)
  // The family decides the kind of order: zimage ends up in illustrations, flux in rolePictures.
  const order = async (wish: object = ofReply, family = 'zimage') =>
    client.post(`/ai/${family}/task/create`, wish)
  const read = async (taskId: string, family = 'zimage') =>
    (await client.get(`/ai/${family}/task/detail?taskId=${taskId}`)).data
  const credits = () => client.store.get(accounts, accountId)!.score
  return { client, accountId, order, read, credits }
}

/**
 * A PNG tells its width at byte 16 and its height at byte 20, behind 8 bytes of signature and 8
 * that open the first chunk. 40,000 × 25,000 claims a billion dots without making the file any
 * longer.
 */
const hugePng = pngWith('')
hugePng.writeUInt32BE(40_000, 16)
hugePng.writeUInt32BE(25_000, 20)

const log = vi.spyOn(console, 'error')
// The void matters: Vitest calls a function that beforeEach returns as its clean-up, and a mock is
// a function.
beforeEach(() => void log.mockReset().mockReturnValue())
const forever = new Promise(() => {})

/** The service waits for the test's clock in place of the real one. */
function holdClock() {
  const usual = patience.clock
  const clock = new TestClock()
  patience.clock = clock
  // All tests here share patience. Left in place, this clock would keep later tests waiting for
  // somebody to advance it.
  onTestFinished(() => void (patience.clock = usual))
  return clock
}

test('what was said is drawn with who says it, and nobody reads it in the file or the log', async () => {
  const { asked } = await openPictureServer()
  const { client, order, read, credits } = await openAuthor()
  const { taskId } = (await order()).data
  expect(await read(taskId)).toMatchObject({ taskState: 'RUNNING', resultImgPath: '' })
  expect((await client.get(`/pictures/illustrations/${taskId}.svg`)).status).toBe(404)
  await expect.poll(async () => (await read(taskId)).taskState).toBe('SUCCESS')
  // Name and description of the role come first, then the reply. The s flag lets the dot cross the
  // line break between them.
  expect(asked).toMatchObject([
    { prompt: expect.stringMatching(/^Azra\. The last dragon.*sleeve\?$/s) },
  ])
  const picture = await client.get(new URL((await read(taskId)).resultImgPath).pathname)
  expect(picture.header.get('content-type')).toBe('image/png')
  expect(picture.data).not.toContain('sleeve')
  expect(credits()).toBe(200 - 15)
  expect(log).not.toHaveBeenCalled()
})

test.each([
  ['a refusal', { status: 403, text: prompt }],
  ['a fault', { status: 500, text: prompt }],
  ['a page', { text: '<h1>Welcome</h1>' }],
  ['no picture', { text: '{"data":[]}' }],
  ['a picture of a billion dots', { file: hugePng }],
  ['half a file', { file: pngWith(prompt).subarray(0, 60) }],
  ['silence', { heldBy: forever }],
])('%s costs nothing and tells the log no word, and the next try is a new one', async (_, mood) => {
  const clock = holdClock()
  const { asked, next } = await openPictureServer()
  next(mood)
  const { order, read, credits } = await openAuthor()
  const { taskId } = (await order()).data
  expect(credits()).toBe(200 - 15)
  // The clock may move only once the server has been asked; before that, the time limit of the
  // drawing might not be running yet.
  await expect.poll(() => asked.length).toBe(1)
  if ('heldBy' in mood) clock.advance(patience.firstPiece)
  await expect.poll(async () => (await read(taskId)).taskState).toBe('ERROR')
  expect(credits()).toBe(200)
  // The lookahead fails on a line that repeats the prompt, and comparing the whole list of calls
  // shows that nothing else was logged.
  expect(log.mock.calls).toEqual([
    [expect.stringMatching(/^A picture was not drawn: (?!.*sleeve)/)],
  ])
  // The failed task is taken up again under its old id and paid anew: 185, then 200, then 185.
  expect((await order()).data.taskId).toBe(taskId)
  await expect.poll(async () => (await read(taskId)).taskState).toBe('SUCCESS')
  expect(credits()).toBe(200 - 15)
})

test('a picture that was ordered before the service ended is drawn when it starts again, and paid once', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const { asked, next } = await openPictureServer()
  // The first server request never ends, so the task is still marked as ordered when the store
  // closes.
  next({ heldBy: forever })
  const first = await openAuthor(dataDir)
  const { taskId } = (await first.order()).data
  await expect.poll(() => asked.length).toBe(1)
  first.client.store.close()
  const { client, read, credits } = await openAuthor(dataDir)
  await expect.poll(async () => (await read(taskId)).taskState).toBe('SUCCESS')
  expect(credits()).toBe(200 - 15)

  // Without its server, what is drawn stays, and what isn’t costs nothing.
  const drawn = client.store.get(illustrations, taskId)!
  // The copy keeps the paymentId of the drawn picture. When it fails, that payment goes back, and
  // 185 becomes 200.
  client.store.put(illustrations, { ...drawn, taskId: 'open', state: 'ordered' })
  client.store.close()
  vi.stubEnv('PICTURES_URL', '')
  const last = await openAuthor(dataDir)
  await expect.poll(async () => (await last.read('open')).taskState).toBe('ERROR')
  expect(last.credits()).toBe(200)
  expect((await last.read(taskId)).taskState).toBe('SUCCESS')
})

/** Keeps the next answer back until it is let go. */
function holdBack({ next }: Awaited<ReturnType<typeof openPictureServer>>) {
  let letGo = () => {}
  // A promise runs its function at once, so letGo is the real one before it is returned.
  next({ heldBy: new Promise<void>((done) => (letGo = done)) })
  return letGo
}

test('twenty people come before the second picture of somebody who ordered twenty', async () => {
  const server = await openPictureServer()
  const letGo = holdBack(server)
  const { client, order } = await openAuthor()
  // The picture that the server holds still counts as open. Of 21 orders twenty are taken, and one
  // meets the limit.
  const orders = Array.from({ length: 21 }, () => order(ofAuthor, 'flux'))
  const statuses = (await Promise.all(orders)).map(({ status }) => status)
  expect(statuses.filter((status) => status !== 200)).toEqual([429])
  for (let nth = 0; nth < 20; nth++) {
    await client.signIn(`${nth}@example.com`)
    await order({ ...ofAuthor, prompt: 'Another' }, 'flux')
  }
  letGo()
  await expect.poll(() => server.asked.length, { timeout: 10_000 }).toBe(40)
  // The server's list is full before the last picture is stored; only the empty count tells that
  // the loop is through.
  await expect.poll(() => client.store.counts(rolePictures).size).toBe(0)
  const prompts = server.asked.map(({ prompt }) => prompt)
  // Turns go round by account id, starting after the one served last. The twenty others therefore
  // take places 2 to 21, whatever their ids, and the author's second picture comes 22nd.
  expect(prompts.slice(0, 22).filter((prompt) => prompt === 'Another')).toHaveLength(20)
  // Nobody wants the same picture four times.
  expect(new Set(server.asked.map(({ seed }) => seed)).size).toBe(40)
})

test('whoever asks for other words waits for none of those before, and what is given up isn’t drawn', async () => {
  const server = await openPictureServer()
  const letGo = holdBack(server)
  const { client, order, read } = await openAuthor()
  const wish = async (prompt: string) =>
    (await order({ ...ofAuthor, prompt }, 'flux')).data.taskId as string
  // The awaits run one after another, so these orders have a definite age.
  const [, second] = [await wish('First'), await wish('Second'), await wish('Third')]
  await expect.poll(() => server.asked.length).toBe(1)
  const last = await wish('Last')
  const giveUp = { taskId: second }
  expect((await client.post('/ai/character/image/deleteTask', giveUp)).status).toBe(200)
  letGo()
  await expect.poll(async () => (await read(last, 'flux')).taskState).toBe('SUCCESS')
  await expect.poll(() => client.store.counts(rolePictures).size).toBe(0)
  // First was with the server already. Of those still waiting the newest goes next, and Third is
  // drawn late but not dropped.
  expect(server.asked.map(({ prompt }) => prompt)).toEqual(['First', 'Last', 'Third'])
})

test('whoever’s turn comes too late has their credits back, and the server isn’t asked', async () => {
  onTestFinished(() => void vi.useRealTimers())
  const server = await openPictureServer()
  const letGo = holdBack(server)
  const { order, read, credits } = await openAuthor()
  await order()
  await expect.poll(() => server.asked.length).toBe(1)
  const { taskId } = (await order({ ...ofReply, idempotencyKey: 'another' })).data
  expect(credits()).toBe(200 - 30)
  // Only Date is faked, so that polling goes on in real time. 16 minutes are just past the 15 that
  // an order may wait.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 16 * 60_000 })
  letGo()
  await expect.poll(async () => (await read(taskId)).taskState).toBe('ERROR')
  // The first picture had passed that check before the time jumped, so it stays paid, and just the
  // second 15 come back.
  expect([server.asked.length, credits()]).toEqual([1, 200 - 15])
})

test('a picture goes by one that its author has sent, and by nobody else’s', async () => {
  const { asked } = await openPictureServer()
  const { client, accountId, read } = await openAuthor()
  const face = pngWith('Elm Street')
  const content = face.toString('base64')
  client.store.put(uploads, { fileId: 'face', accountId, format: 'image/png', content })
  const wish = { prompt: 'In the rain', seed: 5, denoise: 0.5, imageUrl: 'http://pc/uploads/face' }
  const order = () => client.post('/ai/flux/img2img', wish)
  const { taskId } = (await order()).data
  await expect.poll(async () => (await read(taskId, 'flux')).taskState).toBe('SUCCESS')
  // The seed is text here, because a request with a picture goes out as a form.
  expect(asked).toMatchObject([{ path: '/v1/images/edits', prompt: 'In the rain', seed: '5' }])
  const sent = Buffer.from(await (asked[0]!.image as File).arrayBuffer())
  // What the server gets is the upload without its text, so “Elm Street” stays behind.
  expect(sent.toString('base64')).toBe(withoutText(face).content)
  await client.signIn('ben@example.com')
  expect((await order()).status).toBe(404)
})

test('a drawn picture waits for room on a full disk, and is not drawn twice', async () => {
  const clock = holdClock()
  const server = await openPictureServer()
  const letGo = holdBack(server)
  const { client, order, read } = await openAuthor()
  const { taskId } = (await order()).data
  await expect.poll(() => server.asked.length).toBe(1)
  // The disk may fill up only now: the order and its payment need a transaction too. NotStored is
  // the one error that makes the loop wait instead of giving up.
  const full = vi.spyOn(client.store, 'transaction').mockImplementation(() => {
    throw new NotStored(new Error('The disk is full'))
  })
  letGo()
  await expect.poll(() => log.mock.calls.length).toBe(1)
  full.mockRestore()
  expect((await read(taskId)).taskState).toBe('RUNNING')
  // As long as the pause between two tries at storing. The picture stays in memory meanwhile,
  // hence the single request below.
  clock.advance(60_000)
  await expect.poll(async () => (await read(taskId)).taskState).toBe('SUCCESS')
  expect(server.asked).toHaveLength(1)
})

test('nothing is kept of a picture whose owner has left meanwhile', async () => {
  const server = await openPictureServer()
  const letGo = holdBack(server)
  const { client, order } = await openAuthor()
  await order()
  await expect.poll(() => server.asked.length).toBe(1)
  await client.post('/ai/character/deleteAccount', {})
  letGo()
  await client.signIn('ben@example.com')
  // One loop draws for everybody in turn, so once Ben's picture is stored, what became of Ann's is
  // settled.
  const { taskId } = (await order()).data
  await expect.poll(() => client.store.has(uploads, taskId)).toBe(true)
  expect(client.store.list(uploads).map(({ fileId }) => fileId)).toEqual([taskId])
})

test('a picture that nothing shows goes after a month, a face after a year, and one in use stays', async () => {
  onTestFinished(() => void vi.useRealTimers())
  await openPictureServer()
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  const { client, accountId, order, read } = await openAuthor(dataDir)
  onTestFinished(() => client.store.close())
  const taskIds = await Promise.all(
    ['Chosen', 'Announced', 'Left'].map(
      async (prompt) => (await order({ ...ofAuthor, prompt }, 'flux')).data.taskId,
    ),
  )
  const replyId = (await order()).data.taskId
  taskIds.push(replyId)
  const { store } = client
  await expect.poll(() => taskIds.every((taskId) => store.has(uploads, taskId))).toBe(true)
  const [chosen, announced, left] = taskIds
  mkdirSync(join(dataDir, 'announcements'))
  writeFileSync(
    join(dataDir, 'announcements/a.md'),
    `Friday\n![](/pictures/drawn/${announced}.svg)`,
  )
  const face = { accountId, characterRoleId: 'anns', roleAvatar: `/pictures/drawn/${chosen}.svg` }
  store.put(roles, { ...store.get(roles, 'mr-hale')!, ...face })
  const orderAfter = async (days: number) => {
    // Date.now() is already the faked time at the second call, so the days add up: 31, then 31 +
    // 335 = 366.
    vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + days * 24 * 3600_000 })
    await client.signIn('ann@example.com')
    return (await order({ ...ofReply, idempotencyKey: `after ${days}` })).data.taskId
  }
  // The order is what sets off the clearing, which follows as soon as no order is left waiting.
  await orderAfter(31)
  await expect.poll(() => store.has(uploads, replyId)).toBe(false)
  expect(store.has(uploads, left)).toBe(true)
  const taskId = await orderAfter(335)
  await expect.poll(() => store.has(uploads, left)).toBe(false)
  expect([chosen, announced].map((taskId) => store.has(uploads, taskId))).toEqual([true, true])
  expect((await read(taskId)).taskState).toBe('SUCCESS')
})

test('a language model says what a reply shows, and what could be drawn', async () => {
  const model = await openStandIn()
  const { asked } = await openPictureServer()
  const { client, order } = await openAuthor()
  const seen = 'A woman in a mercenary’s coat sits in a warm tent.'
  model.next({ text: seen })
  await order()
  await expect.poll(() => asked[0]?.prompt).toBe(seen)
  // The model is told the role's description before the reply, since the reply alone doesn't say
  // who is seen.
  const question = model.asked[0]!.messages.at(-1)!.content
  expect(question).toMatch(/The last dragon.*left sleeve/s)

  const suggest = async () => {
    const role = { roleName: 'Azra', roleDetailDesc: 'A dragon.', language: 'ja' }
    return (await client.post('/ai/character/generateSDPrompt', role)).data.prompt
  }
  // One answer for each of the next three calls. After the fault and the excuse, the suggestion is
  // put together from the role's own words.
  model.next({ text: seen }, { status: 400 }, { text: 'I’m sorry, but I can’t help with that.' })
  expect(await suggest()).toBe(seen)
  expect(model.asked[1]!.messages[0]!.content).toContain('Japanese')
  expect(await suggest()).toMatch(/^Azra. A dragon.\n上半身/)
  expect(await suggest()).toMatch(/^Azra. A dragon.\n上半身/)
  vi.stubEnv('PICTURES_URL', '')
  expect(await suggest()).toMatch(/^Azra. A dragon.\n上半身/)
  // One question for the reply and three for suggestions: without a picture server the model isn't
  // asked at all.
  expect(model.asked).toHaveLength(4)
})
