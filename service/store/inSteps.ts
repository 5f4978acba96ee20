import { setImmediate } from 'node:timers/promises'
import type { Store } from './store'

/** All people share one process, so long work pauses now and then. */
export const letOthersGoOn = () => setImmediate()

/** In milliseconds. To store what has changed takes a multiple of it. */
const longestStep = 5

/** What lets each work go on that waits for its next step. */
const waiting: (() => void)[] = []
let isUnderWay = false

/**
 * Each round of the event loop takes one new connection, so all works together have the time of one
 * step in it. If each had its own round, hundreds of short lists would wait long for each other.
 */
async function goOn() {
  if (isUnderWay) return
  isUnderWay = true
  while (waiting.length) {
    await letOthersGoOn()
    const end = performance.now() + longestStep
    while (waiting.length && performance.now() < end) {
      waiting.shift()!()
      // The work takes its step now.
      await undefined
    }
  }
  isUnderWay = false
}

const pause = () =>
  new Promise<void>((next) => {
    waiting.push(next)
    void goOn()
  })

/**
 * Calls `takeOne` until nothing is left, and lets other calls be served after each step, also after
 * the last: many such works may follow each other. A step ends by the clock, since one large
 * picture can take as long as a thousand messages.
 */
export async function inSteps(store: Store, takeOne: () => number | boolean) {
  const isMoreLeft = () => {
    const end = performance.now() + longestStep
    while (takeOne()) if (performance.now() >= end) return true
    return false
  }
  for (let isLeft = true; isLeft; await pause()) isLeft = store.transaction(isMoreLeft)
}
