/*
 * Drives a TurnSocket through faked surroundings and fake timers, with no network. The open helper
 * captures the events that the class hands to openSocket, and the tests play the server by calling
 * them. What goes out to the server and what the owner is told are collected in two lists, which
 * the tests compare after moving the time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { SocketEvents } from '@/platform/socket'
import { realClock } from '@/platform/clock'
import type { Surroundings } from './surroundings'
import { TurnSocket, type SocketPurpose } from './turnSocket'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const stream: SocketPurpose = { kind: 'stream', streamId: 's/1', lastEventId: 9 }

/**
 * The service object is shared by reference, so a test that passes the same one to two sockets
 * sees what the first has learned applied to the second.
 */
function open(purpose = stream, service = { answersPings: true }) {
  const sent: string[] = []
  const heard: string[] = []
  let query = ''
  let events!: SocketEvents
  const surroundings = {
    clock: realClock,
    service,
    openSocket(asked: string, given: SocketEvents) {
      query = asked
      events = given
      return {
        // A ping names its type. The empty payload of the tests has none and is noted as a turn.
        send: (text: string) => void sent.push(JSON.parse(text).type ?? 'turn'),
        close: (_code: number, reason: string) => void sent.push(reason),
      }
    },
  }
  const socket = new TurnSocket(purpose, surroundings as unknown as Surroundings, {
    turnSent: () => void heard.push('sent'),
    turnNotSent: () => void heard.push('not sent'),
    frame: (text) => void heard.push(text),
    unanswered: () => void heard.push('unanswered'),
    dropped: () => void heard.push('dropped'),
  })
  return { socket, events, sent, heard, query }
}

test('a socket that does not open in ten seconds is lost', () => {
  const { heard, sent, events } = open()
  vi.advanceTimersByTime(9_999)
  expect(heard).toEqual([])
  // At 10,000 ms the socket is closed and reported as dropped. The open and close that follow find
  // it over, so neither list grows.
  vi.advanceTimersByTime(1)
  events.open()
  events.close(1006, '')
  vi.runAllTimers()
  expect([heard, sent]).toEqual([['dropped'], ['client_close']])
})

test('only a new turn sends a turn, once, and waits for its answer', () => {
  const turn = open({ kind: 'turn', payload: {} as never }, { answersPings: false })
  turn.events.open()
  expect([turn.sent, turn.query]).toEqual([['turn', 'ping'], 'protocolVersion=2'])
  vi.advanceTimersByTime(15_000)
  expect(turn.heard).toEqual(['sent', 'unanswered'])

  const resumed = open()
  resumed.events.open()
  expect(resumed.sent).toEqual([])
  expect(resumed.query).toBe('protocolVersion=2&resumeStreamId=s%2F1&lastEventId=9')
})

test('a service that answers pings loses its line eight seconds after its last word', () => {
  const service = { answersPings: false }
  const { events, sent } = open(stream, service)
  events.open()
  events.message('event: accepted')
  // Only a text that starts with a colon, within three seconds of a ping, counts as a pong. The
  // accepted event before it does not.
  events.message(': pong')
  expect([sent, service]).toEqual([['ping'], { answersPings: true }])

  const next = open(stream, service)
  next.events.open()
  // A frame every 4 seconds keeps the silence under the 5 that would cause a ping.
  for (let second = 0; second < 60; second += 4) {
    vi.advanceTimersByTime(4000)
    next.events.message('event: answer')
  }
  expect(next.sent).toEqual([])
  // The ping goes out 5 seconds after the last frame, and the pong comes 2 seconds later. From
  // that pong it takes 5 seconds to the second ping and 3 more to the loss, 8,000 ms in all.
  vi.advanceTimersByTime(7000)
  next.events.message(': pong')
  vi.advanceTimersByTime(7999)
  expect([next.sent, next.heard.includes('dropped')]).toEqual([['ping', 'ping'], false])
  vi.advanceTimersByTime(1)
  expect(next.heard.at(-1)).toBe('dropped')
})

test('a service that may not know what a ping is has more time to think', () => {
  const { events, heard, sent } = open(stream, { answersPings: false })
  events.open()
  vi.advanceTimersByTime(54_000)
  // One ping on opening, then five at 5, 15, 25, 35 and 45 seconds. At 55 all five are still open,
  // and the line is given up.
  expect([heard, sent]).toEqual([[], Array(6).fill('ping')])
  vi.advanceTimersByTime(1000)
  expect(heard).toEqual(['dropped'])
})

test('a closed socket says nothing more', () => {
  const { socket, events, heard } = open()
  events.open()
  socket.close('next_turn')
  events.message('late')
  events.close(1000, '')
  vi.runAllTimers()
  expect(heard).toEqual([])
})
