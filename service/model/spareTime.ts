import { patience, wait } from './patience'

/** Whoever has no first word by then probably waits for another answer to end. */
const soon = 2000
/** After this long without a question, nobody is chatting: most people read and write faster. */
const longestPause = 3 * 60_000

/** The questions of people who are kept waiting. */
const late = new Set<object>()
/** What stops each question that is asked in spare time, to make room for them. */
const inSpareTime = new Set<() => void>()
/** Aborted as soon as somebody asks a model. */
let silence = new AbortController()

export const untilSomebodyAsks = (): AbortSignal => silence.signal

/** Somebody talks to a model again: aborts at once what is done only while nobody does. */
export function breakSilence() {
  const broken = silence
  silence = new AbortController()
  broken.abort()
}

/** Somebody waits for a first word. Returns what tells that it has come, or never will. */
export function waitForWord(): () => void {
  breakSilence()
  const question = {}
  const stop = patience.clock.after(soon, () => {
    late.add(question)
    for (const makeRoom of inSpareTime) makeRoom()
  })
  return () => {
    stop()
    late.delete(question)
  }
}

/**
 * Asks a question that nobody watches being answered. While people are kept waiting it is broken
 * off, and asked again later, but no more than `most` times. `signal` ends it for good.
 */
export async function askInSpareTime<Answer>(
  ask: (signal: AbortSignal) => Promise<Answer>,
  signal: AbortSignal,
  most = Infinity,
): Promise<Answer> {
  for (let times = 0; ; times++) {
    while (late.size && times < most) await wait(1000, signal)
    const end = new AbortController()
    const makeRoom = () => {
      if (times < most) end.abort()
    }
    inSpareTime.add(makeRoom)
    try {
      return await ask(AbortSignal.any([signal, end.signal]))
    } catch (error) {
      if (signal.aborted || !end.signal.aborted) throw error
    } finally {
      inSpareTime.delete(makeRoom)
    }
  }
}

/** Only one work at a time is done while all rest. */
let isAtWork = false

/**
 * Works once nobody talks to a model any more, and stops as soon as somebody does. Each time it was
 * stopped, it waits twice as long before the next try.
 */
export async function whenAllRest(
  work: (signal: AbortSignal) => Promise<void>,
  signal: AbortSignal,
): Promise<void> {
  for (let pause = longestPause; ;) {
    const asked = untilSomebodyAsks()
    const end = AbortSignal.any([signal, asked])
    let isMine = false
    try {
      await wait(pause, end)
      if (isAtWork || late.size) continue
      isAtWork = isMine = true
      return await work(end)
    } catch (error) {
      if (signal.aborted || !asked.aborted) throw error
      if (isMine) pause *= 2
    } finally {
      if (isMine) isAtWork = false
    }
  }
}
