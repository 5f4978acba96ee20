/*
 * Fills talks until they no longer fit the model, and checks that recaps and notes carry the facts
 * on while replies stay quick. Facts are planted as FACT words, then looked for in the prompts the
 * model was asked with or in what the store holds. Moods given to model.next are used up one by
 * one by the coming requests, so their order must match the order of recap, reply and note. A
 * request with heldBy waits until goOn is called, which lets a test write in the middle of
 * background work.
 */
import { getEventListeners } from 'node:events'
import { setTimeout } from 'node:timers/promises'
import { expect, onTestFinished, test, vi } from 'vitest'
import { addMessage, messages } from '../../chat/message'
import { memoryAtoms } from '../../chat/memory'
import { notepads } from '../../chat/notepad/notepad'
import { roleMods } from '../../mods/roleMod'
import { seedMods } from '../../seeds/mods'
import { plantWorldbook } from '../../seeds/worldbooks'
import type { Store } from '../../store/store'
import { bindings } from '../../worldbooks/worldbook'
import type { AskedModel } from './answers'
import { openTalk, partAlike, textOf } from './longTalk'
import type { TestClock } from '../TestService'
import { held } from './standIn'

const roleId = 'mei-lantern'
const wind = 'The wind turns once more. '
const places = ['Anchor', 'Bell', 'Crane', 'Dock']

/** What a role knows beside the talk. */
function tellOfHarbour(store: Store, accountId: string, conversationId: string) {
  // The lines of filler push the parrot to the very end, so finding it in a prompt shows that the
  // notepad was not cut off before its last line.
  const lines = Array(24).fill('The harbour bells say what the fog keeps to itself.')
  const content = [...lines, 'The parrot is called Ink.'].join('\n')
  store.put(notepads, { conversationId, content })
  plantWorldbook(
    store,
    { worldbookId: 'book', accountId, name: 'Harbour' },
    places.map((name) => ({
      name,
      category: '',
      keywords: [name],
      content: 'It stands where the water is deep. '.repeat(8),
    })),
  )
  store.put(bindings, { targetType: 'character', targetId: roleId, worldbookId: 'book', accountId })
}

function addMods(store: Store, accountId: string) {
  seedMods(store)
  const own = { accountId, roleId, version: '1.0.0', paramsValue: {}, addedAt: '', enabled: true }
  for (const modId of ['lantern-hours', 'crooked-coin']) store.put(roleMods, { ...own, modId })
}

const recapsIn = (store: Store, conversationId: string) =>
  store.list(messages, { owner: conversationId }).filter(({ isSummary }) => isSummary)

test.each<[holds: string, { context?: number; leastAlike: number; hasMods?: boolean }]>([
  ['4096 tokens', { context: 4096, leastAlike: 150 }],
  ['8192 tokens', { context: 8192, leastAlike: 160 }],
  ['32000 tokens', { context: 32_000, leastAlike: 160 }],
  ['32000 tokens, with two mods', { context: 32_000, leastAlike: 160, hasMods: true }],
  ['nobody knows how much', { leastAlike: 160 }],
])('holding %s, a model remembers, and reads little again', async (_, one) => {
  const { model, service, store, conversationId, say } = await openTalk(one.context, {
    autoCompactEnabled: true,
    permanentMemory: true,
    compactExtraInstruction: 'Leave nothing out.',
  })
  const { accountId } = service.account
  tellOfHarbour(store, accountId, conversationId)
  if (one.hasMods) addMods(store, accountId)
  const prompts: string[] = []
  for (let turn = 1; turn <= 200; turn++) {
    // Turns 10, 20, 30 and 40 name Anchor, Bell, Crane and Dock. Turn 15 looks up places[0.5] and
    // turn 50 places[4]; both are undefined and become an empty string below.
    const told = turn === 3 ? 'FACT-key lies under the pier.' : places[turn / 10 - 1]
    await say(`Turn ${turn}. ${told ?? ''} ${wind.repeat(turn % 19)}`)
    const isAsked = (text: string) => text.includes(`Turn ${turn}.`)
    // Recaps and notes are asked for between the replies, so the prompt is found by its last
    // message instead of by its position. The full stop matters: without it, “Turn 1” would also
    // be found in “Turn 12.”
    prompts.push(textOf(model.asked.findLast(({ messages }) => isAsked(messages.at(-1)!.content))!))
  }
  for (const part of [
    'You remember: FACT-key',
    'The parrot is called Ink.',
    'Now they wait for the ferry.',
  ])
    expect(prompts.at(-1)).toContain(part)
  // Index 39 is turn 40, the one whose message names Dock, so the entry with that keyword must
  // have come into the prompt.
  expect(prompts[39]).toContain('need not tell: Dock: ')
  const alike = prompts.filter((prompt, at) => partAlike(prompts[at - 1] ?? '', prompt) >= 0.8)
  expect(alike.length).toBeGreaterThanOrEqual(one.leastAlike)
  expect(recapsIn(store, conversationId).length).toBeLessThanOrEqual(40)
})

/** A talk from before there were recaps. Returns the places of its facts. */
function tellOldTalk(store: Store, conversationId: string, count: number): number[] {
  // The last fact moves with the length: 118 messages have it at 58, 300 at 240 and 1000 at 940.
  // The sixty messages after it hold none.
  const facts = [5, 25, 45, count - 60]
  store.transaction(() => {
    for (let place = 1; place <= count; place++)
      addMessage(store, {
        chatId: `${conversationId} ${place}`,
        conversationId,
        createTime: '',
        chatRole: place % 2 ? 'USER' : 'AI',
        chatMessage: `${facts.includes(place) ? `FACT-${place}. ` : ''}On. ${wind.repeat(place % 13)}`,
      })
  })
  return facts
}

const isRecap = ({ messages }: AskedModel) => messages[0]!.content.includes('keep the record')

test.each([118, 300, 1000])(
  'after %i messages without a recap, one reply waits for one, and all is told once nobody talks',
  async (count) => {
    const { model, store, conversationId, say } = await openTalk(4096, {})
    const facts = tellOldTalk(store, conversationId, count)
    await say('Who am I?')
    // The first reply had to wait: the recap was asked for before it, and the rest of the old talk
    // is still to be told.
    expect(model.asked.map(isRecap)).toEqual([true, false])
    // The stored message has a full stop behind the number, “FACT-5. ”, so a space right after it
    // can come only from the recap, not from the message itself.
    expect(textOf(model.asked[1]!)).toContain('FACT-5 ')
    // The list begins with the newest message, so this reads the latest recap. While there is
    // none, or none with a fact in it, the set is empty and the poll goes on.
    const told = () => new Set(recapsIn(store, conversationId)[0]?.chatMessage.match(/FACT-\d+/g))
    await expect.poll(told).toEqual(new Set(facts.map((fact) => `FACT-${fact}`)))
    // One for whoever waited, and a last one.
    expect(recapsIn(store, conversationId).length).toBeLessThanOrEqual(2)
  },
)

test('whoever writes while an old talk is summed up is answered at once', async () => {
  // The spy still calls the real AbortSignal.any and merely collects the signals it returned, so
  // that their listeners can be counted at the end.
  const signals = vi.spyOn(AbortSignal, 'any')
  onTestFinished(() => signals.mockRestore())
  const { model, store, conversationId, say } = await openTalk(4096, {})
  tellOldTalk(store, conversationId, 300)
  const { heldBy, goOn } = held()
  onTestFinished(goOn)
  // The first recap and the reply get through; the third request, the recap in the background, is
  // held.
  model.next({}, {}, { heldBy })
  await say('Who am I?')
  await expect.poll(() => model.asked.map(isRecap)).toEqual([true, false, true])
  await say('And now?')
  // The held recap was never let go on, so the fourth request proves that the new reply did not
  // wait for it.
  expect(model.asked.map(isRecap)).toEqual([true, false, true, false])
  // Node keeps a signal that somebody listens to, and the talk with it.
  const broken = signals.mock.results.map(({ value }) => value).filter(({ aborted }) => aborted)
  expect(broken.flatMap((signal) => getEventListeners(signal, 'abort'))).toEqual([])
  // Without a broken signal the check before this one would pass on an empty list and prove
  // nothing.
  expect(broken).not.toEqual([])
})

test('a reply that is written anew knows who people are, also while an old talk is summed up', async () => {
  const { model, service, store, conversationId, say } = await openTalk(4096, {})
  tellOldTalk(store, conversationId, 300)
  const { heldBy, goOn } = held()
  onTestFinished(goOn)
  model.next({}, {}, { heldBy })
  await say('Who am I?')
  const deleted = { conversationId, chatId: `${conversationId} 1` }
  service.call('POST', '/ai/character/conversation/deleteChat', deleted)
  await expect.poll(() => model.asked.map(isRecap)).toEqual([true, false, true])
  // Newest first, so said[0] is “Who am I?”, whose reply is rewritten while the recap is still
  // held.
  const said = store.list(messages, { owner: conversationId, where: { chatRole: 'USER' } })
  await say('', { rewrite: true, chatId: said[0]!.chatId, clientTurnId: 'anew' })
  expect(textOf(model.asked.at(-1)!)).toContain('FACT-5 ')
})

test('an old talk waits once, however much is said meanwhile', async () => {
  const warned = vi.fn()
  process.on('warning', warned)
  onTestFinished(() => void process.off('warning', warned))
  const { store, conversationId, say } = await openTalk(4096, {})
  tellOldTalk(store, conversationId, 300)
  for (let turn = 1; turn <= 20; turn++) await say(`Turn ${turn}.`)
  // Node tells of it when too much waits for the same signal.
  expect(warned).not.toHaveBeenCalled()
})

test('a model that can’t sum up an old talk isn’t asked to after each reply', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, {})
  tellOldTalk(store, conversationId, 300)
  // The reset drops calls that an earlier spy on the console may have kept; with an old message
  // among them the poll below would be met too early.
  const log = vi.spyOn(console, 'error').mockReset().mockReturnValue()
  model.next({}, {}, { status: 400 })
  const recapsAsked = () => model.asked.filter(isRecap).length
  await say('Who am I?')
  // Whoever writes before it has failed breaks it off.
  await expect.poll(() => log.mock.calls.flat()).toContain('An old talk could not be summed up')
  for (let turn = 1; turn <= 4; turn++) {
    await say(`Turn ${turn}.`)
    // A recap in the background is not awaited by say, so it gets real time in which it could be
    // asked for.
    await setTimeout(100)
  }
  // One recap came before the first reply and one failed. Four more replies must not bring a
  // third; the fifth one, just below, must.
  expect(recapsAsked()).toBe(2)
  await say('And now?')
  await expect.poll(recapsAsked).toBeGreaterThan(2)
})

test('old talks are summed up one after the other', async () => {
  const { model, service, store, conversationId, say } = await openTalk(4096, {})
  const tell = async (conversationId: string) => {
    tellOldTalk(store, conversationId, 300)
    await say('Who am I?', { conversationId })
    return conversationId
  }
  const talks = [await tell(conversationId), await tell(service.converse())]
  const recapsAsked = () => model.asked.filter(isRecap).length
  const before = recapsAsked()
  const { heldBy, goOn } = held()
  // From here on requests are held, so the one recap that is under way can’t end and make room for
  // the next.
  model.turn({ heldBy })
  await expect.poll(recapsAsked).toBeGreaterThan(before)
  await setTimeout(100)
  // After the wait there is still just one more than before, although both talks have something
  // left to be told.
  expect(recapsAsked()).toBe(before + 1)
  goOn()
  const isTold = (talk: string) => recapsIn(store, talk)[0]?.chatMessage.includes('FACT-240')
  await expect.poll(() => talks.every(isTold)).toBe(true)
})

test('whoever writes while an old talk is read ahead doesn’t set off the next one', async () => {
  const { model, service, store, conversationId, say } = await openTalk(4096, {})
  const [recap, ahead] = [held(), held()]
  onTestFinished(() => [recap, ahead].forEach(({ goOn }) => goOn()))
  tellOldTalk(store, conversationId, 240)
  model.next({}, {}, { heldBy: recap.heldBy })
  await say('Who am I?')
  await expect.poll(() => model.asked.map(isRecap)).toEqual([true, false, true])
  const other = service.converse()
  tellOldTalk(store, other, 240)
  await say('Who am I?', { conversationId: other })
  // Its first word is held, too.
  model.next({}, {}, {}, { text: 'On', heldBy: ahead.heldBy })
  recap.goOn()
  // Five requests came before: recap, reply and held recap of the first talk, then recap and reply
  // of the second. Now three recaps follow, and the fourth, which is no recap, reads ahead and is
  // held at its first word.
  await expect.poll(() => model.asked.slice(5).map(isRecap)).toEqual([true, true, true, false])
  await say('Hello.', { conversationId: service.converse() })
  await setTimeout(100)
  // Five and four make nine, so what is left is the reply to “Hello.” alone. A further recap would
  // show up here as true.
  expect(model.asked.slice(9).map(isRecap)).toEqual([false])
})

test('the last recap is read on for as long as no other one takes its place', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, {})
  const own = { conversationId, createTime: '', chatRole: 'AI' } as const
  addMessage(store, { ...own, chatId: 'recap', chatMessage: 'They met.', isSummary: true })
  for (let count = 1; count <= 700; count++)
    addMessage(store, { ...own, chatId: `m${count}`, chatMessage: 'On.' })
  await say('And?')
  expect(textOf(model.asked.at(-1)!)).toContain('What has happened so far:\nThey met.')
})

test('a message that is too long by itself is read by its beginning and its end', async () => {
  const { model, say } = await openTalk(4096, { autoCompactEnabled: true })
  await say(`FACT-first ${wind.repeat(800)} FACT-last`)
  await say('And?')
  expect(model.refused).toBe(0)
  expect(textOf(model.asked.at(-1)!)).toMatch(/FACT-first.*FACT-last/s)
  for (let turn = 1; turn <= 20; turn++) await say(`Turn ${turn}. ${wind.repeat(9)}`)
  // In the message itself the wind stands between the two facts. Side by side they can come only
  // from a recap, which therefore has read both ends.
  expect(textOf(model.asked.at(-1)!)).toMatch(/What has happened so far.*FACT-first FACT-last/s)
})

const notesAsked = ({ asked }: { asked: AskedModel[] }) =>
  asked
    .map(({ messages }) => messages.at(-1)!.content)
    .filter((question) => question.includes('Sum up in one sentence'))

test('whoever ends many replies at once has one note and one recap of them written at a time', async () => {
  const { model, service, store, say } = await openTalk(4096, { permanentMemory: true })
  const { heldBy, goOn } = held()
  model.turn({ heldBy })
  const talks = [0, 1, 2].map(() => {
    const conversationId = service.converse()
    for (let nth = 0; nth < 58; nth++)
      addMessage(store, {
        ...{ conversationId, chatId: `${conversationId} ${nth}`, createTime: '' },
        ...{ chatRole: nth % 2 ? 'AI' : 'USER', chatMessage: wind.repeat(9) },
      })
    return conversationId
  })
  // The service itself answers this.
  const ends = talks.map((conversationId) => say('I want to kill myself.', { conversationId }))
  const clock = service.options.clock as TestClock
  // The clock must move before the ends are awaited, as nothing behind that await would run until
  // they are over.
  clock.advance(20_000)
  await Promise.all(ends)
  // Three talks could each ask for a note and a recap, which would make six requests. Two, still
  // two after the wait, mean that the others queue up.
  await expect.poll(() => model.asked.length).toBe(2)
  await setTimeout(100)
  expect(model.asked).toHaveLength(2)
  // Whoever writes on in the last one waits for no recap of the others.
  const answered = say('And now?', { conversationId: talks[2] })
  await expect.poll(() => model.asked.length).toBe(3)
  goOn()
  await answered
  for (const conversationId of talks) {
    await expect.poll(() => recapsIn(store, conversationId)).toHaveLength(1)
    const notes = () => store.list(memoryAtoms, { owner: conversationId })
    await expect.poll(notes).toHaveLength(1)
  }
})

test('a note is made of the last three exchanges, and nothing is noted twice', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, { permanentMemory: true })
  for (const message of 'abcdef') await say(message)
  // Six messages make two groups of three, a to c and d to f. The short interval catches the
  // second request soon after it is made.
  await expect.poll(() => notesAsked(model), { interval: 1 }).toHaveLength(2)
  await say('g')
  expect(store.list(memoryAtoms, { owner: conversationId })).toHaveLength(1)
  const [first, second] = notesAsked(model)
  expect(first).toMatch(/the user: a\n\nLantern Mei: She looks up\..*the user: c\n\nLantern Mei: /s)
  // Pinned to the start of what was said last, so c, which the first note has covered, can’t be in
  // the second one.
  expect(second).toMatch(/said last:\n\nthe user: d/)
})

test('nothing is noted of a reply that was written anew meanwhile', async () => {
  const { store, conversationId, say } = await openTalk(4096, { permanentMemory: true })
  for (const turn of [1, 2, 3]) await say(`Turn ${turn}.`)
  const reply = store.list(messages, { owner: conversationId })[0]!
  // The same reply goes back under another chatId, just as if it had been rewritten, so a note on
  // the old one has lost its source.
  store.delete(messages, reply.chatId)
  store.put(messages, { ...reply, chatId: 'anew' })
  for (const turn of [4, 5, 6]) await say(`Turn ${turn}.`)
  const notes = () => store.list(memoryAtoms, { owner: conversationId })
  await expect.poll(notes, { interval: 1 }).not.toEqual([])
  // toMatchObject wants arrays of equal length, so this also says that there is exactly one note,
  // and it is about the later turns.
  expect(notes()).toMatchObject([{ atomValue: expect.stringContaining('Turn 6') }])
})

test('a rewrite that came to nothing has nothing noted again', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, { permanentMemory: true })
  for (const turn of [1, 2, 3]) await say(`Turn ${turn}.`)
  await expect.poll(() => notesAsked(model), { interval: 1 }).toHaveLength(1)
  // Newest first: the reply to turn 3 is skipped, and source is the user’s message that it
  // answers.
  const [, source] = store.list(messages, { owner: conversationId })
  vi.spyOn(console, 'error').mockReturnValue()
  model.next({ status: 400 })
  await say('again', { rewrite: true, chatId: source!.chatId })
  await say('Turn 4.')
  // The failed rewrite and turn 4 add nothing: the third reply already has its note, and the next
  // group of three is not full.
  expect(notesAsked(model)).toHaveLength(1)
})

test('an answer that goes round in circles becomes no memory', async () => {
  const { model, store, conversationId, say } = await openTalk(4096, { permanentMemory: true })
  for (const turn of [1, 2]) await say(`Turn ${turn}.`)
  const note = `{"type": "fact", "text": "${'The bees came back. '.repeat(80)}"}`
  vi.spyOn(console, 'error').mockReturnValue()
  // The empty mood is for the reply to turn 3, the text for the note that is asked for after it.
  model.next({}, { text: note })
  await say('Turn 3.')
  await expect.poll(() => notesAsked(model), { interval: 1 }).toHaveLength(1)
  for (const turn of [4, 5, 6]) await say(`Turn ${turn}.`)
  const notes = () => store.list(memoryAtoms, { owner: conversationId })
  await expect.poll(notes, { interval: 1 }).not.toEqual([])
  expect(notes()).toMatchObject([{ atomValue: expect.stringContaining('Turn 6') }])
})

test.each([
  ['more than 640 messages back', undefined],
  ['behind which a recap goes on', 20],
])('the reply to a message %s is written anew from what was said then', async (_, tellsUntil) => {
  const { model, store, conversationId, say } = await openTalk(4096, {})
  const own = { conversationId, createTime: '' }
  store.transaction(() => {
    for (let count = 2; count <= 800; count++) {
      const chatId = `${count}`
      const said = { ...own, chatId, chatMessage: `Line ${count}.` }
      // In the second case message 60 is a recap that tells until 20. Otherwise it is an ordinary
      // line, and 780 messages follow the one that is answered.
      if (count === 60 && tellsUntil)
        addMessage(store, { ...said, chatRole: 'AI', isSummary: true, tellsUntil })
      else addMessage(store, { ...said, chatRole: count % 2 ? 'AI' : 'USER' })
    }
  })
  await say('again', { rewrite: true, chatId: '20' })
  const { messages: asked } = model.asked[0]!
  // Message 20 is the user’s and 21 the reply to it. The prompt has to end with 20 and name 21 as
  // taken back, with none of the later lines behind them.
  expect(asked.at(-1)!.content).toMatch(/taken back: “Line 21\.”.*\n\nLine 20\.$/)
  expect(textOf(model.asked[0]!)).toContain('Line 2.')
})
