/*
 * Checks how outcomes passed to noteCall reach the hooks of watchLine, on a fake clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { lazyImport } from './lazyCode'
import { noteCall, watchLine } from './line'

// Without the real onReturn, only noteCall can set off a hook.
vi.mock('./foreground', () => ({ onReturn: () => () => {} }))
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test('an address that stays silent while others answer is asked again only now and then', async () => {
  const askBoth = vi.fn(() => {
    noteCall('lost')
    queueMicrotask(() => noteCall('answered'))
  })
  const stop = watchLine(askBoth)
  noteCall('lost')
  noteCall('answered')
  expect(askBoth).toHaveBeenCalledTimes(1)
  await vi.advanceTimersByTimeAsync(20_000)
  // One call comes at once; each one's late answer falls into the 5000 ms rest and makes another
  // due, at 5, 10, 15 and 20 s.
  expect(askBoth).toHaveBeenCalledTimes(5)
  stop()
})

test('code that comes from the cache is no sign that the line is back', async () => {
  // An empty Response has status 200 and no content type, so fetchCode accepts it.
  vi.stubGlobal('fetch', async () => new Response())
  const back = vi.fn()
  const stop = watchLine(back)
  noteCall('lost')
  await lazyImport(async () => 'code', ['page.js'])
  expect(back).not.toHaveBeenCalled()
  stop()
  vi.unstubAllGlobals()
})
