import { patience, wait } from './patience'

/** Whoever has no word after this long is kept waiting: by a model that answers one at a time, say. */
const soon = 5000
/** So long others go first. A server may always keep somebody waiting. */
const longestCourtesy = 120_000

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

/** Asks what nobody looks at while it is answered: whoever is kept waiting goes first. */
export async function askInSpareTime<Answer>(
  ask: (signal: AbortSignal) => Promise<Answer>,
  signal: AbortSignal,
): Promise<Answer> {
  const until = patience.clock.now() + longestCourtesy
  const isPolite = () => patience.clock.now() < until
  for (;;) {
    while (late.size && isPolite()) await wait(1000, signal)
    const makeRoom = new AbortController()
    if (isPolite()) inSpareTime.add(makeRoom)
    try {
      return await ask(AbortSignal.any([signal, makeRoom.signal]))
    } catch (error) {
      if (signal.aborted || !makeRoom.signal.aborted) throw error
    } finally {
      inSpareTime.delete(makeRoom)
    }
  }
}
