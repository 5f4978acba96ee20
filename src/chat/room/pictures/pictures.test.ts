/*
 * Takes picture orders from the wish to the drawn address with a mocked `http`, fake timers and a
 * storage made of a map. Every test starts with one open order for the same reply. A reload is
 * played by resetting the modules and importing `./orders` again: its memory is then empty, while
 * the stored orders remain.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { useSession } from '@/account'
import { http } from '@/api/http'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { getAiImageUrls } from './attached'
import { awaitPicture } from './drawing'
import { followOrder, orderPicture, retryPicture } from './generate'
import { orderOf, setOrder } from './orders'

vi.mock('@/api/http', () => ({ http: { get: vi.fn(), post: vi.fn() } }))

/**
 * Lives outside the modules, so it outlasts `vi.resetModules()` as real storage outlasts a reload.
 */
const stored = new Map<string, string>()
vi.stubGlobal('localStorage', {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, value: string) => void stored.set(key, value),
})

vi.stubGlobal('document', { visibilityState: 'visible' })

const row = { id: 'm1', type: 0, content: '<b>Rain</b>' } satisfies ChatMessage
const room = { roleId: 'r1', conversationId: 'c1' } as ChatRoom
const answer = (data: object) => ({ statusCode: 200, data, header: {} }) as never
/**
 * Looks the order up at each call, so a second `draw` sees the task id that the first one has set.
 */
const draw = () => awaitPicture(room, row, orderOf(row)!, new AbortController().signal)

beforeEach(() => {
  vi.useFakeTimers()
  vi.clearAllMocks()
  stored.clear()
  // Must come before `orderPicture`, which reads the session's account to store the order.
  setActivePinia(createPinia())
  orderPicture(row, 'square')
})

test('an order without an answer is given again under its key, then only read', async () => {
  vi.mocked(http.post).mockRejectedValueOnce(new Error('offline'))
  await expect(draw()).rejects.toMatchObject({ isFinal: false })
  vi.mocked(http.post).mockResolvedValueOnce(answer({ id: 't1' }))
  vi.mocked(http.get)
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: ', ,x.png,y.png' }))
  const first = draw()
  await vi.advanceTimersByTimeAsync(2000)
  expect(await first).toBe('x.png')
  expect(await draw()).toBe('x.png')

  const sent = vi.mocked(http.post).mock.calls.map(([, options]) => options!.data)
  // Three draws make two posts: the lost one and its repeat. The last draw has a task id and only
  // reads.
  expect(sent).toHaveLength(2)
  // Equal bodies include the same idempotency key, which makes both posts one task.
  expect(sent[0]).toEqual(sent[1])
  expect(sent[0]).toMatchObject({ prompt: 'Rain', width: 512, height: 512, roleId: 'r1' })
})

test('a task that never ends fails after 120 readings, and can be taken up again', async () => {
  vi.mocked(http.post).mockResolvedValue(answer({ taskId: 't1' }))
  vi.mocked(http.get).mockResolvedValue(answer({ taskState: 'RUNNING' }))
  // The expectation is attached before the clock moves; otherwise the rejection would come with
  // nobody handling it.
  const failure = expect(draw()).rejects.toMatchObject({ isFinal: false })
  // 240,000 ms for 120 readings is 2,000 ms for each.
  await vi.advanceTimersByTimeAsync(240_000)
  await failure
  expect(http.get).toHaveBeenCalledTimes(120)
  expect(orderOf(row)?.taskId).toBe('t1')
})

test('a task that the service gave up is ordered anew', async () => {
  vi.mocked(http.post).mockResolvedValue(answer({ taskId: 't1' }))
  vi.mocked(http.get).mockResolvedValueOnce(answer({ taskState: 'FAILED' }))
  await followOrder(room, row, new AbortController().signal)
  expect(orderOf(row)?.state).toBe('failed')
  retryPicture(orderOf(row)!)
  vi.mocked(http.get).mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: 'x.png' }))
  expect(await draw()).toBe('x.png')
  const [first, second] = vi.mocked(http.post).mock.calls.map(([, options]) => options!.data)
  // Closing the failed order dropped its task id and gave it a new key, so the retry posts a
  // different body.
  expect(second).not.toEqual(first)
})

// Both 402 and 403 are refusals with a reason, but only 402 asks for credits. A 503 is a failure
// without a refusal.
test.each([
  [402, { reason: 'Too few credits.', needsCredits: true }],
  [403, { reason: 'Too few credits.', needsCredits: false }],
  [503, undefined],
])('a picture that the service refuses with %d says why', async (statusCode, refusal) => {
  const data = { error: 'Too few credits.' }
  vi.mocked(http.post).mockResolvedValue({ statusCode, data, header: {} } as never)
  await followOrder(room, row, new AbortController().signal)
  expect(orderOf(row)).toMatchObject({ state: 'failed' })
  expect(orderOf(row)?.refusal).toEqual(refusal)
})

test('after a reload, an order is taken up by its account, and by no other', async () => {
  useSession().accountId = 'ann'
  orderPicture(row, 'square')
  vi.resetModules()
  const reloaded = await import('./orders')
  const seenBy = (accountId: string) => {
    useSession().accountId = accountId
    return reloaded.orderOf(row)?.ratio
  }
  // Ben asks first and finds nothing. The change of account then makes the module read the storage
  // again, for Ann.
  expect(['ben', 'ann'].map(seenBy)).toEqual([undefined, 'square'])
})

// An order with a task is kept for 30 days, so 29 passes and 31 doesn't; one without a task is
// kept for a single day.
test.each([
  ['that the service has', 't1', 29, true],
  ['that the service has', 't1', 31, false],
  // It would be sent by itself, and paid.
  ['that never arrived', undefined, 2, false],
])('an order %s (%s) is known after %d days: %s', async (_, taskId, days, isKnown) => {
  setOrder({ ...orderOf(row)!, taskId })
  vi.setSystemTime(Date.now() + days * 24 * 3600_000)
  vi.resetModules()
  const reopened = await import('./orders')
  expect(reopened.orderOf(row)?.taskId).toBe(isKnown ? taskId : undefined)
  expect(!!reopened.orderOf(row)).toBe(isKnown)
})

// A filled list beats the markers, and an empty one falls back to them. A marker with a stranger's
// address is dropped, and unreadable list text counts as empty.
test.each([
  ['["a.png"]', 'text [AI_IMAGE:b.png]', ['a.png']],
  ['[]', '[AI_IMAGE:/b.png] and [AI_IMAGE:/c.png]', ['/b.png', '/c.png']],
  ['', '[AI_IMAGE:https://stranger.test/b.png?said=hello]', []],
  ['no list', 'text', []],
])('a reply with %s and "%s" has the pictures %j', (aiImageUrls, content, pictures) => {
  expect(getAiImageUrls({ ...row, aiImageUrls, content })).toEqual(pictures)
})
