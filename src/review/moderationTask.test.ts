/*
 * Runs submitWithPolling and verdictLeft against mocked HTTP calls, a localStorage kept in a map
 * and a clock that never really waits. Unless a test says otherwise, a submission is answered with
 * 202 and task t1, and the test scripts the reads that follow. Mocks, stored keys and counted
 * waits are shared, so they are reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import type { Clock } from '@/platform/clock'
import { storage } from '@/platform/storage'
import { submitWithPolling, verdictLeft } from './moderationTask'

const url = '/ai/character/role/create'
const request = vi.spyOn(http, 'request')
const get = vi.spyOn(http, 'get')
vi.spyOn(console, 'warn').mockReturnValue()

const kept = new Map<string, string>()
vi.stubGlobal('localStorage', {
  getItem: (key: string) => kept.get(key) ?? null,
  setItem: (key: string, value: string) => kept.set(key, value),
  removeItem: (key: string) => kept.delete(key),
})

/** Every wait ends at once, and is counted. */
const waits: number[] = []
const clock: Clock = {
  now: () => 0,
  after(milliseconds, work) {
    waits.push(milliseconds)
    queueMicrotask(work)
    return () => {}
  },
}
/**
 * The type never fits wherever an answer is expected, so one helper serves both mocks.
 */
const answer = (statusCode: number, data: object | string = {}) => ({ statusCode, data }) as never
const pending = () => storage.get('pending_moderation_task')

beforeEach(() => {
  waits.length = 0
  kept.clear()
  // A reset also drops scripted answers that were not used up, which would otherwise reach the
  // next test.
  request.mockReset().mockResolvedValue(answer(202, { taskId: 't1' }))
  get.mockReset()
})

test('a task is asked for until it has a result, which may be a refusal', async () => {
  get
    .mockResolvedValueOnce(answer(202))
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(answer(502))
    .mockResolvedValueOnce(answer(200, '<h1>Welcome</h1>'))
    .mockResolvedValueOnce(answer(400, { canPublishAsNSFW: true }))
  const result = submitWithPolling(url, { data: { roleName: 'Mei' } }, clock)
  await expect(result).resolves.toEqual({ canPublishAsNSFW: true })
  // The 202 gives the wait of 2000. The lost connection, the 502 and the page of HTML give 5000
  // each. The fifth read ends the task, so no wait follows it.
  expect(waits).toEqual([2000, 5000, 5000, 5000])
  expect(pending()).toBeUndefined()
})

test('equal requests are one while they run, and carry the same key later', async () => {
  get.mockResolvedValue(answer(200, { moderation: 'published' }))
  const send = (roleName: string) => submitWithPolling(url, { data: { roleName } }, clock)
  // The two equal calls share one request and the third has its own. By the last call the first
  // run is forgotten, which makes three requests in all.
  await Promise.all([send('Mei'), send('Mei'), send('Bai')])
  await send('Mei')
  const keys = request.mock.calls.map(([{ header }]) => header!['X-Idempotency-Key'])
  expect(keys).toHaveLength(3)
  // The key is a hash of endpoint and body alone, so sending the same body later repeats it.
  expect(keys[2]).toBe(keys[0])
  expect(keys[1]).not.toBe(keys[0])
  expect(keys[0]).toMatch(/^sha1:[\da-f]{40}$/)
})

test('a verdict that comes after the app was closed is heard on the next visit, and by no guest', async () => {
  storage.set('pending_moderation_task', { taskId: 't0' })
  get.mockResolvedValueOnce(answer(202)).mockResolvedValue(answer(400, { moderation: 'rejected' }))
  // Without an accountId nothing is read, so the scripted 202 is still there for the next call.
  // That call polls twice and removes the note, which leaves the third with nothing to follow.
  expect(await verdictLeft(clock)).toBeUndefined()
  storage.set('accountId', '7')
  expect(await verdictLeft(clock)).toEqual({ moderation: 'rejected' })
  expect(await verdictLeft(clock)).toBeUndefined()
})

test.each([
  { code: 'TASK_EXPIRED', read: answer(404), isKept: false },
  { code: 'TASK_FORBIDDEN', read: answer(403), isKept: true },
  { code: 'TASK_ORPHANED', read: answer(500, { status: 'orphaned' }), isKept: false },
  { code: 'TASK_TIMEOUT', read: answer(202), isKept: true },
])('a task ends as $code', async ({ code, read, isKept }) => {
  get.mockResolvedValue(read)
  await expect(submitWithPolling(url, {}, clock)).rejects.toMatchObject({ code })
  // Only an expired or orphaned task is struck from the device. After a refusal or a timeout the
  // note stays, and a later visit can ask again.
  expect(!!pending()).toBe(isKept)
  if (code === 'TASK_TIMEOUT') expect(get).toHaveBeenCalledTimes(210)
})

test.each([
  { code: 'SUBMIT_ERROR', sent: answer(409, { error: 'Changed' }) },
  { code: 'SERVER_RESPONSE_INVALID', sent: answer(202) },
])('without a task the call ends as $code', async ({ code, sent }) => {
  request.mockResolvedValue(sent)
  await expect(submitWithPolling(url, {}, clock)).rejects.toMatchObject({ code })
  // Both calls fail before there is a task to follow.
  expect(get).not.toHaveBeenCalled()
})
