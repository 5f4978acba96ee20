/*
 * Sends the chat socket and then the service’s endpoints odd values in one run and long texts in
 * another, and expects no fault, no call above one second of processor time and no points gained.
 * Generators yield the calls one by one, timeOf measures each, and note collects what went wrong,
 * so a run goes on past the first fault and shows them together at the end. Both runs share the
 * counter turns, which spreads values over places and also numbers chat turns.
 */
import { expect, test, vi } from 'vitest'
import { addMessage } from './chat/message'
import { chatOf } from './chat/turns/chatOf'
import { text } from './frame/fields'
import { openSession } from './frame/sessions'
import { endpoints } from './service'
import { entries } from './shop/points/ledger'
import { askOf } from './testing/ask'
import { hurry } from './testing/hurry'
import { inOrder } from './testing/inOrder'
import { longCalls, tooLarge } from './testing/longCalls'
import { changedAt, noText, placesIn } from './testing/oddCalls'
import { bodyOf, type Sent } from './testing/requestOf'
import { plantTalk } from './testing/talk'
import { testClient } from './testing/testClient'
import { usualCall } from './testing/usualCalls'

const odd = [-1e9, 1e308, 1.5, '1e308', '', null, [null], [noText], noText, new File([], 'a')]
/**
 * Once parsed, the second holds an object whose toString is a number, so making a string of it
 * throws. The last is half a surrogate pair.
 */
const oddTexts = ['[null]', '[{"toString":1}]', '{}', 'constructor', '\ud800']

/** Each gets its turn, but not at every place: all of them everywhere take a minute. */
let turns = 0
/**
 * The count runs on between calls, so the next place gets other values. With 15 values and a share
 * of 4, a count from 0 takes those at 0, 4, 8 and 12; if nothing else counts meanwhile, the next
 * place takes 1, 5, 9 and 13.
 */
const some = <Value>(values: Value[], share: number) => values.filter(() => turns++ % share === 0)

function* oddCalls(usual: Sent): Generator<Sent> {
  yield usual
  for (const place of placesIn(usual))
    for (const other of some([...odd, ...oddTexts], 4)) yield changedAt(usual, place, () => other)
  for (const name of Object.keys(usual))
    for (const value of some(tooLarge, 7)) yield { ...usual, [name]: value }
}

/** Seconds of the processor, whatever else the machine does. */
async function timeOf(work: () => unknown): Promise<number> {
  const before = process.cpuUsage()
  await work()
  const { user, system } = process.cpuUsage(before)
  // cpuUsage counts microseconds: 900,000 of user and 300,000 of system time make 1.2, which note
  // takes for too long.
  return (user + system) / 1e6
}

test.each([
  ['odd values', oddCalls],
  ['long texts', longCalls],
])('with %s, no call is a fault, takes long, or gives points', async (_, callsWith) => {
  const log = vi.spyOn(console, 'error').mockReturnValue()
  hurry()
  const { store } = testClient()
  plantTalk(store)
  const ask = askOf(store)
  const [member, admin] = ['1001', '1002'].map((accountId) => ({
    accountId,
    accountToken: openSession(store, accountId),
  }))
  const faults: unknown[] = []
  const note = (seconds: number, isFault: boolean, where: string, sent: Sent) => {
    if (isFault || seconds > 1)
      faults.push([where, seconds, bodyOf(sent).slice(0, 1000), log.mock.lastCall])
  }

  const frame = { conversationId: 'seed-bai-fox', message: 'Hi', model: 'a', chatId: '1' }
  const turn = { ...frame, clientTurnId: 'a', language: 'en', rewrite: false }
  const asksForMarked = { ...turn, message: 'Do you remember me?' }
  const { conversationId } = frame
  const marked = { conversationId, chatRole: 'USER', createTime: '', isPinned: true } as const
  for (let nth = 1; nth <= 20; nth++)
    addMessage(store, { ...marked, chatId: `marked-${nth}`, chatMessage: '<'.repeat(39_000) })
  for (const sent of [asksForMarked, ...callsWith(turn, { message: text })])
    for (const query of [{ protocolVersion: '2' }, {}] as Record<string, string>[]) {
      const line = { send: () => {}, end: () => {}, cut: () => {} }
      const caller = { accountId: '1001', language: 'en', isPlainAccount: false } as const
      const peer = chatOf(store).connect(line, caller, query)
      // Only the usual id is exchanged for a fresh number. An odd or long one put in its place is
      // sent as it is.
      const clientTurnId = sent.clientTurnId === 'a' ? String(turns++) : sent.clientTurnId
      log.mockClear()
      const seconds = await timeOf(() => {
        peer.receive(bodyOf({ ...sent, clientTurnId }))
        // A minute of fake time passes inside the measured work, so what a reply does on timers
        // counts too.
        vi.advanceTimersByTime(60_000)
      })
      note(seconds, log.mock.calls.length > 0, 'socket', sent)
    }

  for (const endpoint of inOrder(endpoints)) {
    const send = async (sent: Sent, caller = {}) => {
      let status = 0
      const seconds = await timeOf(async () => ({ status } = await ask(endpoint, sent, caller)))
      // A 401 to the insider means that their session no longer holds. Callers are compared by
      // identity, so a 401 to the empty caller is no fault.
      const isLost =
        status === 401 && caller === insider && !endpoint.path.endsWith('/deleteAccount')
      note(seconds, status >= 500 || isLost, endpoint.path, sent)
    }
    // Whoever is let in gets furthest.
    const insider = endpoint.rules.account === 'admin' ? admin : member
    // For undefined, send falls back to its empty caller. Long texts come from the insider alone.
    const others = callsWith === oddCalls ? [undefined, insider, insider, member, admin] : []
    const callers = [insider, insider, insider, ...others]
    let calls = 0
    for (const sent of callsWith(usualCall(endpoint), endpoint.rules.fields ?? {}))
      await send(sent, callers[calls++ % callers.length])
  }

  expect(faults).toEqual([])
  const purposes = ['reply', 'card', 'picture', 'mod', 'story', 'novel']
  const gifts = store.list(entries).filter((one) => purposes.includes(one.reason) && one.points > 0)
  expect(gifts).toEqual([])
})
