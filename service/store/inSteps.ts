import { setImmediate as others } from 'node:timers/promises'

const atOnce = 200

/**
 * Works off what may be much, since others want to go on with theirs meanwhile. A step does so many
 * at most and answers how many there were.
 */
export async function inSteps(step: (most: number) => number) {
  while (step(atOnce)) await others()
}
