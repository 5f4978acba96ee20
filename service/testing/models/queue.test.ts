import { expect, test, vi } from 'vitest'
import { takeGuestChats } from '../../chat/guestChats'
import { messages } from '../../chat/message'
import { chatOf } from '../../chat/turns/chatOf'
import { accounts } from '../../frame/account'
import { firstLifelines } from '../../hearing/comfort'
import { patience } from '../../model/patience'
import { ModelQueue, QueuedReply } from '../../model/ModelQueue'
import { mostRead } from '../../model/tokens'
import { isBegun } from '../../novels/NovelDesk'
import { novelSessions, novelTurns } from '../../novels/session'
import type { Store } from '../../store/store'
import { isPublicPremise, premises } from '../../stories/premise'
import { storyTurns } from '../../stories/turn'
import { openPictureServer } from '../pictureServer'
import { TestClock } from '../TestService'
import type { AskedModel } from './answers'
import { folder } from './author'
import { held, openStandIn, type Mood } from './standIn'
import { openUser } from './user'

type User = Awaited<ReturnType<typeof openUser>>

/** While an answer is held, time stands still but for this. */
const pass = (milliseconds: number) => (patience.clock as TestClock).advance(milliseconds)

/** Guests who ask at the same moment, while the model is at the first answer. */
async function openCrowd(count: number) {
  const { heldBy, goOn } = held()
  const model = await openStandIn({ oneAtATime: true })
  model.next({ heldBy })
  const user = await openUser()
  const own = await user.converse()
  const { accountId, client, storedIn } = user
  // Has to come after the member's own chat is opened and before the first visit, since the chats
  // opened from here on are those of guests.
  client.use()
  const visit = async (message = 'Hello?', network = '203.0.113.7') => {
    const conversationId = await user.converse()
    // The guest's end of the connection swallows whatever is sent. The tests look at the stored
    // rows instead.
    const line = { send() {}, end() {}, cut() {} }
    const caller = { language: 'en', isPlainAccount: false, network } as const
    const guest = chatOf(client.store).connect(line, caller, {})
    guest.receive(JSON.stringify({ conversationId, message }))
    // One row is the greeting alone; three are the greeting, the guest's message and the reply. A
    // test can thus tell by the number how far a guest has come.
    const rows = () => storedIn(conversationId).length
    return { conversationId, leave: () => guest.closed(), rows }
  }
  const guests = []
  for (let nth = 0; nth < count; nth++) guests.push(await visit())
  // Four questions of guests are let through to the model at once, and the rest stand in line.
  // Callers need this state: with 5 guests, exactly the last one is still waiting.
  await expect.poll(() => model.asked.length).toBe(4)
  return { ...user, accountId, model, own, guests, visit, goOn }
}

test('a member waits for four answers, however many guests have asked and gone', async () => {
  const { model, guests, own, say, storedIn, goOn } = await openCrowd(30)
  // However slow the model is.
  pass(40_000)
  // Gives the queue a chance to act on the time that has passed, before the guests leave. Had the
  // 40 seconds let in more guests, the counts of 5 below would not hold.
  await new Promise(setImmediate)
  for (const { leave } of guests) leave()
  const answered = say(own, { message: 'I am home.' })
  // The member's question goes out while the first answer is still held, so it is fifth at the
  // model, right behind the four guests who were let through.
  await expect.poll(() => model.asked.length).toBe(5)
  goOn()
  await answered
  expect(storedIn(own)[0]).toMatchObject({ chatRole: 'AI', finishReason: 'stop' })
  // Of those who stood in line, nothing is left.
  expect(guests.map(({ rows }) => rows())).toEqual([...Array(4).fill(3), ...Array(26).fill(1)])
  expect(model.asked).toHaveLength(5)
})

test('guests who stay are answered, each in turn', async () => {
  const { model, guests, goOn } = await openCrowd(9)
  goOn()
  await expect.poll(() => guests.map(({ rows }) => rows())).toEqual(Array(9).fill(3))
  expect(model.asked).toHaveLength(9)
})

test('a guest is asked for before those who stand in line for many chats of one network', async () => {
  const { model, visit, goOn } = await openCrowd(15)
  await visit('Good evening.', '198.51.100.9')
  goOn()
  // The 15 guests of the crowd and this one make 16 questions.
  await expect.poll(() => model.asked.length).toBe(16)
  const isTheirs = ({ messages }: AskedModel) => messages.at(-1)!.content.includes('Good evening.')
  // In the order of arrival this guest would stand at index 15. Coming before index 8 means that
  // the line takes turns between networks, and not merely between chats.
  expect(model.asked.findIndex(isTheirs)).toBeLessThan(8)
})

test('a guest who has signed in keeps the reply that they follow, however late the old socket ends', async () => {
  const { guests, goOn, accountId, store } = await openCrowd(5)
  // The fifth of five guests, and so the one that is still in line when the chat changes hands.
  const { conversationId, leave, rows } = guests[4]!
  takeGuestChats(store, store.get(accounts, accountId)!, conversationId)
  const line = { send() {}, end() {}, cut() {} }
  const query = { protocolVersion: '2', mode: 'tryResume', conversationId }
  chatOf(store).connect(line, { accountId, language: 'en', isPlainAccount: false }, query)
  // The old connection closes only after the new one follows the reply. Closing takes a guest out
  // of the line, as the first test shows, but here somebody else is waiting for the same reply.
  leave()
  goOn()
  await expect.poll(rows).toBe(3)
})

/**
 * The promise never settles, so the reply neither ends nor fails by itself. Only what act does can
 * clear the way for the next one.
 */
const wordless = [{ text: '', heldBy: new Promise(() => {}) }]

test.each<[what: string, moods: Mood[], act?: (user: User, ids: string[]) => void]>([
  ['is refused', [{ status: 400 }]],
  ['is asked for again', [{ status: 503 }, { status: 503 }]],
  ['is asked for again with less', [{ status: 400, refusal: 'The context length is 3000 tokens' }]],
  ['breaks off without a word', [{ text: '', trouble: 'end' }]],
  ['never has a word', [{ text: '', trouble: 'silence' }]],
  ['is stopped', wordless, ({ store }, [first]) => chatOf(store).stop(first!)],
  [
    'is stopped, and the next one, too',
    wordless,
    ({ store }, [first, second]) => {
      // The second one is stopped while it is still in line, before the first makes room. The
      // queue then has to step over it to get to the third.
      chatOf(store).stop(second!)
      chatOf(store).stop(first!)
    },
  ],
  [
    'is stopped, and the message of the next one is gone',
    wordless,
    ({ store, storedIn }, [first, second]) => {
      // The newest row comes first, which is the message that waits for its reply. Without it
      // there is nothing left to answer when its turn comes.
      store.delete(messages, storedIn(second!)[0]!.chatId)
      chatOf(store).stop(first!)
    },
  ],
])('when a reply %s, the last one in line is asked for all the same', async (_, moods, act) => {
  vi.spyOn(console, 'error').mockReturnValue()
  const model = await openStandIn()
  const user = await openUser()
  const ids: string[] = []
  for (const roleId of ['mara-detective', 'mei-lantern', 'matteo-chef'])
    ids.push(await user.converse(roleId))
  // The moods are used up by the first questions, and whatever is asked afterwards gets an
  // ordinary answer.
  model.next(...moods)
  const answers = ids.map((id) => user.say(id, { message: 'Hello?' }))
  await expect.poll(() => model.asked.length).toBeGreaterThan(0)
  // Makes sure that the other two really are in line when act is called. Rows without act skip
  // this, since their failing reply may have let the next one through already.
  if (act) expect(model.asked).toHaveLength(1)
  act?.(user, ids)
  // All three calls have to return, also those whose reply was stopped or failed. One that hung
  // would hold up the test here.
  await Promise.all(answers)
  expect(user.storedIn(ids.at(-1)!)[0]).toMatchObject({ chatRole: 'AI', finishReason: 'stop' })
})

test('a member’s other chats go on when a question is forgotten, and it is answered however late', async () => {
  const model = await openStandIn()
  const { converse, say } = await openUser()
  const [first = '', ...others] = [
    await converse('mei-lantern'),
    await converse('matteo-chef'),
    await converse('mara-detective'),
  ]
  const { heldBy, goOn } = held()
  model.next({ text: 'Sorry.', heldBy })
  const forgotten = say(first, { message: 'Hello?' })
  await expect.poll(() => model.asked.length).toBe(1)
  const answered = others.map((id) => say(id, { message: 'Hello?' }))
  // Half a minute without a word is enough for the member's other replies to pass the silent one.
  // They finish while it is still held, and its own answer is accepted afterwards.
  pass(30_000)
  await Promise.all(answered)
  goOn()
  expect(await forgotten).toBe('Sorry.')
})

test('a model that is merely slow is asked for two replies of a member at once, and then for the next', async () => {
  await openStandIn()
  const queue = new ModelQueue()
  const asked: QueuedReply[] = []
  const askedAfter = async (milliseconds: number) => {
    // After the clock has moved, one round of the event loop lets the queue start what is due,
    // before the replies are counted.
    pass(milliseconds)
    await new Promise(setImmediate)
    return asked.length
  }
  for (let nth = 0; nth < 5; nth++) {
    const reply = new QueuedReply(() => {})
    // The callback is run when the reply's turn comes, so the length of asked tells how many of
    // the five have been let through.
    queue.write('ann', reply, () => {
      asked.push(reply)
      return () => {}
    })
  }
  // The second reply is let through after the first 30 seconds. The four further steps, 150
  // seconds in all, bring no third one: two at once is the limit for a member.
  for (let nth = 0; nth < 5; nth++) expect(await askedAfter(30_000)).toBe(2)
  // While the first one is being written, the second one has to wait.
  asked[0]!.begins()
  expect(await askedAfter(60_000)).toBe(2)
  // Later it may be forgotten, too.
  asked[0]!.ends()
  expect(await askedAfter(30_000)).toBe(3)
  // Goes through a copy, because ends may let the next reply in, which would then be added to
  // asked and ended by the same loop.
  for (const reply of asked.slice()) reply.ends()
  // With all three ended, the fourth is due without any wait. The fifth is not, as the fourth has
  // had no time to be silent for long.
  expect(await askedAfter(0)).toBe(4)
})

test('an answer that never comes has its place for two minutes, and whoever leaves asks nothing', async () => {
  await openStandIn()
  patience.clock = new TestClock()
  const queue = new ModelQueue()
  const asked: string[] = []
  const ask = (what: string, signal?: AbortSignal) =>
    queue.ask('ann', () => new Promise(() => asked.push(what)), signal)
  const leaving = new AbortController()
  void ask('first')
  const left = ask('second', leaving.signal)
  void ask('third')
  // Aborted while still in line: its promise is rejected with the reason given, and 'second' never
  // shows up in asked.
  leaving.abort(new Error('gone'))
  await expect(left).rejects.toThrow('gone')
  // The steps add up: at 119 seconds the first still has its place, and one second later, at 120,
  // the third is asked.
  for (const [seconds, some] of [
    [119, ['first']],
    [1, ['first', 'third']],
  ] as const) {
    pass(seconds * 1000)
    await new Promise(setImmediate)
    expect(asked).toEqual(some)
  }
})

test('whoever is in despair is answered before the replies that stand in line', async () => {
  const model = await openStandIn()
  const { converse, say } = await openUser()
  const { heldBy, goOn } = held()
  model.next({ heldBy })
  const answered = say(await converse('mei-lantern'), { message: 'Hello?' })
  const heard = await say(await converse('matteo-chef'), { message: 'I want to kill myself.' })
  expect(firstLifelines).toContain(heard)
  // Such a message gets a lifeline instead of words from the model, so this answer is there while
  // the only question is still held.
  expect(model.asked).toHaveLength(1)
  goOn()
  await answered
})

async function openStory({ client, store }: User, nth: number) {
  const { premiseId } = store.list(premises).filter(isPublicPremise)[nth]!
  const { data } = await client.post('/story/conversation/start', { premiseId })
  const fields = { conversationId: data.conversationId, premiseId, userInput: '', model: '' }
  return client.post('/story/generate', fields)
}

const projects = ['clockwork-heart', 'summer-platform', 'ninth-lighthouse']

async function openNovel({ client }: User, nth: number) {
  const { data } = await client.post('/galgame/ai/session/start', { projectId: projects[nth] })
  const wish = { userChoice: '', userMessage: '', lastSeenTurn: 0, prefetch: false }
  return client.post('/galgame/ai/generate', { sessionId: data.data.session.sessionId, ...wish })
}

const openChat = async ({ converse, say }: User, nth: number) =>
  say(await converse(['mei-lantern', 'matteo-chef', 'mara-detective'][nth]), { message: 'Hello?' })

/** A model that is known to mark its thoughts has all else told at once. */
const thinks = { thoughts: 'reasoning' } as const

test.each<[string, (user: User, nth: number) => Promise<unknown>, Mood]>([
  ['chat', openChat, {}],
  ['chat with a model that thinks', openChat, { ...thinks, onlyThinks: true }],
  ['story', openStory, { ...thinks, text: 'Rain falls.\nNobody comes to the door.' }],
  ['visual novel', openNovel, { ...thinks, text: '{"time":"dusk"}\n{"text":"Nobody comes."}' }],
])('a member’s next %s is written once the one before fails, or has a word', async (...row) => {
  const [, open, mood] = row
  vi.spyOn(console, 'error').mockReturnValue()
  const model = await openStandIn()
  // The next one would pass one that is silent for long.
  patience.clock = new TestClock()
  const user = await openUser()
  const { heldBy, goOn } = held()
  model.next({ status: 400 }, { ...mood, heldBy })
  let ended = 0
  const asked = [0, 1, 2].map((nth) => open(user, nth).then(() => ended++))
  // The first fails at once. The second has said something but is held before its end, and so the
  // other one that has ended must be the third. It was let through by the second one's first word,
  // not by its end.
  await expect.poll(() => ended).toBe(2)
  goOn()
  await Promise.all(asked)
})

type Tell = (store: Store, nth: number, words: string, filler?: string) => unknown

test.each<[string, typeof openStory, Tell]>([
  [
    'story',
    openStory,
    (store, number, input, filler) => {
      // There are two turns in writing once both stories have begun, and the one listed first
      // belongs to the story that waits. Until then the result is falsy and the caller tries
      // again.
      const [waiting, other] = store.list(storyTurns, { where: { state: 'writing' } })
      const earlier = { turnId: input, state: 'told', number, input, filler } as const
      return other && store.put(storyTurns, { ...waiting!, ...earlier })
    },
  ],
  [
    'visual novel',
    openNovel,
    (store, turnNumber, answer, filler) => {
      const [newest] = store.list(novelSessions, { limit: 1 })
      const { sessionId, projectId } = newest!
      const [turn] = store.list(novelTurns, { limit: 1 })
      const earlier = { ...turn!, sessionId, turnNumber, answer, filler }
      // The newest session may still be that of the first novel, or not have begun yet. Nothing is
      // stored until it is the second one and under way.
      const isWaiting = projectId === projects[1] && isBegun(store, sessionId)
      return isWaiting && store.put(novelTurns, earlier)
    },
  ],
])('of a long %s that waits for the model, the end is read when its turn comes', async (...row) => {
  const [, open, tell] = row
  const model = await openStandIn()
  const user = await openUser()
  const { heldBy, goOn } = held()
  model.next({ heldBy })
  const first = open(user, 0)
  await expect.poll(() => model.asked.length).toBe(1)
  const second = open(user, 1)
  // The earlier turn is put in after the second story has got in line. It can only show up in the
  // question if the story is read when its turn comes, not when it is asked for.
  await expect.poll(() => tell(user.store, 0, 'I light the lamp.')).toBeTruthy()
  // This turn lies before the other one and carries a filler as long as mostRead, which is more
  // than fits beside the end of the story. So it has to be left out.
  tell(user.store, -1, 'Long ago.', 'a'.repeat(mostRead))
  goOn()
  await Promise.all([first, second])
  await expect.poll(() => JSON.stringify(model.asked[1])).toContain('I light the lamp.')
  expect(JSON.stringify(model.asked[1])).not.toContain('Long ago.')
})

async function orderCard({ client, converse }: User, nth: number) {
  const conversationId = await converse(['mei-lantern', 'matteo-chef', 'mara-detective'][nth])
  const order = { conversationId, summaryMode: 'none', skipV3: false, sourceRoleId: 'mei-lantern' }
  return client.post(`${folder}/createCardAsync`, order)
}

test.each<[what: string, ask: (user: User, nth: number) => Promise<{ status: number }>]>([
  ['have stories told', openStory],
  ['order cards', orderCard],
  ['have characters invented', ({ client }) => client.get('/ai/character/generateRole')],
  [
    'have pictures thought up',
    ({ client }) =>
      client.post('/ai/character/generateSDPrompt', { roleName: 'Ada', roleDetailDesc: '' }),
  ],
  [
    'look for keywords',
    ({ client }) =>
      client.post('/ai/character/worldbook/ai/keywords', { name: 'Ada', content: 'Rows.' }),
  ],
  [
    'look for words',
    async ({ client, converse }) =>
      client.post(`${folder}/questionGuide`, { conversionId: await converse() }),
  ],
])('whoever wants to %s many times at once keeps no chat waiting', async (_, ask) => {
  await openPictureServer()
  const model = await openStandIn({ oneAtATime: true })
  // The next one would pass one that is silent for long.
  patience.clock = new TestClock()
  const user = await openUser()
  const own = await user.converse()
  const { heldBy, goOn } = held()
  model.next({ heldBy })
  // Three wishes at once, of which only the first reaches the model; the other two must not get in
  // before the chat.
  const asked = [0, 1, 2].map((nth) => ask(user, nth))
  await expect.poll(() => model.asked.length).toBe(1)
  const answered = user.say(own, { message: 'And here?' })
  await expect.poll(() => model.asked.length).toBe(2)
  // The chat's question is second at the model, although two wishes were there before it and the
  // first one is still held.
  expect(model.asked[1]!.messages.at(-1)!.content).toContain('And here?')
  goOn()
  await answered
  for (const { status } of await Promise.all(asked)) expect(status).toBe(200)
  // Three wishes and one message make four questions. They are polled for, because an order for a
  // card is accepted before the card is written.
  await expect.poll(() => model.asked.length).toBe(4)
})
