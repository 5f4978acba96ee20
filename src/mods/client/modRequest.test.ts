/*
 * Checks how answers are unwrapped, what a refusal tells, when sendOnce treats a failed change as
 * done, and how long an attempt key lives. No request is made: answers and errors are built by
 * hand and given straight to the functions.
 */
import { expect, test } from 'vitest'
import { createModAttemptKey, createModAttemptLifecycle } from './attemptKeys'
import { NoAnswerError } from '@/platform/transfer'
import { checkModResponse, ModRequestError, sendOnce, unwrapModResponse } from './modRequest'

// In the third row data is 0, which is falsy, so the whole body comes back instead of the 0.
test.each([
  ['wrapped', { code: 0, data: { items: [1] } }, { items: [1] }],
  ['bare', { items: [1] }, { items: [1] }],
  ['wrapped nothing', { code: 0, data: 0 }, { code: 0, data: 0 }],
  ['without a body', '', {}],
])('an answer %s', (_, data, payload) => expect(unwrapModResponse({ data })).toEqual(payload))

test('the page of a gateway is no empty list', () =>
  expect(() => unwrapModResponse({ data: '<html>Welcome</html>' })).toThrow())

/**
 * Gives undefined when the answer is accepted, and the purchase test below relies on that.
 */
const refused = (statusCode: number, data?: unknown, expected?: number) => {
  try {
    checkModResponse({ statusCode, data }, expected)
  } catch (error) {
    return error as ModRequestError
  }
}

test('what a refusal tells', () => {
  const data = { enabledVersion: '3' }
  // Waits are rounded up, so 2.1 seconds become 3; a negative or missing wait becomes 0.
  const body = { error: 'Old', errorCode: 'stale', data, retryAfterSeconds: 2.1 }
  const told = { message: 'Old', code: 'stale', statusCode: 409, data, retryAfterSeconds: 3 }
  expect(refused(409, body)).toMatchObject(told)
  expect(refused(500)).toMatchObject({ message: 'MOD request failed', retryAfterSeconds: 0 })
  expect(refused(502, { error: '', message: 'Gone', retryAfterSeconds: -5 })).toMatchObject({
    message: 'Gone',
    retryAfterSeconds: 0,
  })
})

test('a purchase that still runs has not succeeded', () => {
  // 202 lies between 200 and 299 and passes by default. Only an expected status of 200, as
  // purchases ask for, turns it into an error.
  expect(refused(202)).toBeUndefined()
  expect(refused(202, {}, 200)?.statusCode).toBe(202)
})

test('a request keeps its key until it succeeds, whatever else is asked meanwhile', () => {
  const keys = createModAttemptLifecycle('Role add!')
  const first = keys.keyFor('one')
  expect(first).toMatch(/^role_add_-[\da-f]{32}$/)
  expect(keys.keyFor('two')).not.toBe(first)
  expect(keys.keyFor('one')).toBe(first)
  keys.finish('one')
  expect(keys.keyFor('one')).not.toBe(first)
  expect(createModAttemptKey('  ')).toMatch(/^mod-/)
})

/**
 * Undecided, because only the reason 'abort' rules out that the request was carried out.
 */
const lost = new NoAnswerError('network')
/**
 * Decided by its status, yet its code makes sendOnce ask what holds.
 */
const conflict = new ModRequestError({
  statusCode: 409,
  data: { errorCode: 'mod_status_conflict' },
})
/**
 * Neither undecided nor late, so sendOnce rejects without asking, though the row below would
 * answer true.
 */
const banned = new ModRequestError({ statusCode: 403 })

// The columns are the failure of sending, what the question answers or throws, and whether
// sendOnce succeeds.
test.each<[string, Error, boolean | Error, boolean]>([
  ['a lost answer to what was done', lost, true, true],
  ['a lost answer to what was not', lost, false, false],
  ['no answer to either question', lost, lost, false],
  ['a second tap', conflict, true, true],
  ['a refusal', banned, true, false],
])('%s', async (_, failure, holds, succeeds) => {
  const send = () => Promise.reject(failure)
  const ask = async () => {
    if (holds instanceof Error) throw holds
    return holds
  }
  const outcome = sendOnce(send, ask)
  // toBe compares identity: the caller must get the very error that sending raised.
  await (succeeds ? expect(outcome).resolves : expect(outcome).rejects).toBe(
    succeeds ? undefined : failure,
  )
})
