/*
 * Runs the turn reader against a made-up answer, without a network. The helper wraps given lines
 * as a response, starts the read and hands back its promise, so that each test can look at the
 * resolved turn, the rejection or what the listener heard.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { realClock } from '@/platform/clock'
import { readTurn, type TurnListener } from './turnStream'

const request = {
  sessionId: 's',
  userChoice: '',
  userMessage: '',
  lastSeenTurn: 0,
  prefetch: false,
}

/** Reads an answer that consists of these lines. */
function read(
  lines: string[],
  listener: TurnListener = {},
  statusCode = 200,
  signal?: AbortSignal,
) {
  const openTurn = vi.fn(async () => ({
    statusCode,
    header: {},
    text: async () => lines.join('\n'),
    async *lines() {
      yield* lines
    },
  }))
  const turn = readTurn(request, listener, { client: { openTurn }, clock: realClock, signal })
  // The mock is attached to the promise itself, so a test can await the turn and still ask whether
  // the request was made.
  return Object.assign(turn, { openTurn })
}

const result = 'data: {"turnNumber":3,"dialogues":[]}'

beforeEach(() => void vi.useFakeTimers())

test('events reach their listeners in order, and the result ends the stream', async () => {
  const heard: unknown[] = []
  const note =
    (name: string) =>
    (...told: unknown[]) =>
      void heard.push([name, ...told])
  // An event name holds until the next one, across blank lines. The "note" data has both progress
  // and an error, and progress is looked at first, so nothing is thrown. Reading stops at the
  // result, and the late error is never reached.
  const turn = await read(
    [
      'event: status\r',
      'data: {"progress":5,"estimatedMs":900}\r',
      '',
      'event: metadata',
      'data: {"locationId":"shore"}',
      'event: dialogue_batch',
      'data: {"batchIndex":0}',
      'event: note',
      'data: {"progress":9,"error":"not yet"}',
      result,
      'data: {"error":"too late"}',
    ],
    {
      status: note('status'),
      metadata: note('metadata'),
      lines: note('lines'),
      progress: note('progress'),
    },
  )
  expect(turn.turnNumber).toBe(3)
  expect(heard).toEqual([
    ['status', 5, '', 900],
    ['metadata', { locationId: 'shore' }],
    ['lines', []],
    ['progress', 9, ''],
  ])
})

test.each([
  ['an error of the service', ['data: {"error":"No model"}'], 'No model'],
  ['three torn lines in a row', Array(3).fill('data: {'), '3 unreadable'],
  ['an end without a result', ['event: metadata'], 'ended unexpectedly'],
])('%s rejects', async (_, lines, message) => {
  await expect(read(lines)).rejects.toThrow(message)
})

test('two torn lines are forgiven', async () => {
  const torn = ['data: {', 'data: {']
  // Four lines are torn, but the readable "{}" between them sets the count back to 0, so it never
  // gets to three. Having no turn number, "{}" doesn't end the stream either.
  expect(await read([...torn, 'data: {}', ...torn, result])).toMatchObject({ turnNumber: 3 })
})

test('a refusal brings what is missing along', async () => {
  const refusal = { statusCode: 403, body: { currentScore: 1, requiredScore: 2 } }
  await expect(read([JSON.stringify(refusal.body)], {}, 403)).rejects.toMatchObject(refusal)
})

test('nothing is sent for a reader who has left', async () => {
  // The signal is aborted before the read starts, and the reader checks it before it opens the
  // turn.
  const turn = read([result], {}, 200, AbortSignal.abort())
  await expect(turn).rejects.toMatchObject({ name: 'AbortError' })
  expect(turn.openTurn).not.toHaveBeenCalled()
})
