/*
 * Measures in rounds of the event loop how `inSteps` shares time between works begun together. One
 * loop counts rounds while the works note in which of them they took a step.
 */
import { expect, test } from 'vitest'
import { inSteps, letOthersGoOn } from './inSteps'
import { Store } from './store'

/** In how many rounds of the event loop works take their steps, and after how many all have ended. */
async function roundsFor(works: number, steps: number, time: number) {
  const store = new Store(':memory:')
  let [round, hasEnded] = [0, false]
  const rounds = new Set<number>()
  const work = () => {
    let left = steps
    return inSteps(store, () => {
      rounds.add(round)
      for (const end = performance.now() + time; performance.now() < end;);
      return --left
    })
  }
  void Promise.all(Array.from({ length: works }, work)).then(() => (hasEnded = true))
  for (; !hasEnded; round++) await letOthersGoOn()
  return { taken: rounds.size, all: round }
}

// All ten take their first step in round 0. The other 30 steps of 5 ms each fill a round, which
// makes about 31.
test('others are heard between the steps of works that many people have begun at once', async () => {
  expect((await roundsFor(10, 4, 5)).taken).toBeGreaterThan(20)
})

test('hundreds of short works end together, however long others are heard in each round', async () => {
  expect((await roundsFor(500, 1, 0)).all).toBeLessThan(250)
})
