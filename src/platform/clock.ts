/** All that a session, a player or a purchase knows of time, so that tests can turn the hands. */
export interface Clock {
  /** Milliseconds since 1970. */
  now(): number
  /** Does the work once, this many milliseconds from now. Returns what cancels it. */
  after(milliseconds: number, work: () => void): () => void
}

export const realClock: Clock = {
  now: () => Date.now(),
  after(milliseconds, work) {
    const timer = setTimeout(work, milliseconds)
    return () => clearTimeout(timer)
  },
}
