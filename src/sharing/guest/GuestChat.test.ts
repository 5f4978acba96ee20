/*
 * Drives the guest chat without a network: the tests play the service by calling the handlers that
 * the chat gave to its socket, and move the time by hand. The chat writes into the same rows array
 * that the tests read, while messages sent and outcomes are collected beside it. A new chat is
 * connected before each test, but its socket isn't open and no conversation has started, so each
 * test chooses the order of these two.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { realClock } from '@/platform/clock'
import type { SocketEvents } from '@/platform/socket'
import { GuestChat, type GuestRow } from './GuestChat'

let rows: GuestRow[]
let sockets: (SocketEvents & { sent: string[] })[]
let failures: string[]
let chat: GuestChat

beforeEach(() => {
  vi.useFakeTimers()
  rows = []
  sockets = []
  failures = []
  chat = new GuestChat(rows, {
    clock: realClock,
    openSocket(events) {
      const sent: string[] = []
      sockets.push({ ...events, sent })
      return { send: (text) => void sent.push(JSON.parse(text).message), close() {} }
    },
    payload: (message) => ({ message }),
    pictures: () => ({ role: '', user: '' }),
    changed() {},
    finished: (reply) => void failures.push(`finished ${reply}`),
    failed: (what) => void failures.push(what),
    conversationLost: () => void failures.push('conversation'),
  })
  chat.connect()
  // Vitest runs the returned function after each test.
  return () => vi.useRealTimers()
})

/**
 * Speaks through the newest socket unless told otherwise. A string such as [DONE] goes out as it
 * is, not as JSON.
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
  // An open socket isn't enough: nothing is sent before there is a conversation.
  expect(sockets[0]!.sent).toEqual([])
  chat.start()
  expect(sockets[0]!.sent).toEqual(['One'])
  hear('flowNodeStatus', { name: 'a1' })
  hearWords('Well')
  chat.say('Three')
  hearWords(', yes')
  // The reply is found by its id, not as the last row, so its second piece lands above the
  // messages that wait.
  expect(shown()).toEqual(['U One', 'Well, yes', 'U Two…', 'U Three…'])
  hear('answer', '[DONE]')
  reply('a2', 'Also')
  reply('a3', 'And')
  expect(shown()).toEqual(['U One', 'Well, yes', 'U Two', 'Also', 'U Three', 'And'])
  expect(sockets[0]!.sent).toEqual(['One', 'Two', 'Three'])
})

// Each piece of text replaces the row by a changed copy, which must carry over the block attached
// in between.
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

test.each([
  ['an error', () => hear('error', { message: 'No' })],
  ['a lost socket', () => sockets[0]!.close(1006, '')],
  ['a long silence', () => vi.advanceTimersByTime(90_000)],
])('%s ends the reply: an empty row goes, a begun one stays', (_, end) => {
  for (const words of ['', 'Well']) {
    // Emptied in place, since the chat holds this very rows array; the next socket becomes number
    // 0 again.
    rows.length = sockets.length = failures.length = 0
    // While the chat still has a socket, connecting would do nothing.
    chat.leave()
    chat.connect()
    sockets[0]!.open()
    chat.start()
    chat.say('One')
    if (words) hearWords(words)
    end()
    expect(shown()).toEqual(words ? ['U One', 'Well'] : ['U One'])
    expect(rows.some(({ chatLoading }) => chatLoading)).toBe(false)
    expect(failures).toEqual(['reply'])
  }
})

test('without a connection messages wait, and go out in order when there is one', () => {
  chat.start()
  // Nothing waits yet, so this loss is neither reported nor followed by a retry.
  sockets[0]!.close(1006, '')
  // Saying something opens socket 1 at once; the second message finds it already there and opens
  // no other.
  chat.say('One')
  chat.say('Two')
  sockets[1]!.close(1006, '')
  expect(failures).toEqual(['connection'])
  // The pause before the retry, after which socket 2 is opened.
  vi.advanceTimersByTime(3000)
  sockets[2]!.open()
  reply('a1', 'Well')
  reply('a2', 'Also')
  expect(shown()).toEqual(['U One', 'Well', 'U Two', 'Also'])
})

test('what an earlier socket still says belongs to no later reply', () => {
  chat.start()
  sockets[0]!.open()
  chat.say('One')
  // With a reply running, the socket isn't replaced at once but gets 4 seconds to prove itself.
  chat.reconnect()
  chat.say('Two')
  // The silence ends the first reply and drops the socket; 3 seconds later the waiting message
  // brings a new one.
  vi.advanceTimersByTime(4000)
  vi.advanceTimersByTime(3000)
  sockets[1]!.open()
  hear('answer', { choices: [{ delta: { content: 'late' } }] }, sockets[0])
  expect(shown()).toEqual(['U One', 'U Two', '…'])
})

test('a conversation that is gone takes no message with it', () => {
  chat.start()
  sockets[0]!.open()
  chat.say('One')
  hear('error', { error_type: 'conversation_stale' })
  // The empty reply row is gone and the message is marked as unsent again, with no failed reply
  // reported.
  expect([shown(), failures]).toEqual([['U One…'], ['conversation']])
  chat.start()
  // The socket outlives the conversation, so the message goes out again on the same one.
  expect(sockets[0]!.sent).toEqual(['One', 'One'])
})
