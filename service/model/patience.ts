import { longestWait } from '@/api/patience'
import { realClock, type Clock } from '@/platform/clock'

/** How long a model may take, in milliseconds. */
export const patience = {
  clock: realClock as Clock,
  /** A model may have to be loaded first. The app still hears of a failure before it gives up. */
  firstPiece: longestWait - 10_000,
  /** A model that falls silent for this long in the middle is lost. */
  nextPiece: 60_000,
  /** Before each further try. */
  pauses: [2000, 6000, 18_000],
  /** Nobody waits longer than this because a server asks for it. */
  longestPause: 60_000,
}

/** When to ask again after a refusal that may pass; undefined when there is no use in it. */
export function pauseBefore(attempt: number, { status, headers }: Response): number | undefined {
  const usual = patience.pauses[attempt - 1]
  if (usual === undefined || (status !== 429 && status < 500)) return undefined
  const asked = headers.get('retry-after')
  if (!asked) return usual
  const pause = /^\d+$/.test(asked) ? Number(asked) * 1000 : Date.parse(asked) - Date.now()
  return pause <= patience.longestPause ? Math.max(0, pause) : undefined
}

export const wait = (milliseconds: number, signal: AbortSignal) =>
  new Promise<void>((done, fail) => {
    const stop = () => {
      cancel()
      fail(signal.reason)
    }
    const cancel = patience.clock.after(milliseconds, () => {
      signal.removeEventListener('abort', stop)
      done()
    })
    signal.addEventListener('abort', stop, { once: true })
  })
