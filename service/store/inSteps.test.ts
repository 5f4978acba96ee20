import { expect, test } from 'vitest'
import { inSteps, letOthersGoOn } from './inSteps'
import { Store } from './store'

test('others are heard between the steps of works that many people have begun at once', async () => {
  const store = new Store(':memory:')
  let round = 0
  const rounds = new Set<number>()
  const work = () => {
    let left = 4
    return inSteps(store, () => {
      rounds.add(round)
      for (const end = performance.now() + 5; performance.now() < end;);
      return --left
    })
  }
  const works = Promise.all(Array.from({ length: 10 }, work)).then(() => (round = Infinity))
  while (round < Infinity) {
    await letOthersGoOn()
    round++
  }
  await works
  expect(rounds.size).toBeGreaterThan(20)
})
