import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { SocketEvents } from '@/platform/socket'
import { realClock } from '@/platform/clock'
import type { Surroundings } from './surroundings'
import { TurnSocket, type SocketPurpose } from './turnSocket'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function open(purpose: SocketPurpose = { kind: 'stream', streamId: 's/1', lastEventId: 9 }) {
  const sent: string[] = []
  const heard: string[] = []
  let query = ''
  let events!: SocketEvents
  const surroundings = {
    clock: realClock,
    openSocket(asked: string, given: SocketEvents) {
      query = asked
      events = given
      return {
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
  vi.advanceTimersByTime(1)
  events.open()
  events.close(1006, '')
  vi.runAllTimers()
  expect([heard, sent]).toEqual([['dropped'], ['client_close']])
})

test('only a new turn sends a turn, once, and waits for its answer', () => {
  const turn = open({ kind: 'turn', payload: {} as never })
  turn.events.open()
  expect([turn.sent, turn.query]).toEqual([['turn'], 'protocolVersion=2'])
  vi.advanceTimersByTime(15_000)
  expect(turn.heard).toEqual(['sent', 'unanswered'])

  const resumed = open()
  resumed.events.open()
  expect(resumed.sent).toEqual([])
  expect(resumed.query).toBe('protocolVersion=2&resumeStreamId=s%2F1&lastEventId=9')
})

test.each([
  ['speaks', 5, 60, []],
  ['has answered a ping', 12, 50, ['ping', 'ping', 'client_close']],
  ['never answers', 0, 60, [...Array(5).fill('ping'), 'client_close']],
])('a server that %s', (_, answersFor, seconds, sent) => {
  const { events, sent: frames } = open()
  events.open()
  for (let second = 1; second <= seconds; second++) {
    vi.advanceTimersByTime(1000)
    const speaks = answersFor === 5 ? second % 5 === 0 : second === answersFor
    if (speaks) events.message(': pong')
  }
  expect(frames).toEqual(sent)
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
