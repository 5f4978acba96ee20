import { onTestFinished, vi } from 'vitest'

/** Until the test ends, what waits needs no patience. */
export function hurry() {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const clock = setInterval(() => vi.advanceTimersByTime(20_000), 2)
  onTestFinished(() => {
    clearInterval(clock)
    vi.useRealTimers()
  })
}
