/*
 * Reads the waits between look-ups off the mocked clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { realClock } from '@/platform/clock'
import { createOperationStatusPollScheduler } from './pollScheduler'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test('look-ups come quickly at first, then every half minute', () => {
  const polls = createOperationStatusPollScheduler(realClock)
  const wait = () => {
    const start = Date.now()
    let end = 0
    polls.schedule(() => void (end = Date.now()))
    polls.schedule(() => expect.fail('One look-up waits already'))
    vi.advanceTimersToNextTimer()
    return (end - start) / 1000
  }
  expect([wait(), wait(), wait(), wait()]).toEqual([2, 5, 5, 30])
  // cancel starts the count again, so the next wait is the first, 2 seconds. pause keeps the
  // count, so the wait after it is the second, 5 seconds.
  polls.cancel()
  expect(wait()).toBe(2)
  polls.pause()
  expect(wait()).toBe(5)
})
