import { patience, wait } from './patience'

/** Whoever has no first word by then probably waits for another answer to end. */
const soon = 2000
/**
 * After so many milliseconds without a word, nobody seems to chat. Most people write again before the
 * long pause is over, and a slow model would keep them waiting. A fast one may work after the short one.
 */
const pauses = { short: 5000, long: 30_000, longest: 10 * 60_000 }

/** The questions of people who are kept waiting. */
const late = new Set<object>()
/** How often people had to wait. After one time, the model counts as slow until the next start. */
let timesLate = 0
/** When somebody last asked a model, or was told a word. */
let lastHeard = 0
/** What stops each question that is asked in spare time, to make room for people. */
const inSpareTime = new Set<() => void>()
/** Aborted as soon as somebody asks a model. */
let silence = new AbortController()

export const untilSomebodyAsks = (): AbortSignal => silence.signal

/** Somebody talks to a model again: aborts at once what is done only while nobody does. */
export function breakSilence() {
  lastHeard = patience.clock.now()
  const broken = silence
  silence = new AbortController()
  broken.abort()
}

/** Somebody waits for a first word. What it returns is to be called at each word, and at the end. */
export function startWaiting(): () => void {
  breakSilence()
  const question = {}
  const stop = patience.clock.after(soon, () => {
    late.add(question)
    timesLate++
    for (const makeRoom of inSpareTime) makeRoom()
  })
  return () => {
    stop()
    late.delete(question)
    lastHeard = patience.clock.now()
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

async function silenceOf(pause: number, signal: AbortSignal) {
  const left = () => (late.size ? pause : lastHeard + pause - patience.clock.now())
  while (left() > 0) await wait(left(), signal)
}

/**
 * Works once nobody talks to a model any more, and stops as soon as somebody does. If that one was
 * kept waiting all the same, the next try comes later.
 */
export async function whenAllRest(
  work: (signal: AbortSignal) => Promise<void>,
  signal: AbortSignal,
): Promise<void> {
  for (let pause = pauses.long; ;) {
    await silenceOf(pauses.short, signal)
    if (timesLate) await silenceOf(pause, signal)
    const lateBefore = timesLate
    const asked = untilSomebodyAsks()
    try {
      return await work(AbortSignal.any([signal, asked]))
    } catch (error) {
      if (signal.aborted || !asked.aborted) throw error
    }
    // By then it has shown whether the work kept somebody waiting.
    await silenceOf(pauses.short, signal)
    if (timesLate > lateBefore) pause = Math.min(pause * 2, pauses.longest)
  }
}
