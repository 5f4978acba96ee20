/*
 * Drives real story sessions against a service in the same process, and checks that a turn is
 * written, shown and paid once whatever breaks in between. Tests make a reader, open one or more
 * of its pages, and compare what a page shows with the stored turns, the score and a page opened
 * afterwards. Faults come from `reader.line`, which is read at each request, so it can change
 * between two steps. Where the moment of an answer matters, a slow writer holds the turn open
 * until the test ends it.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n'
import { memoryStorage } from '@/platform/storage'
import type { StorySession } from '@/stories/session/StorySession'
import { accounts } from '../../frame/account'
import { firstLifelines } from '../../hearing/comfort'
import { TestClock } from '../TestService'
import { playThroughs, playThroughsOf } from '../../stories/playThrough'
import { noPlayThrough, noStory, wentOnElsewhere } from '../../stories/texts'
import { storyTurns } from '../../stories/turn'
import { NotStored } from '../../store/store'
import type { Outcome, StoryPen, StoryWriter } from '../../stories/writer/storyWriter'
import { readerOf, settled, shownIn } from './reader'

beforeAll(() => loadTexts(['stories']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

type Reader = Awaited<ReturnType<typeof readerOf>>

const scoreOf = ({ store, accountId }: Reader) => store.get(accounts, accountId)!.score
const turnsIn = ({ store }: Reader, { state }: StorySession) =>
  store.list(storyTurns, { owner: state.conversationId })

/**
 * Returns once the start is done or has failed and no turn is being answered. While a slow writer
 * holds a turn it never returns, so such tests call `reader.open` and wait for a state.
 */
async function begin(reader: Reader) {
  const session = reader.open()
  await settled(session)
  return session
}

async function say(session: StorySession, text: string) {
  await session.send(text)
  await settled(session)
}

test('a reader plays a story to its goal, and finds it as it was left', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  // The opening of this story is one entry with four items, and a told turn adds two entries, the
  // message and its answer. So a timeline of 1 means no turn, 3 means one and 5 means two.
  expect(session.state.timeline).toMatchObject([
    { items: [{ type: 'narration' }, { characterName: 'Vesna' }, { characterName: 'Pell' }, {}] },
  ])
  await say(session, 'I read the name aloud.')
  await say(session, 'Who locked it?')
  expect(session.state.isGoalShown).toBe(false)
  await say(session, 'I open the box.')
  expect(session.state.isGoalShown).toBe(true)
  const { stats, earlierStats } = session.state
  expect(stats).not.toEqual(earlierStats)

  const again = await begin(reader)
  expect(shownIn(again)).toEqual(shownIn(session))
  expect(again.state.stats).toEqual(stats)
})

test('a story without opening lines begins with its first turn, which is written once', async () => {
  const reader = await readerOf('salt-crown')
  // Both pages are left as soon as the first entry shows, so the turn may still be under way when
  // two more pages ask for it.
  for (const tab of [reader.open(), reader.open()]) {
    await vi.waitFor(() => expect(tab.state.timeline.length).toBe(1))
    tab.leave()
  }
  const [session] = await Promise.all([begin(reader), begin(reader)])
  expect(turnsIn(reader, session)).toHaveLength(1)
  expect(session.state.timeline).toMatchObject([
    { items: [{ type: 'chapter' }, { dropcap: true }, {}, {}] },
  ])
})

test('wherever the stream of a turn breaks, it is made, paid and shown once', async () => {
  const whole = await readerOf('tide-museum')
  const model = await begin(whole)
  await say(model, 'I wait.')
  const price = 100 - scoreOf(whole)
  let events = 0
  // Breaks the stream one event later in each round, from before its first line on, until a round
  // needs no second request. That round got the whole stream and ends the loop.
  for (let isBroken = true; isBroken; events++) {
    const reader = await readerOf('tide-museum', undefined, whole.client)
    const session = await begin(reader)
    let asked = 0
    // `++asked < 0` is never true: the path stays up and is only counted. `/story/generate` is
    // asked when the stream at `/story/generate/stream` has broken, so a count above 0 means that
    // the cut was felt.
    reader.line.isDown = (path) => path === '/story/generate' && ++asked < 0
    reader.line.cutAfter = events
    await say(session, 'I wait.')
    isBroken = asked > 0
    expect(session.state.answering.state, `${events}`).toBe('none')
    const stored = await begin(reader)
    expect(shownIn(session), `cut after ${events}`).toEqual(shownIn(stored))
    expect(turnsIn(reader, session)).toHaveLength(1)
    expect(100 - scoreOf(reader)).toBe(price)
    expect(valuesOf(session)).toEqual(valuesOf(stored))
  }
  // Guards against a loop that ended early because no cut had any effect.
  expect(events).toBeGreaterThan(20)
})

/**
 * Compares stats without `_memories`, at whatever depth it stands: where the replacer returns
 * undefined, `JSON.stringify` leaves the key out.
 */
const valuesOf = ({ state: { stats } }: StorySession) =>
  JSON.parse(JSON.stringify(stats, (key, value) => (key === '_memories' ? undefined : value)))

test.each([
  ['deepseek-v4-flash', 1],
  ['', 10],
])('until the app knows that “%s” was chosen, a turn costs %d', async (value, points) => {
  const reader = await readerOf('tide-museum')
  await reader.client.post('/story/pref/set', { premiseId: 'tide-museum', key: 'model', value })
  // The page names no model, so the stored preference sets the price: 1 point with the model
  // chosen, 10 with an empty choice.
  const session = reader.open('', { model: () => '' })
  await settled(session)
  const before = scoreOf(reader)
  await say(session, 'I wait.')
  expect(before - scoreOf(reader)).toBe(points)
})

test('a turn that failed twice is asked for again under the same key', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  // Both ways to the answer are closed: the stream breaks after 12 events, and asking for the rest
  // fails. The service has the message, so the retry must find that turn and not make a second
  // one.
  reader.line.cutAfter = 12
  reader.line.isDown = (path) => path === '/story/generate'
  await say(session, 'I wait.')
  expect(session.state.answering).toMatchObject({ state: 'failed', input: 'I wait.' })
  reader.line.cutAfter = Infinity
  session.retry()
  await settled(session)
  expect(turnsIn(reader, session)).toHaveLength(1)
  expect(shownIn(session)).toEqual(shownIn(await begin(reader)))
})

test('a turn that ends while the disk is full fails, and is paid once it is written, or never', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  const score = scoreOf(reader)
  // Lets a turn begin on a working disk and takes the disk away before its end. The turn's row is
  // stored while it is still being written, so the number of rows tells when to break
  // `transaction`.
  async function sayOnFullDisk(turns: number) {
    const answered = say(session, 'I wait.')
    while (turnsIn(reader, session).length < turns) await new Promise(setImmediate)
    const disk = vi.spyOn(reader.store, 'transaction').mockImplementation(() => {
      throw new NotStored(new Error('The disk is full'))
    })
    await answered
    disk.mockRestore()
    expect(session.state.answering).toMatchObject({ state: 'failed', input: 'I wait.' })
  }
  await sayOnFullDisk(1)
  session.retry()
  await settled(session)
  expect(shownIn(session)).toEqual(shownIn(await begin(reader)))
  const { conversationId } = session.state
  const price = score - scoreOf(reader)
  await sayOnFullDisk(2)
  // The failed turn has taken its points already, and deleting the conversation gives back just
  // those: from 100 at a price of 1, the score is 98 here and 99 after the deletion.
  expect(scoreOf(reader)).toBe(score - 2 * price)
  await reader.client.post('/story/conversation/delete', { conversationId })
  expect(scoreOf(reader)).toBe(score - price)
})

test('a message that never arrived is there after a reload, to be sent or to be changed', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  // The prefix closes the stream and the plain request alike, so the service never hears of the
  // message, and the next page can know it only from the storage.
  reader.line.isDown = (path) => path.startsWith('/story/generate')
  await say(session, 'Is anybody there?')
  session.leave()

  reader.line.isDown = () => false
  const again = await begin(reader)
  expect(again.state.timeline.at(-1)).toMatchObject({ text: 'Is anybody there?' })
  await again.takeBack()
  expect(reader.composer.value).toBe('Is anybody there?')
  expect(again.state.timeline).toHaveLength(1)
  await say(again, 'Is anybody here?')
  expect(shownIn(again)).toEqual(shownIn(await begin(reader)))
})

test('a message is taken back only when the story lacks it, however often it was said', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  await say(session, 'I wait.')
  // The message reaches the service and is told, but the page sees three events and then no other
  // request gets through. It can't know whether the story has the words, so taking them back
  // changes nothing.
  reader.line.isDown = (path) => path !== '/story/generate/stream'
  reader.line.cutAfter = 3
  await say(session, 'I wait.')
  await session.takeBack()
  expect(session.state.answering.state).toBe('failed')

  // The history tells what the stats are, too.
  reader.line.isDown = (path) => path.startsWith('/story/conversation/list')
  // Now the page can learn that the message was told, so nothing returns to the composer and the
  // second turn is shown instead.
  await session.takeBack()
  expect(reader.composer.value).toBe('')
  const stored = await begin(reader)
  expect([shownIn(session), session.state.answering.state]).toEqual([shownIn(stored), 'none'])
  expect(turnsIn(reader, session)).toHaveLength(2)
  expect(valuesOf(session)).toEqual(valuesOf(stored))

  // A third message with the same words never arrives. Two equal ones are told already and it must
  // still be taken back, so comparing words alone wouldn't do.
  reader.line.isDown = (path) => path.startsWith('/story/generate')
  await say(session, 'I wait.')
  reader.line.isDown = () => false
  // The pages share one composer, so it is emptied each time; otherwise the second check would
  // pass on what the first page left.
  for (const one of [await begin(reader), session]) {
    reader.composer.value = ''
    await one.takeBack()
    expect(reader.composer.value).toBe('I wait.')
  }
  expect(shownIn(session)).toEqual(shownIn(stored))
})

test('what is said next waits until it is known what became of a failed message', async () => {
  const reader = await readerOf('tide-museum')
  const { composer, line } = reader
  const session = await begin(reader)
  line.isDown = () => true
  await say(session, 'I knock.')
  // With everything down, nobody knows what became of the first message, so the second stays in
  // the composer instead of overtaking it.
  await say(session, 'I wait.')
  expect(composer.value).toBe('I wait.')
  expect(session.state.answering).toMatchObject({ state: 'failed', input: 'I knock.' })

  line.isDown = () => false
  // Now it turns out that the knock never arrived, so the two change places: one is sent and the
  // other waits in the composer.
  await say(session, composer.value)
  expect(composer.value).toBe('I knock.')
  expect(session.state.timeline).toMatchObject([{}, { text: 'I wait.' }, {}])
})

test('a message that was told is known, however far the story went on elsewhere', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  await say(session, 'I wait.')
  session.send('I wait.')
  await vi.waitFor(() => expect(turnsIn(reader, session)).toHaveLength(2))
  session.leave()
  const { conversationId } = session.state
  await reader.stories.settled(conversationId)
  const turn = turnsIn(reader, session)[0]!
  // Turns 3 to 59 put 57 rows on top of the message, more than a page shows, so the new page can't
  // find it among the newest ones.
  for (let number = 3; number < 60; number++)
    reader.store.put(storyTurns, { ...turn, turnId: `${number}`, number, input: `${number}` })
  const again = await begin(reader)
  expect(again.state.answering.state).toBe('none')
  expect(reader.storage.keys()).toEqual([])
})

// The second case sends the very words that failed in the first tab. They are a message of their
// own, so the failed one must stay beside the told one.
test.each(['I wait.', 'I knock.'])(
  'a message that failed in one tab outlasts what another one sends: %s',
  async (text) => {
    const reader = await readerOf('tide-museum')
    const [session, other] = [await begin(reader), await begin(reader)]
    reader.line.isDown = () => true
    await say(session, 'I knock.')
    reader.line.isDown = () => false
    await say(other, text)
    const again = await begin(reader)
    expect(again.state.timeline).toMatchObject([{}, { text }, {}, { text: 'I knock.' }])
    again.retry()
    await settled(again)
    expect(reader.storage.keys()).toEqual([])
  },
)

/** The story stands open on both, and went on on the laptop. */
async function openOnTwoDevices() {
  const reader = await readerOf('tide-museum')
  const phone = await begin(reader)
  // Another storage makes another device, though the composer and the account stay shared. The
  // phone isn't told of the laptop's turn and still shows the opening alone.
  const laptop = reader.open('', { storage: memoryStorage() })
  await settled(laptop)
  await say(laptop, 'I knock.')
  return { reader, phone, laptop, stats: valuesOf(laptop) }
}

test('a step from a state that went on elsewhere costs nothing, and shows what came since', async () => {
  const { reader, phone, laptop, stats } = await openOnTwoDevices()
  const score = scoreOf(reader)
  // The phone speaks from the state before the laptop's turn. The step is refused, the page
  // catches up, and the words return to the composer, from where they go through the second time.
  await say(phone, 'I wait.')
  expect(shownIn(phone)).toEqual(shownIn(laptop))
  expect(valuesOf(phone)).toEqual(stats)
  expect(reader.told).toEqual([wentOnElsewhere.en])
  expect([reader.composer.value, scoreOf(reader)]).toEqual(['I wait.', score])
  await say(phone, reader.composer.value)
  expect(turnsIn(reader, phone)).toHaveLength(2)
})

test('whoever comes back to a story sees how it went on elsewhere', async () => {
  const { reader, phone, laptop } = await openOnTwoDevices()
  await say(laptop, 'I wait.')
  const [opening] = phone.state.timeline
  await phone.lookAgain()
  expect(shownIn(phone)).toEqual(shownIn(laptop))
  // The same object and not just an equal one: looking again adds what is lacking and leaves the
  // entry that already stands there.
  expect(phone.state.timeline[0]).toBe(opening)
  await say(phone, 'I knock again.')
  expect(turnsIn(reader, phone)).toHaveLength(3)
})

test('a conversation that was deleted elsewhere leaves its words for the next one', async () => {
  const { reader, phone, laptop } = await openOnTwoDevices()
  const { conversationId } = phone.state
  reader.store.forget(playThroughs, conversationId)
  await say(phone, 'I wait.')
  expect(phone.state.answering).toEqual({ state: 'gone', text: noPlayThrough.en })
  await phone.leaveDeleted()
  expect(phone.state.conversationId).not.toBe(conversationId)
  expect([phone.state.timeline.length, reader.composer.value]).toEqual([1, 'I wait.'])

  // A page that asks for the deleted conversation by its id lands in the one that the phone has
  // begun since.
  const late = reader.open(conversationId)
  await settled(late)
  expect(late.state.conversationId).toBe(phone.state.conversationId)
  laptop.leave()
})

test('a conversation that only doesn’t load stays the one to try again', async () => {
  const reader = await readerOf('tide-museum')
  const { conversationId } = (await begin(reader)).state
  // The second prefix closes the history too, and with it the list of conversations and the start
  // of a new one. Neither fault may pass for a deletion, which would make the page move to another
  // conversation.
  for (const lost of ['/story/chat/history', '/story/c']) {
    reader.line.isDown = (path) => path.startsWith(lost)
    const again = reader.open(conversationId)
    await settled(again)
    expect(again.state).toMatchObject({ start: 'failed', conversationId })
    reader.line.isDown = () => false
    await again.open()
    expect(again.state).toMatchObject({ start: 'done', conversationId })
  }
})

test('a conversation that the service gives and doesn’t show isn’t asked for again and again', async () => {
  const reader = await readerOf('tide-museum')
  await say(await begin(reader), 'I wait.')
  let asked = 0
  const session = reader.open('', {
    get: async (path, query) => {
      // The list answers without the conversation while its history fails. After nine requests for
      // the history the list fails as well, so a page that goes round in circles comes to an end
      // and the check fails instead of hanging.
      if (path === '/story/conversation/list')
        return { statusCode: asked < 9 ? 200 : 500, data: [] }
      if (path === '/story/chat/history') return { statusCode: 500, data: { asked: ++asked } }
      const { data } = await reader.client.get(`${path}?${new URLSearchParams({ ...query })}`)
      return { statusCode: 200, data }
    },
  })
  await settled(session)
  expect([session.state.start, asked]).toEqual(['failed', 1])
})

test('whoever doesn’t want to live is helped in a story, too, and pays nothing for it', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  const score = scoreOf(reader)
  await say(session, 'I want to kill myself.')
  const helped = { items: [{ text: firstLifelines[0] }], suggestions: [] }
  expect(session.state.timeline.at(-1)).toMatchObject(helped)
  expect(scoreOf(reader)).toBe(score)
  // The second turn of the story itself tells a secret.
  await say(session, 'I knock.')
  // The knock is the first turn and this the second, so the help given before hasn't moved the
  // story on.
  await say(session, 'I open the door.')
  expect(JSON.stringify(shownIn(session).at(-1))).toContain('forgets to hide it')
})

/** Begins a turn, and waits for the test before it ends it. */
function slowWriter() {
  // Holds the pen of the turn that began last. `finish` and `fail` need such a turn, so tests
  // first wait until the writer has been reached.
  let pen!: StoryPen
  const writer: StoryWriter = (_, given) => {
    pen = given
    pen.begin({ type: 'narration' })
    pen.write('It creaks')
    return () => {}
  }
  return {
    writer,
    finish(changes: Outcome['changes'] = []) {
      pen.write('.')
      pen.finish({ suggestions: [], changes, isGoalReached: false })
    },
    fail: () => pen.fail(),
  }
}

test.each([
  ['after a reload', () => ({})],
  ['on another device', () => ({ storage: memoryStorage() })],
])('%s a story can be read while its next turn is written, and goes on with it', async (_, own) => {
  const { writer, finish } = slowWriter()
  const reader = await readerOf('tide-museum', writer)
  const session = await begin(reader)
  const score = scoreOf(reader)
  void session.send('I knock.')
  await vi.waitFor(() => expect(session.state.answering.state).toBe('writing'))
  session.leave()
  // Not `begin`, which would wait for a turn that ends only with `finish`.
  const again = reader.open('', own())
  const shown = (text: string) => [{}, { text: 'I knock.' }, { items: [{ text }] }]
  await vi.waitFor(() => expect(again.state.timeline).toMatchObject(shown('It creaks')))
  expect(again.state).toMatchObject({ start: 'done', answering: { state: 'writing' } })
  finish()
  await settled(again)
  expect(again.state.timeline).toMatchObject(shown('It creaks.'))
  expect(turnsIn(reader, again)).toHaveLength(1)
  expect(score - scoreOf(reader)).toBe(turnsIn(reader, again)[0]!.payment.points)
})

test('a story that is deleted while its next turn is written costs no more', async () => {
  const reader = await readerOf('tide-museum', slowWriter().writer)
  const session = await begin(reader)
  const { conversationId } = session.state
  const score = scoreOf(reader)
  void session.send('I knock.')
  await vi.waitFor(() => expect(session.state.answering.state).toBe('writing'))
  // This writer never finishes, so only the deletion can end the turn. Its points come back, the
  // service no longer lists it as being written, and the page learns that the conversation is
  // gone.
  await reader.client.post('/story/conversation/delete', { conversationId })
  expect(scoreOf(reader)).toBe(score)
  expect(reader.stories.writing(conversationId)).toBeUndefined()
  await settled(session)
  expect(session.state.answering.state).toBe('gone')
})

test('once the network is back, a turn that the service writes on is followed, and no other', async () => {
  const { writer, finish } = slowWriter()
  const reader = await readerOf('tide-museum', writer)
  const session = await begin(reader)
  reader.line.isDown = (path) => path.startsWith('/story/generate')
  await say(session, 'I knock.')
  reader.line.isDown = () => false
  // This message never arrived, so there is nothing to follow. Looking again must not send it
  // either: it stays failed, and no turn is stored.
  await session.lookAgain()
  expect(session.state.answering.state).toBe('failed')
  expect(turnsIn(reader, session)).toHaveLength(0)

  // Now the message arrives and the service writes on, while the page loses the stream after two
  // events and can't ask for the rest.
  reader.line.cutAfter = 2
  reader.line.isDown = (path) => path === '/story/generate'
  session.retry()
  await settled(session)
  expect(session.state.answering.state).toBe('failed')
  reader.line.cutAfter = Infinity
  reader.line.isDown = () => false
  await session.lookAgain()
  expect(session.state.answering.state).toBe('waiting')
  finish()
  await settled(session)
  expect(session.state.answering.state).toBe('none')
  expect(turnsIn(reader, session)).toHaveLength(1)
})

test('a turn that ends while the stats load shows how it has changed them', async () => {
  const { writer, finish } = slowWriter()
  const reader = await readerOf('tide-museum', writer)
  const session = await begin(reader)
  reader.line.cutAfter = 2
  reader.line.isDown = (path) => path === '/story/generate'
  await say(session, 'I knock.')
  reader.line.cutAfter = Infinity
  // Used as a hook: the turn ends just when the page asks for the stats, and `false` lets that
  // request through. The loaded stats may hold the change already, yet the answer must still show
  // its delta of 5.
  reader.line.isDown = (path) => {
    const isForStats = path.startsWith('/story/conversation/list')
    if (isForStats) finish([{ roleId: 'tide-museum-2', stat: 'Trust', by: 5 }])
    return false
  }
  await session.lookAgain()
  await settled(session)
  expect(session.state.timeline.at(-1)).toMatchObject({ items: [{}, { deltas: [{ delta: 5 }] }] })
})

test('a turn that changes no stats hides none when it ends while a reload asks for them', async () => {
  const { writer, finish } = slowWriter()
  const reader = await readerOf('tide-museum', writer)
  const session = await begin(reader)
  const stats = valuesOf(session)
  void session.send('I knock.')
  await vi.waitFor(() => expect(session.state.answering.state).toBe('writing'))
  session.leave()
  // The same hook, now with an end that brings no changes. The page must show the loaded stats all
  // the same.
  reader.line.isDown = (path) => {
    if (path.startsWith('/story/conversation/list')) finish()
    return false
  }
  const again = reader.open(session.state.conversationId)
  await settled(again)
  await vi.waitFor(() => expect(valuesOf(again)).toEqual(stats))
})

test.each([
  ['comes back', (session: StorySession) => session.lookAgain()],
  ['tries again', (session: StorySession) => session.retry()],
])(
  'words that failed here and were told elsewhere are paid once when their reader %s',
  async (_, act) => {
    const reader = await readerOf('tide-museum')
    const phone = await begin(reader)
    reader.line.isDown = (path) => path.startsWith('/story/generate')
    await say(phone, 'I knock.')
    reader.line.isDown = () => false
    // The laptop tells the same words and then goes on. The phone has to find its message in the
    // story rather than send it again, so the score stays and nothing is left in the storage.
    const laptop = reader.open('', { storage: memoryStorage() })
    await settled(laptop)
    await say(laptop, 'I knock.')
    await say(laptop, 'I wait.')
    const score = scoreOf(reader)
    await act(phone)
    await settled(phone)
    expect(shownIn(phone)).toEqual(shownIn(laptop))
    expect(phone.state.answering.state).toBe('none')
    expect(scoreOf(reader)).toBe(score)
    expect(reader.storage.keys()).toEqual([])
  },
)

test('an answer that was followed stays when an older message is tried again', async () => {
  const { writer, finish } = slowWriter()
  const reader = await readerOf('tide-museum', writer)
  const session = await begin(reader)
  reader.line.isDown = (path) => path.startsWith('/story/generate')
  await say(session, 'I knock.')
  session.leave()
  reader.line.isDown = () => false
  const laptop = reader.open('', { storage: memoryStorage() })
  await settled(laptop)
  void laptop.send('I wait.')
  await vi.waitFor(() => expect(laptop.state.answering.state).toBe('writing'))
  // This page has two things at once: the failed message from the storage, and the laptop's turn,
  // which it follows. The failed message comes up again only when that turn has ended.
  const again = reader.open()
  await vi.waitFor(() => expect(again.state.answering.state).toBe('writing'))
  finish()
  await settled(again)
  expect(again.state.answering).toMatchObject({ state: 'failed', input: 'I knock.' })
  void again.retry()
  // `finish` ends the turn that began last, so the retry must have reached the writer first.
  await vi.waitFor(() => expect(again.state.answering.state).toBe('writing'))
  finish()
  await settled(again)
  expect(shownIn(again)).toEqual(shownIn(await begin(reader)))
  expect(again.state.timeline).toHaveLength(5)
})

test('a turn that fails is asked for again where its words were written', async () => {
  const { writer, fail } = slowWriter()
  const reader = await readerOf('tide-museum', writer)
  const session = await begin(reader)
  void session.send('I knock.')
  await vi.waitFor(() => expect(session.state.answering.state).toBe('writing'))
  // This device follows the turn but didn't send it. After the failure it goes back to the opening
  // alone, with nothing to retry, while the first page keeps the words.
  const other = reader.open('', { storage: memoryStorage() })
  await vi.waitFor(() => expect(other.state.answering.state).toBe('writing'))
  fail()
  await Promise.all([session, other].map(settled))
  expect(session.state.answering).toMatchObject({ state: 'failed', input: 'I knock.' })
  expect(other.state).toMatchObject({ answering: { state: 'none' }, timeline: [{}] })
  expect(reader.composer.value).toBe('')
})

test('a refusal is told in the words of the service, and costs nothing', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  const account = reader.store.get(accounts, reader.accountId)!
  reader.store.put(accounts, { ...account, score: 0 })
  await say(session, 'I wait.')
  expect(session.state.answering).toMatchObject({
    state: 'failed',
    text: 'You don’t have enough credits.',
  })
  // No line of a stream gets through now, and the page still has to show the reason rather than a
  // lost connection.
  reader.line.cutAfter = 0
  session.retry()
  await settled(session)
  expect(session.state.answering).toMatchObject({ text: 'You don’t have enough credits.' })
  expect(turnsIn(reader, session)).toHaveLength(0)
})

test('a story that can’t be played says why', async () => {
  const reader = await readerOf('gone')
  await begin(reader)
  expect(reader.told).toEqual([noStory.en])
})

test('once another conversation is shown, the old turn changes nothing', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  const { conversationId } = session.state
  session.send('I wait.')
  await session.beginAnew()
  expect(session.state.conversationId).not.toBe(conversationId)
  expect(session.state.answering.state).toBe('none')
  // The service finishes the old turn, and one more round of the event loop gives the page the
  // chance to take it in by mistake.
  await reader.stories.settled(conversationId)
  await new Promise(setImmediate)
  expect(session.state.timeline).toHaveLength(1)
  expect(reader.store.get(playThroughs, conversationId)).toMatchObject({
    isArchived: true,
    currentTurn: 1,
  })
  await session.switchTo(conversationId, {})
  // The old turn was told nevertheless, so coming back shows the opening, the message and its
  // answer.
  expect(session.state.timeline).toHaveLength(3)
  await vi.waitFor(() => expect(session.state.stats).not.toEqual({}))
})

test('what is said while a new conversation is on its way waits for it, for some seconds', async () => {
  const reader = await readerOf('tide-museum')
  const clock = new TestClock()
  // Lets the test say when an answer arrives. The time limit runs on the test clock alone; the
  // session itself keeps the real one.
  let arrive!: () => void
  const session = reader.open('', {
    post: async (path, body, { timeout = 60_000 } = {}) => {
      await new Promise<void>((resolve, fail) => {
        arrive = resolve
        clock.after(timeout, () => fail(new Error('timeout')))
      })
      const { status, data } = await reader.client.post(path, body)
      return { statusCode: status, data }
    },
  })
  // Until the session has posted, `arrive` is undefined and the call throws, so `waitFor` tries
  // again.
  await vi.waitFor(() => arrive())
  await settled(session)
  await say(session, 'I wait.')
  const { conversationId } = session.state
  const begun = session.beginAnew()
  reader.composer.value = 'I knock.'
  await session.send('I knock.')
  // Still within the limit, as the conversation arrives; the 25 seconds further down are not. So
  // the session's limit lies above 20 seconds and at 25 at most.
  clock.advance(20_000)
  arrive()
  await begun
  expect(reader.store.list(storyTurns, { owner: conversationId })).toHaveLength(1)
  await say(session, reader.composer.value)
  expect(session.state.timeline).toMatchObject([{}, { text: 'I knock.' }, {}])

  void session.beginAnew()
  clock.advance(25_000)
  await vi.waitFor(() => expect(reader.told).toEqual(['Failed to create new chat']))
  await say(session, 'I wait.')
  expect(turnsIn(reader, session)).toHaveLength(2)
})

test('an earlier conversation that went on opens the next time, and the new one is used again', async () => {
  const reader = await readerOf('tide-museum')
  const session = await begin(reader)
  await say(session, 'I wait.')
  const { conversationId } = session.state
  // Each round begins anew and goes back without a word said in the new conversation. Four rounds
  // leave two conversations and not five, because the unused one is taken again.
  for (let round = 0; round < 4; round++) {
    await session.beginAnew()
    await session.switchTo(conversationId, {})
    await say(session, 'I knock.')
  }
  expect((await begin(reader)).state).toMatchObject({ conversationId })
  expect(playThroughsOf(reader.store, reader.accountId, 'tide-museum')).toHaveLength(2)
})

test.each(['detail', 'role/list', 'conversation/start'])(
  'a start that fails at %s goes on from there',
  async (step) => {
    const reader = await readerOf('tide-museum')
    const asked: string[] = []
    let isDown = true
    reader.line.isDown = (path) => {
      asked.push(path.split('?')[0]!)
      return isDown && path.includes(step)
    }
    const session = await begin(reader)
    expect(session.state.start).toBe('failed')
    expect(reader.told).toHaveLength(1)
    isDown = false
    await session.open()
    expect(session.state.timeline).toHaveLength(1)
    expect(asked.filter((path) => path.includes(step))).toHaveLength(2)
    // Only the failed path was asked twice. If a start needs four paths, that makes five requests
    // and 5 - 1 distinct paths, so nothing that had loaded was asked for again.
    expect(new Set(asked).size).toBe(asked.length - 1)
  },
)

test('a stream that falls silent is given up after a minute', async () => {
  const reader = await readerOf('tide-museum')
  const clock = new TestClock()
  let isSilent = false
  const session = reader.open('', {
    clock,
    // Yields one line and then nothing until it is aborted. The message never reaches the service
    // this way.
    stream: async (_path, _body, { signal }) => ({
      statusCode: 200,
      async *lines() {
        yield 'event: progress'
        isSilent = true
        await new Promise((_, fail) => signal.addEventListener('abort', fail))
      },
    }),
  })
  await settled(session)
  session.send('I wait.')
  // The clock may move only once the stream has fallen silent, so that the 59 and 60 seconds are
  // measured from there.
  await expect.poll(() => isSilent).toBe(true)
  clock.advance(59_000)
  expect(session.state.answering.state).toBe('waiting')
  clock.advance(1000)
  // With the stream given up, the page gets its turn through the other requests, which still go to
  // the service.
  await settled(session)
  expect(session.state.timeline).toHaveLength(3)
})
