/*
 * Checks when the guidelines must be shown, with http mocked and a fresh in-memory store for each
 * case. An acknowledgement is kept in the store under a key for the account and also sent to the
 * service, and the tests follow it through both.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import { memoryStorage } from '@/platform/storage'
import { acknowledge, mustAcknowledge, policyAckStorageKey } from './acknowledgement'

vi.mock('@/api/http', () => ({ http: { get: vi.fn(), post: vi.fn() } }))
const { get, post } = vi.mocked(http)
const answer = (data: object) => ({ statusCode: 200, header: {}, data }) as never
beforeEach(() => {
  get.mockReset()
  post.mockReset()
})

test('the key names the account by a digest', () => {
  const start = 'vx:policy-ack:card_review_guidelines:2026-07-02:'
  expect(policyAckStorageKey('abc')).toBe(`${start}u_3772q3`)
  expect(policyAckStorageKey('')).toBe(`${start}guest`)
})

// The flag counts at the top level or under `data`, but only as the boolean true: the string
// 'true' still shows the guidelines.
test.each([
  [{ data: { acknowledged: true } }, false],
  [{ acknowledged: true, ackAt: 'yesterday' }, false],
  [{ acknowledged: 'true' }, true],
  [{}, true],
])('the service answers %j: the guidelines must show %s', async (known, must) => {
  get.mockResolvedValue(answer(known))
  expect(await mustAcknowledge('abc', memoryStorage())).toBe(must)
})

test('what was acknowledged offline reaches the service with the next check', async () => {
  const store = memoryStorage()
  // Only the first post fails, and `acknowledge` must resolve all the same.
  post.mockRejectedValueOnce(new Error('offline'))
  await acknowledge('abc', store)
  post.mockResolvedValue(answer({ acknowledged: true }))
  expect(await mustAcknowledge('abc', store)).toBe(false)
  // One post came from `acknowledge`, the other from the check that made up for it.
  expect(post).toHaveBeenCalledTimes(2)
  await mustAcknowledge('abc', store)
  // Once the service has it, a further check sends nothing at all.
  expect([post.mock.calls.length, get.mock.calls.length]).toEqual([2, 0])
})

test('what a guest acknowledged counts for the account that signs in', async () => {
  const store = memoryStorage()
  expect(await mustAcknowledge('', store)).toBe(true)
  await acknowledge('', store)
  // There is no account to send it for yet, so it stays in the store.
  expect(post).not.toHaveBeenCalled()
  post.mockResolvedValue(answer({ acknowledged: true }))
  expect(await mustAcknowledge('abc', store)).toBe(false)
  // The guest's acknowledgement now stands under the account's own key, marked as known to the
  // service.
  expect(store.get(policyAckStorageKey('abc'))).toMatchObject({ source: 'server' })
})
