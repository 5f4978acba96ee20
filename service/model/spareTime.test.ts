import { expect, onTestFinished, test } from 'vitest'
import { TestClock } from '../testing/TestService'
import { patience, wait } from './patience'
import { askInSpareTime, waitForWord } from './spareTime'

test('whoever is kept waiting goes first, however long a question in spare time has waited', async () => {
  const usual = patience.clock
  onTestFinished(() => void (patience.clock = usual))
  const clock = new TestClock()
  patience.clock = clock
  const asked: AbortSignal[] = []
  const ask = async (signal: AbortSignal) => {
    asked.push(signal)
    await wait(200_000, signal)
  }
  const answered = askInSpareTime(ask, new AbortController().signal)
  for (const times of [1, 2, 3]) {
    const begins = waitForWord()
    clock.advance(100_000)
    await new Promise(setImmediate)
    expect(asked.map(({ aborted }) => aborted)).toEqual(Array(times).fill(true))
    begins()
    clock.advance(1000)
    await new Promise(setImmediate)
    expect(asked).toHaveLength(times + 1)
  }
  clock.advance(200_000)
  await answered
})
