/*
 * Plays a novel as a Reader against a TestNovels service, both on one TestClock, and compares what
 * the reader sees with what the service stored and was paid. A test opens a game, taps until it
 * reaches a wanted state, then disturbs the network, the credits, the disk or the account. A
 * second Reader on the same service acts as the same player elsewhere. Time has to be moved on by
 * hand, so work that depends on the clock is awaited through end, or followed by a wait.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n'
import { accounts } from '../../frame/account'
import { TestClock } from '../TestService'
import { activeSession, novelSessions, turnsOf } from '../../novels/session'
import { allKinds } from '../../store/kind'
import { NotStored } from '../../store/store'
import { Reader } from './Reader'
import { TestNovels } from './TestNovels'

beforeAll(() => loadTexts(['novels']))
beforeEach(() => void vi.spyOn(console, 'warn').mockReturnValue())

async function open(pace = 100) {
  const clock = new TestClock()
  const service = new TestNovels(clock)
  const reader = new Reader(service, clock, pace)
  await reader.wait(500)
  // The state is checked before each tap, so a state that is already there costs no tap. After 400
  // taps the expectation fails, where a story that is stuck would otherwise loop forever.
  const readTo = async (isThere: () => boolean) => {
    for (let taps = 0; taps < 400 && !isThere(); taps++) await reader.tap()
    expect(isThere()).toBe(true)
  }
  const waitsFor = () => reader.play.view.wait.for
  /** Nothing ends while no time passes. */
  async function end<Result>(work: Promise<Result>) {
    // Awaiting the work directly would stop the clock it may depend on. So time goes on in steps
    // of 20 until the flag is set, and the work itself then hands over its result.
    let isOver = false
    void work.finally(() => (isOver = true))
    while (!isOver) await reader.wait(20)
    return work
  }
  return { service, reader, readTo, waitsFor, end }
}

test('a turn that is ready shows at once, without a request or an overlay', async () => {
  const { reader, readTo, waitsFor } = await open()
  await readTo(() => reader.play.playback.turn === 1 && waitsFor() === 'tap')
  // Gives the service time to write turn 2 while turn 1 is still being read; the tap below relies
  // on it.
  await reader.wait(6000)
  await readTo(() => reader.play.playback.at === 3 && waitsFor() === 'tap')
  const asked: string[] = []
  // Set just before the tap, so that requests made while reading turn 1 are not counted. The void
  // makes the result undefined, which lets each call pass.
  reader.network.trouble = (path) => void asked.push(path)
  reader.play.tap()
  // So short a wait leaves no time for a turn to be written now: what shows must have been there
  // already.
  await reader.wait(20)
  expect(reader.play.playback.turn).toBe(2)
  expect(reader.play.view.overlay).toBeUndefined()
  expect(asked.filter((path) => path.endsWith('generate'))).toEqual([])
  await reader.wait(6000)
  expect(asked.filter((path) => path.endsWith('commit'))).toHaveLength(1)
})

test('a save in mid-turn brings back its line, its background and its choices', async () => {
  const { reader, readTo, waitsFor, end } = await open()
  // The night has fallen within this game, and the turn was shown before it was counted.
  await readTo(() => reader.play.playback.turn === 6 && reader.play.playback.at === 1)
  // Looks up reader.play at each call, because reloading and loading put another game in its
  // place.
  const seen = () => [reader.play.view.line?.text, reader.play.stage.background]
  const before = seen()
  expect(before[1]).toContain('night')
  await end(reader.game.saves.save(3))
  await readTo(() => waitsFor() === 'choice')
  const choices = reader.play.choices
  // The story is played to its end first, so the state compared below has to come from the save
  // and not from a game that still stands there.
  await readTo(() => reader.hasEnded)

  await end(reader.game.saves.loadSlots())
  // Slots count from 1 and the list from 0: slot 3 is at index 2.
  const { save } = reader.game.view.slots[2]!
  reader.reload()
  await reader.wait(500)
  const { play } = reader
  // The reader has not agreed yet, so this load must leave the very same play object in place; the
  // second one, after agreeing, replaces it.
  await end(reader.game.saves.load({ slot: 3, save }))
  expect(reader.play, 'a running game stays, unless its player agrees').toBe(play)
  reader.agrees = true
  await end(reader.game.saves.load({ slot: 3, save }))
  await reader.wait(500)
  expect(seen()).toEqual(before)
  await readTo(() => waitsFor() === 'choice')
  expect(reader.play.choices).toEqual(choices)
})

test('a slot that was filled elsewhere since the panel was opened asks before it is overwritten', async () => {
  const { service, reader, readTo, waitsFor, end } = await open()
  await readTo(() => waitsFor() === 'choice')
  const { saves, view } = reader.game
  view.layer = 'save'
  await end(saves.loadSlots())
  // This slot is taken before the other reader saves, so it still describes what the panel knew.
  // Picking it later must notice that the service holds something newer.
  const [slot] = view.slots
  const elsewhere = new Reader(service, reader.clock, 100)
  await elsewhere.wait(500)
  await end(elsewhere.game.saves.save(1))
  // Asks the service itself rather than the panel, whose view may be out of date.
  const saveIn = async () => (await end(reader.play.client.getSaveList('summer-platform')))[0]
  const save = await saveIn()
  await end(saves.pick(slot!))
  expect(await saveIn()).toEqual(save)
  reader.agrees = true
  await end(saves.pick(slot!))
  expect(await saveIn()).not.toEqual(save)
})

test('without credits a choice is kept, and the next tap sends it again', async () => {
  const { service, reader, readTo, waitsFor, end } = await open()
  await readTo(() => waitsFor() === 'choice')
  // Keeps a copy of the account without credits, from which the later top-up is made.
  const poor = { ...service.account, score: 0 }
  service.store.put(accounts, poor)
  const [choice] = reader.play.choices
  reader.play.choose(choice!)
  await reader.wait(3000)
  expect(reader.play.turns.wish).toEqual({ choice: choice!.text })
  expect(reader.game.view.slots).toEqual([])
  const saved = await end(reader.play.client.getSaveList('summer-platform'))
  // An array has to match in length too, so this also proves that the failure left exactly one
  // save.
  expect(saved).toMatchObject([{ saveSlot: 10, saveName: 'Auto-save (Error Recovery)' }])

  service.store.put(accounts, { ...poor, score: 100 })
  // Nothing is chosen again here: the taps alone must send the kept wish, and the stored turn 3
  // must carry the text of that choice.
  await readTo(() => reader.play.turns.lastSeen === 3)
  const [latest] = turnsOf(service.store, reader.play.sessionId)
  expect(latest).toMatchObject({ turnNumber: 3, answer: choice!.text })
})

test('whoever lacks the credits for a new game reads what it costs, and keeps the old one', async () => {
  const { service, reader, readTo, waitsFor, end } = await open()
  await readTo(() => waitsFor() === 'choice')
  const { game, play } = reader
  service.store.put(accounts, { ...service.account, score: 0 })
  reader.agrees = true
  const openShop = vi.spyOn(game.surroundings, 'openShop')
  // The reader agrees, so it is the missing credits that stop the new game, not a declined
  // question.
  await end(game.sessions.restart())
  expect(openShop).toHaveBeenCalledOnce()
  // Nor does whoever was signed out meanwhile read of credits.
  reader.network.trouble = () => ({ kind: 'refused', status: 401 })
  await end(game.sessions.restart())
  // The spy still counts from the first try: one call in total means that the refusal with 401
  // opened no shop.
  expect(openShop).toHaveBeenCalledOnce()
  expect(reader.play).toBe(play)
})

test.each([
  ['written', 3],
  ['given up for a new game', 1],
])('a turn that ends while the disk is full is paid once when it is %s', async (_, next) => {
  vi.spyOn(console, 'error').mockReturnValue()
  const { service, reader, readTo, waitsFor, end } = await open()
  await readTo(() => waitsFor() === 'choice')
  const { paid, store } = service
  reader.play.choose(reader.play.choices[0]!)
  await reader.wait(1000)
  // Measured while the turn is still being written, so the price is taken before the turn ends.
  const price = service.paid - paid
  expect(price).toBeGreaterThan(0)
  // From here each transaction throws, so the turn can be finished but not stored: the story still
  // has two turns after the wait.
  const disk = vi.spyOn(store, 'transaction').mockImplementation(() => {
    throw new NotStored(new Error('The disk is full'))
  })
  await reader.wait(5000)
  expect(turnsOf(store, reader.play.sessionId)).toHaveLength(2)
  disk.mockRestore()
  reader.agrees = true
  // A new game is read to its turn 1, the old one to its turn 3. Either way the total may have
  // grown by one price, not two.
  if (next === 1) await end(reader.game.sessions.restart())
  await readTo(() => reader.play.turns.lastSeen === next)
  expect(service.paid - paid).toBe(price)
})

test('what a player wrote is kept until its turn has come', async () => {
  const { service, reader, readTo, waitsFor } = await open()
  await readTo(() => waitsFor() === 'choice')
  const poor = { ...service.account, score: 0 }
  service.store.put(accounts, poor)
  const answered = vi.fn()
  // The callback tells the input that its text is no longer needed. It must stay silent while the
  // turn is refused for lack of credits, and come once when turn 3 is seen.
  reader.play.say('I stay.', answered)
  await reader.wait(3000)
  expect(answered).not.toHaveBeenCalled()
  service.store.put(accounts, { ...poor, score: 100 })
  await readTo(() => reader.play.turns.lastSeen === 3)
  expect(answered).toHaveBeenCalledOnce()
})

test.each([
  [100, 'nothing of the next turn', 4],
  [1000, 'some of the next turn', 6],
])('a game that is left after %d ms, with %s shown, changes no other', async (after, _, paid) => {
  const { service, reader, readTo, waitsFor, end } = await open()
  await readTo(() => waitsFor() === 'choice')
  // Keeps hold of the game that is left, whose request is still under way when the new one takes
  // its place.
  const former = reader.play
  former.choose(former.choices[0]!)
  await reader.wait(after)
  const answer = await end(former.client.startSession('summer-platform'))
  reader.game.newPlay(answer.session!.sessionId, former.view.gameState)
  // Long enough for late answers to the former game to arrive; the new play must still have no
  // line and an empty script.
  await reader.wait(10_000)
  expect(reader.play.view.line).toBeUndefined()
  expect(reader.play.playback.script.lines).toEqual([])
  const listed = service.store.list(novelSessions).filter(({ isOver }) => !isOver)
  expect(listed).toMatchObject([{ sessionId: answer.session!.sessionId }])
  // Counts all that was paid since the service was opened: 4 if nothing of the next turn was
  // shown, 6 if some of it was.
  expect(service.paid).toBe(paid)
})

test('a game that was begun anew elsewhere takes no more points, and goes on from its save', async () => {
  const { service, reader, readTo, waitsFor, end } = await open()
  await readTo(() => waitsFor() === 'choice')
  const elsewhere = new Reader(service, reader.clock, 100)
  elsewhere.agrees = true
  await end(elsewhere.game.sessions.restart())
  // Read after the restart elsewhere, so that what the new game cost is part of the figure the
  // later total is compared with.
  const { account, paid } = service
  const former = reader.play
  former.choose(former.choices[0]!)
  await reader.wait(3000)
  expect(service.paid).toBe(paid)
  const saves = await end(former.client.getSaveList('summer-platform'))
  expect(saves).toMatchObject([{ saveSlot: 10 }])

  reader.agrees = true
  await end(reader.game.saves.load({ slot: 10, save: saves[0]! }))
  await readTo(() => reader.play.turns.lastSeen === 3)
  // Loading the automatic save must also make this reader's session the active one again, in place
  // of the one begun elsewhere.
  const active = activeSession(service.store, account.accountId, 'summer-platform')
  expect(active?.sessionId).toBe(reader.play.sessionId)
})

test('nobody gets the answer to a choice ahead of need, where it would cost nothing', async () => {
  const { service, reader, readTo, waitsFor } = await open()
  await readTo(() => waitsFor() === 'choice')
  const { sessionId, choices } = reader.play
  // The same wish is sent twice and differs in prefetch alone. The refusal comes first, and must
  // not use up the choice for the proper request.
  const wish = { sessionId, userChoice: choices[0]!.text, userMessage: '', lastSeenTurn: 2 }
  const ask = (prefetch: boolean) =>
    service.call('POST', '/galgame/ai/generate', { ...wish, prefetch })
  expect((await ask(true)).statusCode).toBe(400)
  expect((await ask(false)).statusCode).toBe(200)
})

test('a service that fails leaves the running game alone', async () => {
  const { service, reader, readTo } = await open()
  await readTo(() => reader.play.playback.turn === 2)
  reader.reload()
  // One path fails and the rest work, so the reader could still start a new game. It must not: the
  // service keeps its single session.
  reader.network.trouble = (path) =>
    path.endsWith('session/active') ? { kind: 'refused', status: 500 } : undefined
  await reader.wait(2000)
  expect(reader.play.view.wait.for).toBe('start')
  expect(service.store.list(novelSessions)).toHaveLength(1)
  // With the trouble gone, a tap from the start screen has to find the old game at turn 2.
  reader.network.trouble = () => undefined
  await reader.tap()
  await reader.wait(1000)
  expect(reader.play.playback.turn).toBe(2)
})

test('a turn that is written ahead when the account is deleted leaves no trace', async () => {
  const { service, reader, readTo } = await open()
  await readTo(() => reader.play.playback.turn === 1)
  let isAsked = false
  reader.network.trouble = (path) => void (isAsked ||= path.endsWith('generate'))
  // Stops at the first request for a turn, then waits a little more, so that the account goes
  // while the turn is being written.
  while (!isAsked) await reader.wait(20)
  await reader.wait(500)
  const { store, account } = service
  // The id has to be read before the account is forgotten, since the session is looked up by its
  // owner.
  const { sessionId } = store.list(novelSessions, { owner: account.accountId })[0]!
  store.forget(accounts, account.accountId)
  await reader.wait(8000)
  // Searches the records of all kinds as text, so a late write is found wherever it ended up.
  const stored = allKinds().flatMap((kind) => store.list(kind))
  expect(JSON.stringify(stored).includes(sessionId)).toBe(false)
})
