import { expect, onTestFinished, test } from 'vitest'
import { TestClock } from '../testing/TestService'
import { patience, wait } from './patience'
import { askInSpareTime, waitForWord, whenAllRest } from './spareTime'

/** A question that takes 200 seconds, and what became of it each time that it was asked. */
function setUp() {
  const usual = patience.clock
  onTestFinished(() => void (patience.clock = usual))
  const clock = new TestClock()
  patience.clock = clock
  const asked: AbortSignal[] = []
  const ask = async (signal: AbortSignal) => {
    asked.push(signal)
    await wait(200_000, signal)
  }
  const pass = async (milliseconds: number) => {
    clock.advance(milliseconds)
    await new Promise(setImmediate)
  }
  return { ask, asked, pass, signal: new AbortController().signal }
}

test.each([
  ['however long', Infinity, [1, 2, 3, 4]],
  ['three times', 3, [1, 2, 3, 3]],
])('whoever is kept waiting goes before a question in spare time, %s', async (_, most, counts) => {
  const { ask, asked, pass, signal } = setUp()
  const answered = askInSpareTime(ask, signal, most)
  for (const count of counts) {
    const begins = waitForWord()
    await pass(100_000)
    expect(asked.filter(({ aborted }) => aborted)).toHaveLength(count)
    begins()
    await pass(1000)
  }
  expect(asked.at(-1)!.aborted).toBe(false)
  await pass(200_000)
  await answered
})

test('work for quiet times waits for three minutes of silence, and for longer once it has disturbed', async () => {
  const { ask: work, asked: begun, pass, signal } = setUp()
  const minute = 60_000
  const done = whenAllRest(work, signal)
  const afterMinutes = async (minutes: number) => {
    await pass(minutes * minute)
    return begun.filter(({ aborted }) => !aborted).length
  }
  const someoneAsks = () => {
    waitForWord()()
    return pass(0)
  }
  expect(await afterMinutes(2)).toBe(0)
  await someoneAsks()
  expect(await afterMinutes(2)).toBe(0)
  expect(await afterMinutes(1)).toBe(1)
  await someoneAsks()
  expect(begun[0]!.aborted).toBe(true)
  expect(await afterMinutes(5)).toBe(0)
  // Nobody was disturbed this time.
  await someoneAsks()
  expect(await afterMinutes(5)).toBe(0)
  expect(await afterMinutes(1)).toBe(1)
  await pass(200_000)
  await done
  expect(begun).toHaveLength(2)
})

test('works for quiet times follow each other', async () => {
  const { ask: work, asked: begun, pass, signal } = setUp()
  const done = Promise.all([whenAllRest(work, signal), whenAllRest(work, signal)])
  await pass(180_000)
  await pass(199_000)
  expect(begun).toHaveLength(1)
  await pass(1000)
  await pass(180_000)
  expect(begun).toHaveLength(2)
  await pass(200_000)
  await done
})
