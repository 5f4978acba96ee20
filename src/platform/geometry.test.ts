/*
 * Drives watchSafeTop with scripted readings, fake timers and a bare EventTarget in place of the
 * window. The helper starts a watch, which reads once at once; the tests then move the clock or
 * dispatch events and count reads and reports.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { watchSafeTop } from './geometry'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function watch(reads: number[], retryUntilNonZero = true) {
  // The last reading is never shifted out, so [0] answers 0 however often it is asked.
  const read = vi.fn(() => (reads.length > 1 ? reads.shift()! : reads[0]!))
  const onChange = vi.fn()
  const target = new EventTarget()
  const stop = watchSafeTop({ read, onChange, retryUntilNonZero, target })
  return { read, onChange, target, stop }
}

test('reads again until the device knows the height', () => {
  const { onChange } = watch([0, Number.NaN, -1, 24])
  vi.runAllTimers()
  // NaN and -1 count as 0, which was already reported.
  expect(onChange.mock.calls).toEqual([[0], [24]])
  expect(vi.getTimerCount()).toBe(0)
})

test('gives up after seven times, 3166 ms after the first, then follows the window only', () => {
  const { read, target } = watch([0])
  // The delays 16 + 50 + 100 + 200 + 400 + 800 + 1600 make 3166, so one retry is still due here.
  vi.advanceTimersByTime(3165)
  expect(read).toHaveBeenCalledTimes(7)
  vi.advanceTimersByTime(60_000)
  expect(read).toHaveBeenCalledTimes(8)
  target.dispatchEvent(new Event('orientationchange'))
  expect(read).toHaveBeenCalledTimes(9)
})

test('reports nothing after it was stopped', () => {
  const { read, target, stop } = watch([0, 24])
  stop()
  target.dispatchEvent(new Event('resize'))
  vi.runAllTimers()
  expect(read).toHaveBeenCalledTimes(1)
})
