import { expect, onTestFinished, test } from 'vitest'
import { TestClock } from '../testing/TestService'
import { patience, wait } from './patience'
import { askInSpareTime, waitForWord } from './spareTime'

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
  const answered = askInSpareTime(ask, signal, (times) => times < most)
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

test('a question makes no more room once somebody waits for its own answer', async () => {
  const { ask, asked, pass, signal } = setUp()
  const begins = waitForWord()
  await pass(100_000)
  let isAwaited = false
  const answered = askInSpareTime(ask, signal, () => !isAwaited)
  await pass(100_000)
  expect(asked).toHaveLength(0)
  isAwaited = true
  await pass(1000)
  const alsoBegins = waitForWord()
  await pass(200_000)
  await answered
  expect(asked).toHaveLength(1)
  begins()
  alsoBegins()
})
