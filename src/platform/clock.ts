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

/** A clock whose owner can end: what was planned on it ends with the owner. */
export function mortalClock(clock: Clock) {
  let isAlive = true
  return {
    now: () => clock.now(),
    after: (milliseconds: number, work: () => void) =>
      clock.after(milliseconds, () => isAlive && work()),
    stop: () => void (isAlive = false),
  }
}

/** Waits without holding anything up. On a clock that has ended it never resolves. */
export const pause = (clock: Clock, milliseconds: number) =>
  new Promise<void>((done) => void clock.after(milliseconds, done))
