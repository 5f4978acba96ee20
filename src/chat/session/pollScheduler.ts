import type { Clock } from './clock'

const initialDelay = 2000
const steadyDelay = 5000
/** So long the quick look-ups may last, all their waits together. */
const recoveryWindow = 12_000
const slowDelay = 30_000

/**
 * Spaces the look-ups of a turn's record: after 2, 5 and 5 seconds, then every 30. One waits at a
 * time.
 */
export function createOperationStatusPollScheduler(clock: Clock) {
  let quickTime = 0
  let isSlow = false
  let cancelTimer: (() => void) | undefined

  function start(delay: number, lookUp: () => void) {
    cancelTimer = clock.after(delay, () => {
      cancelTimer = undefined
      lookUp()
    })
  }
  function pause() {
    cancelTimer?.()
    cancelTimer = undefined
  }
  function nextDelay(): number {
    const delay = quickTime === 0 ? initialDelay : steadyDelay
    isSlow ||= quickTime + delay > recoveryWindow
    if (isSlow) return slowDelay
    quickTime += delay
    return delay
  }

  return {
    hasPending: () => cancelTimer !== undefined,
    /** Does nothing while a look-up waits already. */
    schedule(lookUp: () => void) {
      if (!cancelTimer) start(nextDelay(), lookUp)
    },
    /** Looks up at once, and goes on with the waits from where they were. */
    resume(lookUp: () => void) {
      pause()
      start(0, lookUp)
    },
    pause,
    /** The next turn begins with the first wait. */
    cancel() {
      pause()
      quickTime = 0
      isSlow = false
    },
  }
}
