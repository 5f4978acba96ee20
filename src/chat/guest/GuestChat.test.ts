/*
 * Plays both the service and the page around one GuestChat, to pin down what becomes of messages
 * and replies when connections break, replies stall or another tab reports its rows. The tests
 * speak through `chat`, answer through a socket or through `record`, and let time pass on faked
 * timers. The outcome is read from `rows`, which the chat changes in place, and from `failures`,
 * which also notes finished replies. A message goes out only when a socket is open and `start` has
 * been called, in either order.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { realClock } from '@/platform/clock'
import type { SocketEvents } from '@/platform/socket'
import type { Recorded } from './fateOf'
import { GuestChat, type GuestRow } from './GuestChat'

let rows: GuestRow[]
let sockets: (SocketEvents & { sent: string[] })[]
let failures: string[]
/** What a reload would show. */
let kept: string[]
let chat: GuestChat
/** Newest first; nothing while the service can't be reached. */
let record: Recorded[] | undefined

beforeEach(() => {
  vi.useFakeTimers()
  rows = []
  sockets = []
  failures = []
  record = []
  chat = new GuestChat(rows, {
    clock: realClock,
    // Each connection adds an entry, so the length of `sockets` tells how often the chat has
    // connected. The events are kept with it, which lets a test open, close or speak through an
    // earlier socket, too.
    openSocket(events) {
      const sent: string[] = []
      sockets.push({ ...events, sent })
      return { send: (text) => void sent.push(JSON.parse(text).message), close() {} }
    },
    payload: (message) => ({ message }),
    pictures: () => ({ role: '', user: '' }),
    changed: () => void (kept = shown()),
    finished: ({ content }) => void failures.push(`finished ${content}`),
    readRecord: async () => record,
    giveBack: (message) => void failures.push(`back ${message}`),
    replyFailed: (errorType) => void failures.push(errorType || 'reply'),
    connectionFailed: () => void failures.push('connection'),
    conversationLost: () => void failures.push('conversation'),
  })
  chat.connect()
  return () => vi.useRealTimers()
})

/**
 * Speaks through the newest socket unless told otherwise. A string goes out as it is, because
 * `[DONE]` would gain quotes as JSON.
 */
const hear = (event: string, data: object | string, socket = sockets.at(-1)!) =>
  socket.message(
    `event: ${event}\ndata: ${typeof data === 'string' ? data : JSON.stringify(data)}\n`,
  )
const hearWords = (content: string) => hear('answer', { choices: [{ delta: { content } }] })

/** "U" for the user's rows, "…" for what waits. */
const shown = () =>
  rows.map(
    ({ type, content, isUnsent, chatLoading }) =>
      `${type ? 'U ' : ''}${content}${isUnsent || chatLoading ? '…' : ''}`,
  )

function reply(id: string, words: string) {
  hear('flowNodeStatus', { name: id })
  hearWords(words)
  hear('answer', '[DONE]')
}

test('what is said in haste stands there at once and is answered in its turn', () => {
  chat.say('One')
  chat.say('Two')
  expect(shown()).toEqual(['U One…', 'U Two…'])
  sockets[0]!.open()
  // An open socket alone sends nothing; the messages wait for `start`, and then only the first
  // goes out.
  expect(sockets[0]!.sent).toEqual([])
  chat.start()
  expect(sockets[0]!.sent).toEqual(['One'])
  hear('flowNodeStatus', { name: 'a1' })
  hearWords('Well')
  chat.say('Three')
  hearWords(', yes')
  // The rest of the reply joins its own row, though newer messages already stand below it.
  expect(shown()).toEqual(['U One', 'Well, yes', 'U Two…', 'U Three…'])
  hear('answer', '[DONE]')
  reply('a2', 'Also')
  reply('a3', 'And')
  expect(shown()).toEqual(['U One', 'Well, yes', 'U Two', 'Also', 'U Three', 'And'])
  expect(sockets[0]!.sent).toEqual(['One', 'Two', 'Three'])
})

test('passes stay under their reply while it is written on', () => {
  chat.start()
  sockets[0]!.open()
  chat.say('One')
  hear('flowNodeStatus', { name: 'a1' })
  hearWords('Well')
  hear('passBlock', { outcome: 'ok', payload: 'Rain', usageRef: 'r1' })
  hearWords(', yes')
  hear('answer', '[DONE]')
  expect(rows[1]).toMatchObject({ id: 'a1', content: 'Well, yes', chatFinish: true })
  expect(rows[1]!.passBlocks).toHaveLength(1)
})

test('an error ends the reply: a begun one stays, a message without a word in answer is given back', () => {
  sockets[0]!.open()
  chat.start()
  chat.say('One')
  hear('error', { error_type: 'insufficient_credits' })
  // No word had come, so the message leaves the rows and what was kept of them. It is given back
  // before the failure is told.
  expect([shown(), kept, failures]).toEqual([[], [], ['back One', 'insufficient_credits']])
  chat.say('Two')
  hearWords('Well')
  hear('error', { message: 'No' })
  expect(shown()).toEqual(['U Two', 'Well'])
  expect(rows[1]!.chatFinish).toBe(true)
})

const sent = { chatId: 'u1', chatRole: 'USER', chatMessage: 'One' }
const answer = { chatId: 'a1', chatRole: 'AI', chatMessage: 'Well, yes' }

/** What a reload leaves: the same rows, and nothing that listens. */
function reload() {
  chat.leave()
  chat = new GuestChat(rows, chat.world)
  chat.connect()
  chat.start()
}

test.each([
  ['the socket is lost', () => sockets[0]!.close(1006, '')],
  ['nothing more comes', () => vi.advanceTimersByTimeAsync(90_000)],
  ['the page is loaded anew', reload],
])('a reply is read from the record when %s', async (_, breakOff) => {
  for (const words of ['', 'Well']) {
    // Emptied in place, since the chat holds this very array; a new one would leave the test
    // looking at rows that the chat doesn't use.
    rows.length = sockets.length = 0
    chat.leave()
    chat.connect()
    sockets[0]!.open()
    chat.start()
    chat.say('One')
    if (words) hearWords(words)
    // The service has the message but no answer yet. So the chat waits for the reply and holds
    // back 'Two', without sending 'One' again.
    record = [sent]
    await breakOff()
    chat.say('Two')
    await vi.advanceTimersByTimeAsync(30_000)
    expect(shown()).toEqual(['U One', `${words}…`, 'U Two…'])
    // Ten minutes without a readable record must not end the wait.
    record = undefined
    await vi.advanceTimersByTimeAsync(600_000)
    record = [answer, sent]
    await vi.advanceTimersByTimeAsync(2000)
    sockets.at(-1)!.open()
    expect(shown()).toEqual(['U One', 'Well, yes', 'U Two', '…'])
    expect(sockets.at(-1)!.sent).toEqual(['Two'])
    expect(failures).toContain('finished Well, yes')
  }
})

test('a reply that is said to come is waited for', async () => {
  chat.start()
  sockets[0]!.open()
  chat.say('One')
  // Each sign of life comes 60 seconds after the last, short of the 90 silent seconds that count
  // as a break above. Nine such minutes pass on the first socket.
  for (let minute = 1; minute <= 9; minute++) {
    await vi.advanceTimersByTimeAsync(60_000)
    hear('waiting', {})
  }
  reply('a1', 'Well')
  expect([shown(), sockets.length]).toEqual([['U One', 'Well'], 1])
})

test('a slow reply comes to its end after a look away', async () => {
  chat.start()
  sockets[0]!.open()
  chat.say('One')
  chat.reconnect()
  await vi.advanceTimersByTimeAsync(10_000)
  hear('waiting', {})
  record = [sent]
  await vi.advanceTimersByTimeAsync(80_000)
  expect(sockets).toHaveLength(1)
  chat.reconnect()
  await vi.advanceTimersByTimeAsync(600_000)
  expect([shown(), failures]).toEqual([['U One', '…'], []])
  record = [answer, sent]
  await vi.advanceTimersByTimeAsync(2000)
  expect([shown(), failures]).toEqual([['U One', 'Well, yes'], ['finished Well, yes']])
})

test('a message that never arrived goes out again, one that nobody answers is given back', async () => {
  sockets[0]!.open()
  chat.start()
  chat.say('One')
  sockets[0]!.close(1006, '')
  await vi.advanceTimersByTimeAsync(5000)
  sockets[1]!.open()
  // The record was still empty when the first socket closed, which shows that 'One' never arrived.
  // Below, the record does hold it, so it isn't sent a third time but given back after a wait of
  // over half an hour.
  expect(sockets[1]!.sent).toEqual(['One'])
  record = [sent]
  sockets[1]!.close(1006, '')
  await vi.advanceTimersByTimeAsync(1_900_000)
  expect([shown(), failures]).toEqual([[], ['back One', 'reply']])
})

test('without a connection messages wait, and go out in order when there is one', () => {
  chat.start()
  sockets[0]!.close(1006, '')
  chat.say('One')
  chat.say('Two')
  sockets[1]!.close(1006, '')
  // Two sockets have failed by now, yet there is one report, and both messages still wait.
  expect(failures).toEqual(['connection'])
  vi.advanceTimersByTime(3000)
  sockets[2]!.open()
  reply('a1', 'Well')
  reply('a2', 'Also')
  expect(shown()).toEqual(['U One', 'Well', 'U Two', 'Also'])
})

test('what an earlier socket still says belongs to no later reply', async () => {
  chat.start()
  sockets[0]!.open()
  chat.say('One')
  chat.reconnect()
  chat.say('Two')
  record = [answer, sent]
  await vi.advanceTimersByTimeAsync(12_000)
  sockets[1]!.open()
  // The first socket is named here because `hear` would otherwise take the newest, whose reply is
  // the one that must stay untouched.
  hear('answer', { choices: [{ delta: { content: 'late' } }] }, sockets[0])
  expect(shown()).toEqual(['U One', 'Well, yes', 'U Two', '…'])
})

test('a conversation that is gone takes no message with it', () => {
  chat.start()
  sockets[0]!.open()
  chat.say('One')
  hear('error', { error_type: 'conversation_stale' })
  // Unlike after other errors, the message stays in its row and waits. The next `start` sends it
  // again, hence 'One' twice on the same socket.
  expect([shown(), failures]).toEqual([['U One…'], ['conversation']])
  chat.start()
  expect(sockets[0]!.sent).toEqual(['One', 'One'])
})

test('what another tab has said stands here, too, and what is under way goes on', () => {
  chat.start()
  sockets[0]!.open()
  chat.say('One')
  const there: GuestRow[] = [
    { id: 'u0', type: 1, content: 'There' },
    { id: 'a0', type: 0, content: 'Yes', chatFinish: true },
  ]
  // Taken before the reply has any words, so the rows handed over below are behind what this tab
  // has heard.
  const copy = [...rows]
  hear('flowNodeStatus', { name: 'a1' })
  hearWords('Well')
  chat.say('Two')
  chat.takeOver([...copy, ...there])
  expect(shown()).toEqual(['U One', 'Well', 'U There', 'Yes', 'U Two…'])
  chat.takeOver(there)
  // The other tab's rows lack 'One' altogether. The exchange under way is kept and moves behind
  // them, and the unsent message stays last.
  expect(shown()).toEqual(['U There', 'Yes', 'U One', 'Well', 'U Two…'])
  hear('answer', '[DONE]')
  reply('a2', 'Also')
  expect(shown().slice(2)).toEqual(['U One', 'Well', 'U Two', 'Also'])
  chat.takeOver([...rows, ...there])
  expect(shown().slice(-2)).toEqual(['U There', 'Yes'])
})

const begun: GuestRow[] = [
  { id: 'u1', type: 1, content: 'One' },
  { id: 'reply-u1', type: 0, content: '', chatLoading: true },
]

test('a reply that another tab hears no more is read from the record', async () => {
  chat.start()
  sockets[0]!.open()
  chat.takeOver(begun)
  record = [answer, sent]
  await vi.advanceTimersByTimeAsync(10_000)
  chat.takeOver(begun)
  await vi.advanceTimersByTimeAsync(10_000)
  // Twenty seconds have passed, but only ten since the rows were last taken over: each takeover
  // starts the wait afresh. Two seconds later the record is read.
  expect(shown()).toEqual(['U One', '…'])
  await vi.advanceTimersByTimeAsync(2000)
  expect([shown(), sockets[0]!.sent]).toEqual([['U One', 'Well, yes'], []])
})

test('a message that another tab has given back does not go out again', async () => {
  rows.push(...begun)
  record = [sent]
  chat.start()
  sockets[0]!.open()
  await vi.advanceTimersByTimeAsync(10_000)
  record = []
  // The row is gone, and with it the wait for its reply. An empty record would otherwise mean that
  // 'One' never arrived and must be sent again.
  chat.takeOver([])
  chat.say('Two')
  await vi.advanceTimersByTimeAsync(10_000)
  expect([shown(), sockets[0]!.sent]).toEqual([['U Two', '…'], ['Two']])
})

test('of two replies that both go on elsewhere the first is awaited first', async () => {
  const later: GuestRow[] = [
    { id: 'u2', type: 1, content: 'Two' },
    { id: 'reply-u2', type: 0, content: '', chatLoading: true },
  ]
  rows.push(...begun, ...later)
  record = [sent]
  chat.start()
  sockets[0]!.open()
  await vi.advanceTimersByTimeAsync(10_000)
  chat.takeOver([...begun, ...later])
  expect(shown()).toEqual(['U One', '…', 'U Two', '…'])
  const sentLater = { chatId: 'u2', chatRole: 'USER', chatMessage: 'Two' }
  // Newest first, so each answer stands before its message. Both replies are found within 14
  // seconds, each under its own message, and nothing is sent.
  record = [{ chatId: 'a2', chatRole: 'AI', chatMessage: 'Also' }, sentLater, answer, sent]
  await vi.advanceTimersByTimeAsync(14_000)
  expect(shown()).toEqual(['U One', 'Well, yes', 'U Two', 'Also'])
  expect(sockets[0]!.sent).toEqual([])
})
