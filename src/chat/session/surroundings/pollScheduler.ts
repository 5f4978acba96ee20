import type { Clock } from '@/platform/clock'

/** The wait before each look-up. The last one holds for all that follow. */
const delays = [2000, 5000, 5000, 30_000]

/** Spaces the look-ups of a turn's record. One waits at a time. */
export function createOperationStatusPollScheduler(clock: Clock) {
  let waits = 0
  let cancelTimer: (() => void) | undefined

  function pause() {
    cancelTimer?.()
    cancelTimer = undefined
  }

  return {
    /** Does nothing while a look-up waits already. */
    schedule(lookUp: () => void) {
      if (cancelTimer) return
      const delay = delays[waits] ?? delays.at(-1)!
      waits += 1
      cancelTimer = clock.after(delay, () => {
        cancelTimer = undefined
        lookUp()
      })
    },
    pause,
    /** The next turn begins with the first wait. */
    cancel() {
      pause()
      waits = 0
    },
  }
}
