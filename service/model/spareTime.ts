import { patience, wait } from './patience'

/** Whoever has no word after this long is kept waiting: by a model that answers one at a time, say. */
const soon = 2000

/** The questions of people who are kept waiting. */
const late = new Set<object>()
/** What stops the questions that would make room for them. */
const inSpareTime = new Set<() => void>()

/** Somebody waits for a first word. Returns what tells that it has come, or never will. */
export function waitForWord(): () => void {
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
 * made room so many times that it can’t any more. The signal says when it is too late.
 */
export async function askInSpareTime<Answer>(
  ask: (signal: AbortSignal) => Promise<Answer>,
  signal: AbortSignal,
  canWait: (times: number) => boolean = () => true,
): Promise<Answer> {
  for (let times = 0; ; times++) {
    while (late.size && canWait(times)) await wait(1000, signal)
    const end = new AbortController()
    const makeRoom = () => {
      if (canWait(times)) end.abort()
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
