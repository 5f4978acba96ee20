import { patience, wait } from './patience'

/** Whoever has no word after this long is kept waiting: by a model that answers one at a time, say. */
const soon = 2000
/** Nobody talks who hasn’t asked for this long: so long do most people read and write. */
const longestPause = 3 * 60_000

/** The questions of people who are kept waiting. */
const late = new Set<object>()
/** What stops the questions that would make room for them. */
const inSpareTime = new Set<() => void>()
/** It lasts until somebody asks. */
let silence = new AbortController()

export const untilSomebodyAsks = (): AbortSignal => silence.signal

/** Somebody talks to a model again. What was done meanwhile has ended when this returns. */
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
 * Asks what nobody looks at while it is answered: whoever is kept waiting goes first, unless it has
 * made room so many times. The signal says when it is too late.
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
 * Works once nobody talks to a model any more, and stops as soon as somebody does. Whoever was disturbed
 * so is left in peace for twice as long before the next try.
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
