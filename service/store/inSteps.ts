import { setImmediate } from 'node:timers/promises'
import type { Store } from './store'

/** All people share one process, so long work pauses now and then. */
export const letOthersGoOn = () => setImmediate()

/** In milliseconds. To store what has changed takes a multiple of it. */
const longestStep = 5

/** The round of the event loop in which works go on, and how long the last steps of these took. */
let next = Promise.resolve()
let taken = longestStep

/**
 * Each round takes one new connection, so the works that go on in it have the time of one step. If each
 * had its own round, hundreds of short lists would wait long for each other in a busy service.
 */
function pause(time: number) {
  if (taken >= longestStep) {
    const round = (next = next.then(letOthersGoOn))
    void round.then(() => round === next && (taken = longestStep))
    taken = 0
  }
  taken += time
  return next
}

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
  for (let isLeft = true; isLeft;) {
    const start = performance.now()
    isLeft = store.transaction(isMoreLeft)
    await pause(performance.now() - start)
  }
}
