/*
 * Drives both ways of asking in spare time on a clock of its own, so that minutes of waiting pass
 * at once. setUp puts a TestClock into patience, on which the long question and the tested
 * functions both wait, and puts the usual clock back after the test. The tests then let people
 * wait and be answered, and look at when the question was asked and which of its signals were
 * aborted.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { TestClock } from '../testing/TestService'
import { patience, wait } from './patience'
import { askInSpareTime, startWaiting } from './spareTime'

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
    // Lets the promises that the clock has settled run on before the test looks at what came of
    // them.
    await new Promise(setImmediate)
  }
  return { ask, asked, pass, signal: new AbortController().signal }
}

test('work for quiet times waits for silence, and for longer once somebody was kept waiting', async () => {
  // The module never forgets that somebody was kept waiting, so the test begins with a new one.
  const anew = await vi.importActual<typeof import('./spareTime')>('./spareTime?anew')
  const { startWaiting, whenAllRest } = anew
  const { ask: work, asked: begun, pass, signal } = setUp()
  /** In seconds. */
  const talk = async ({ late = 0, writes = 0 }) => {
    const heard = startWaiting()
    await pass(0)
    await pass(late * 1000)
    heard()
    for (; writes > 0; writes--) {
      await pass(1000)
      heard()
    }
  }
  const pauseBefore = async () => {
    const count = begun.length
    let seconds = 0
    for (; begun.length === count; seconds++) await pass(1000)
    return seconds
  }
  await talk({})
  const done = whenAllRest(work, signal)
  expect(await pauseBefore()).toBe(5)
  await talk({ writes: 60 })
  expect(begun[0]!.aborted).toBe(true)
  const pauses = [await pauseBefore()]
  for (const late of [2, 0, 2, 0, 2, 2, 2, 2]) {
    await talk({ late, writes: 60 })
    pauses.push(await pauseBefore())
  }
  // Each late first word doubles the pause, from 30 seconds to 60, 120, 240 and 480, then up to
  // the cap of 600. A prompt one leaves it as it was. The first 5 is there because nobody had been
  // late yet.
  expect(pauses).toEqual([5, 60, 60, 120, 120, 240, 480, 600, 600])
  await pass(200_000)
  await done
})

test.each([
  ['however long', Infinity, [1, 2, 3, 4]],
  ['three times', 3, [1, 2, 3, 3]],
])('whoever is kept waiting goes before a question in spare time, %s', async (_, most, counts) => {
  const { ask, asked, pass, signal } = setUp()
  const answered = askInSpareTime(ask, signal, most)
  for (const count of counts) {
    const heard = startWaiting()
    await pass(100_000)
    // With three as the most, the fourth try no longer makes room, so the count stays at 3.
    expect(asked.filter(({ aborted }) => aborted)).toHaveLength(count)
    heard()
    await pass(1000)
  }
  expect(asked.at(-1)!.aborted).toBe(false)
  await pass(200_000)
  await answered
})
