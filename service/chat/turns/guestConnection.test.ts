/*
 * Guests talk to a shared chat through fake sockets, and the tests compare the frames they are
 * sent with the messages that the store keeps. Before each test comes a new service with one
 * conversation and a writer that says "Good " and "evening." by a test clock. Replies move on only
 * when a test advances that clock, so each step can look at a reply at a chosen moment.
 */
import { memoryUsage } from 'node:process'
import { beforeEach, expect, test } from 'vitest'
import type { WebSocket } from 'ws'
import { messages } from '../message'
import type { Writer } from '../writer/writer'
import { collectGarbage } from '../../testing/collectGarbage'
import { TestClock, TestService, writerOf } from '../../testing/TestService'
import { lineOf } from './chatSocket'
import type { SocketLine } from './stream'

let clock: TestClock
let service: TestService
let conversationId: string
let frames: string[]

/**
 * The default line looks up `frames` at each send, so a test may put a new array there midway and
 * see only what comes after.
 */
function connect(
  line: SocketLine = { send: (frame) => void frames.push(frame), end() {}, cut() {} },
) {
  const guest = service.chat.connect(line, { language: 'en', isPlainAccount: false }, {})
  const say = (message: string, to = conversationId) =>
    guest.receive(JSON.stringify({ conversationId: to, message, model: 'any', accountId: '' }))
  return { say, leave: () => guest.closed() }
}

beforeEach(() => {
  clock = new TestClock()
  service = new TestService({ clock, writer: writerOf(clock, ['Good ', 'evening.']) })
  Object.assign(service, { account: undefined })
  conversationId = service.converse()
  frames = []
})

/**
 * The store lists the newest message first. Reversed, the list starts with the message that stood
 * there before the guest spoke, which `slice(1)` drops.
 */
const history = () =>
  service.store
    .list(messages, { owner: conversationId })
    .reverse()
    .slice(1)
    .map(({ chatMessage }) => chatMessage)

test('a guest’s reply comes in plain events, without ids, and costs nobody anything', () => {
  connect().say('Hello?')
  clock.advance(1000)
  const chatId = service.store.list(messages, { owner: conversationId })[0]!.chatId
  expect(frames[0]).toMatch(/^event: messageMeta\n/)
  // The exact match also shows that no id line is sent. The newest stored message is the reply, so
  // its `chatId` is the name told here.
  expect(frames[1]).toBe(`event: flowNodeStatus\ndata: {"name":"${chatId}"}\n`)
  expect(frames[2]).toMatch(/^event: answer\ndata: \{"choices":\[\{"delta":\{"content":"Good "/)
  expect(frames.at(-1)).toBe('event: answer\ndata: [DONE]\n')
  expect(history()).toEqual(['Hello?', 'Good evening.'])
})

test('a guest hears that a slow reply still comes, or would ask for it again', () => {
  const write = writerOf(clock, ['Good evening.'])
  const writer: Writer = (task, pen) => clock.after(200_000, () => void write(task, pen))
  service = Object.assign(new TestService({ clock, writer }), { account: undefined })
  conversationId = service.converse()
  connect().say('Hello?')
  clock.advance(199_000)
  // A notice comes every 10,000 ms until the first word: at 199,000 that makes 19, after the
  // `messageMeta` that `slice(1)` drops.
  expect(frames.slice(1)).toEqual(Array(19).fill('event: waiting\ndata: {}\n'))
})

test('what is said during a reply waits for its end, also on another socket', () => {
  const left = connect()
  left.say('One')
  // By now the first reply has begun but not ended, so the message from the new socket finds it
  // under way and has to wait.
  clock.advance(60)
  left.leave()
  connect().say('Two')
  clock.advance(2000)
  expect(history()).toEqual(['One', 'Good evening.', 'Two', 'Good evening.'])
})

test('a guest who reads slowly hears one reply to its end before the next one begins', () => {
  const unread: (() => void)[] = []
  const socket = {
    /** A single frame fills the socket. */
    get bufferedAmount() {
      // Each unread frame counts as 1 MiB, and its `written` callback runs only when the test
      // takes it from the list.
      return unread.length * 2 ** 20
    },
    send: (frame: string, written: () => void) =>
      unread.push(() => {
        frames.push(frame)
        written()
      }),
  }
  const { say } = connect(lineOf(socket as unknown as WebSocket))
  for (const message of ['One', 'Two']) {
    say(message)
    clock.advance(2000)
  }
  expect(history()).toEqual(['One', 'Good evening.', 'Two', 'Good evening.'])
  expect(frames).toEqual([])
  // Reading one frame can let the next be sent, so the loop goes on until no more arrive.
  while (unread.length) unread.shift()!()
  // A frame with text yields its content, `[DONE]` yields `undefined` as its group stays empty,
  // and other frames yield null and are filtered out.
  const told = frames.map((frame) => /"content":"(.*?)"|\[DONE\]/.exec(frame)).filter(Boolean)
  const reply = ['Good ', 'evening.', undefined]
  expect(told.map((found) => found![1])).toEqual([...reply, ...reply])
})

test('one message waits on each socket, as long as that is open', () => {
  const [first, second, left] = [connect(), connect(), connect()]
  first.say('One')
  // The first socket waits too, for its own reply. From here on each of the three holds one
  // message, so whatever else the second says is refused.
  for (const { say } of [first, second, left]) say('Next')
  frames = []
  for (let more = 0; more < 3; more++) second.say('More')
  expect(frames).toEqual(Array(3).fill(expect.stringContaining('"operation_in_progress"')))
  left.leave()
  clock.advance(50)
  expect(history()).toEqual(['One'])
  clock.advance(2000)
  const answered = ['Next', 'Good evening.']
  // Two of the three waiting messages are answered, one after the other. The third went when its
  // socket closed.
  expect(history()).toEqual(['One', 'Good evening.', ...answered, ...answered])
})

test('of a message that waits, nothing is kept but what the chat reads', async () => {
  connect().say('One')
  const line = { send() {}, end() {}, cut() {} }
  // As JSON, each empty object takes three characters with its comma, about 180,000 for a frame.
  // Parsed, they would take far more, so 20 kept frames would exceed the limit below.
  const more = Array(60_000).fill({})
  const text = JSON.stringify({ conversationId, message: 'Next', more })
  await collectGarbage()
  const before = memoryUsage().heapUsed
  const guests = Array.from({ length: 20 }, () =>
    service.chat.connect(line, { language: 'en', isPlainAccount: false }, {}),
  )
  for (const guest of guests) guest.receive(text)
  await collectGarbage()
  expect(memoryUsage().heapUsed - before).toBeLessThan(20 * text.length)
  // Closing drops the waiting messages, so it has to come after the measurement.
  for (const guest of guests) guest.closed()
})

test('a failure ends the reply once, and what it left unanswered leaves no trace', () => {
  service.chat.troubles.push({ side: 'writer', kind: 'fail', errorType: 'timeout', after: 0 })
  const { say } = connect()
  say('Hello?')
  say('Hello?', 'unknown')
  expect(history()).toEqual([])
  // The first message gives `messageMeta` and one error, with no `[DONE]` after it. The second
  // error refuses the unknown conversation.
  expect(frames.map((frame) => frame.split('\n')[0])).toEqual([
    'event: messageMeta',
    'event: error',
    'event: error',
  ])
})

test('a reply that a restart breaks off stands as far as it was written, or its message goes too', () => {
  const { say } = connect()
  say('Hello?')
  service.restart()
  expect(history()).toEqual([])
  connect().say('Hello?')
  // "Good " is written by now, but the timed draft is due only 1000 ms after it, so the text has
  // to be stored as the chat closes.
  clock.advance(60)
  service.chat.close()
  service.restart()
  expect(history()).toEqual(['Hello?', 'Good '])
})
