import { expect, onTestFinished, test } from 'vitest'
import { TestClock } from '../testing/TestService'
import { patience, wait } from './patience'
import { askInSpareTime, waitForWord } from './spareTime'

test.each([
  ['however long', Infinity, [1, 2, 3, 4]],
  ['three times', 3, [1, 2, 3, 3]],
])(
  'whoever is kept waiting goes before a question in spare time, %s',
  async (_, mostTimes, counts) => {
    const usual = patience.clock
    onTestFinished(() => void (patience.clock = usual))
    const clock = new TestClock()
    patience.clock = clock
    const asked: AbortSignal[] = []
    const ask = async (signal: AbortSignal) => {
      asked.push(signal)
      await wait(200_000, signal)
    }
    const answered = askInSpareTime(ask, new AbortController().signal, mostTimes)
    for (const count of counts) {
      const begins = waitForWord()
      clock.advance(100_000)
      await new Promise(setImmediate)
      expect(asked.filter(({ aborted }) => aborted)).toHaveLength(count)
      begins()
      clock.advance(1000)
      await new Promise(setImmediate)
    }
    expect(asked.at(-1)!.aborted).toBe(false)
    clock.advance(200_000)
    await answered
  },
)
