import { setImmediate } from 'node:timers/promises'
import type { Store } from './store'

/** All people share one process, so long work pauses now and then. */
export const letOthersGoOn = () => setImmediate()

/** In milliseconds. To store what has changed takes a multiple of it. */
const longestStep = 5

/** Each round of the event loop takes one new connection, so no round has the steps of two works. */
let lastPause = Promise.resolve()
const pause = () => (lastPause = lastPause.then(letOthersGoOn))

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
