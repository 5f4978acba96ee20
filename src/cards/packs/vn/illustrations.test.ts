/*
 * Tests the ordering, polling and remembering of pictures across restarts of the app. A restart is
 * a fresh import of the module: its in-memory maps begin empty, while the mocked server and the
 * stored entries stay. Time is faked, so polling moves on only when a test advances the clock or a
 * request answers at once.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import type { IllustrationWish } from './illustrations'

// Made once, so that they outlive the restarts of the app.
const { http, stored } = vi.hoisted(() => ({
  http: { get: vi.fn(), post: vi.fn() },
  stored: new Map<string, string>(),
}))
// The mock is hoisted above the imports, so the object it returns has to come from vi.hoisted.
vi.mock('@/api/http', () => ({ http }))
vi.stubGlobal('localStorage', {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, value: string) => void stored.set(key, value),
})

const device = { visibilityState: 'visible', addEventListener: vi.fn() }
vi.stubGlobal('document', device)

const wish: IllustrationWish = {
  seq: '1',
  prompt: 'A lighthouse',
  width: 768,
  height: 432,
  conversationId: 'c1',
  roleId: 'r1',
}
const answer = (data: object) => ({ statusCode: 200, data, header: {} }) as never

/** The signal of a card that stays. */
const card = () => new AbortController().signal

/** The module as a fresh start of the app loads it. */
async function start() {
  // Without the reset the import would return the cached module, with the pictures it already
  // knows.
  vi.resetModules()
  return import('./illustrations')
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.clearAllMocks()
  setActivePinia(createPinia())
  stored.clear()
  http.post.mockResolvedValue(answer({ taskId: 't1' }))
})

test('a picture is ordered once, however often the app starts meanwhile', async () => {
  http.get.mockResolvedValue(answer({ taskState: 'RUNNING' }))
  const first = await start()
  // Not awaited, since the task keeps running; the second call waits behind the first instead of
  // ordering.
  void first.drawIllustration(wish, card())
  void first.drawIllustration(wish, card())
  await vi.advanceTimersByTimeAsync(5000)

  http.get.mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: '/a.png' }))
  // The second start finds the task id in storage and only asks for its state.
  const second = await start()
  await second.drawIllustration(wish, card())
  expect(second.illustrationOf(wish)).toEqual({ status: 'ready', url: '/a.png' })

  // Now the finished address itself is stored, so the third start needs no request at all.
  http.get.mockClear()
  const third = await start()
  await third.drawIllustration(wish, card())
  expect(third.illustrationOf(wish)).toEqual({ status: 'ready', url: '/a.png' })
  expect(http.get).not.toHaveBeenCalled()
  expect(http.post).toHaveBeenCalledTimes(1)
})

test('nobody asks for a picture that no card waits for; the next card takes it up', async () => {
  http.get.mockResolvedValue(answer({ taskState: 'RUNNING' }))
  const { drawIllustration, illustrationOf } = await start()
  const leaving = new AbortController()
  void drawIllustration(wish, leaving.signal)
  // Advancing by 0 lets the order and the first poll go through before the card leaves.
  await vi.advanceTimersByTimeAsync(0)
  leaving.abort()
  await vi.advanceTimersByTimeAsync(60_000)
  // The one call was made before the abort; a minute later no other has followed.
  expect(http.get).toHaveBeenCalledTimes(1)

  // The next card takes up the stored task, but a hidden page must not poll.
  device.visibilityState = 'hidden'
  const second = drawIllustration(wish, card())
  await vi.advanceTimersByTimeAsync(60_000)
  expect(http.get).toHaveBeenCalledTimes(1)

  device.visibilityState = 'visible'
  http.get.mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: '/a.png' }))
  // Calls the listener that was registered last, as the browser would when the page comes back
  // into view.
  device.addEventListener.mock.lastCall![1]()
  await second
  expect(illustrationOf(wish)).toEqual({ status: 'ready', url: '/a.png' })
  expect(http.post).toHaveBeenCalledTimes(1)
})

test('the same number in another conversation is another picture', async () => {
  http.get.mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: '/a.png' }))
  const { drawIllustration, illustrationOf } = await start()
  await drawIllustration(wish, card())
  // The key joins conversation and number, so "c1::1" being ready says nothing of "c2::1".
  expect(illustrationOf({ ...wish, conversationId: 'c2' })).toBeUndefined()
})

test('a failed picture can be asked for again', async () => {
  http.get.mockResolvedValueOnce(answer({ taskState: 'FAILED' }))
  const { drawIllustration, forgetFailure, illustrationOf } = await start()
  await drawIllustration(wish, card())
  // The failure is already known, so this call returns without an order.
  await drawIllustration(wish, card())
  expect(illustrationOf(wish)).toEqual({ status: 'failed' })
  expect(http.post).toHaveBeenCalledTimes(1)

  // Forgetting the failure clears the way; the failed task is no longer pending either, so a new
  // one is ordered.
  forgetFailure(wish)
  http.get.mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: '/b.png' }))
  await drawIllustration(wish, card())
  expect(illustrationOf(wish)).toEqual({ status: 'ready', url: '/b.png' })
  expect(http.post).toHaveBeenCalledTimes(2)
})

// A row is spread into arguments, so the last one passes the list [null]. Text and objects count
// as no list, and the null entry is dropped.
test.each([['none'], [{}], [[null]]])(
  'a finished picture outlives a list written as %j',
  async (list) => {
    http.get.mockResolvedValue(answer({ taskState: 'SUCCESS', resultImgPath: '/a.png' }))
    const { drawIllustration, illustrationOf } = await start()
    // Imported after the restart, so that the test and the module under test share one instance of
    // the theme module.
    const { useThemeV3 } = await import('../../theme/themeV3')
    const theme = useThemeV3()
    theme.applyStateUpdate('c1', { vn: { unlockedCGs: list as never } })
    await drawIllustration(wish, card())
    expect(illustrationOf(wish)).toEqual({ status: 'ready', url: '/a.png' })
    // The broken list has been replaced by one that holds just the finished picture.
    expect(theme.getState('c1').vn?.unlockedCGs).toMatchObject([{ seq: '1', url: '/a.png' }])
  },
)
