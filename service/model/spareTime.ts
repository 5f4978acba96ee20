import { patience, wait } from './patience'

/** Whoever has no word after this long is kept waiting: by a model that answers one at a time, say. */
const soon = 2000

/** The questions of people who are kept waiting. */
const late = new Set<object>()
/** What stops the questions that would make room for them. */
const inSpareTime = new Set<AbortController>()

/** Somebody waits for a first word. Returns what tells that it has come, or never will. */
export function waitForWord(): () => void {
  const question = {}
  const stop = patience.clock.after(soon, () => {
    late.add(question)
    for (const asked of inSpareTime) asked.abort()
  })
  return () => {
    stop()
    late.delete(question)
  }
}

/**
 * Asks what nobody looks at while it is answered: whoever is kept waiting goes first, so often. The
 * signal says when it is too late.
 */
export async function askInSpareTime<Answer>(
  ask: (signal: AbortSignal) => Promise<Answer>,
  signal: AbortSignal,
  mostTimes = Infinity,
): Promise<Answer> {
  for (let times = 0; times < mostTimes; times++) {
    while (late.size) await wait(1000, signal)
    const makeRoom = new AbortController()
    inSpareTime.add(makeRoom)
    try {
      return await ask(AbortSignal.any([signal, makeRoom.signal]))
    } catch (error) {
      if (signal.aborted || !makeRoom.signal.aborted) throw error
    } finally {
      inSpareTime.delete(makeRoom)
    }
  }
  return ask(signal)
}
