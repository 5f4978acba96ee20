/*
 * Mixes taps with random reloads, restarts, lost connections and failing calls, then lets the
 * reader finish in calm and returns the problems that remain. Every random draw comes from one
 * seeded sequence, so an added or moved draw changes the day of each seed.
 */
import { TestClock } from '../TestService'
import { randomOf } from '../../content/random'
import { problemsOf, readToTheEnd } from './faultSweep'
import type { Trouble } from '../Network'
import { Reader } from './Reader'
import { TestNovels } from './TestNovels'

const steps = 40
const longestPause = 4000

/** A story through a random series of faults. The same seed plays the same day. */
export async function playBadDay(seed: number): Promise<string[]> {
  const random = randomOf(`bad day ${seed}`)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!
  const clock = new TestClock()
  const service = new TestNovels(clock)
  const reader = new Reader(service, clock, pick([60, 300, 900]))
  let share = 0
  // It reads `share` at each call, so the events below switch the faults on and off without
  // setting it anew.
  const trouble = (): Trouble | undefined => {
    if (random() >= share) return undefined
    return pick<Trouble>([
      { kind: 'lost' },
      { kind: 'unanswered' },
      { kind: 'refused', status: 500 },
      { kind: 'refused', status: 409 },
      { kind: 'cut', after: Math.floor(random() * 6) },
    ])
  }
  const events = [
    () => reader.reload(),
    () => {
      service.restart()
      reader.network.cut()
    },
    () => {
      reader.network.isOffline = true
      reader.network.cut()
    },
    () => void (reader.network.isOffline = false),
    () => void (share = 0.5),
    () => void (share = 0),
    () => reader.wait(random() * longestPause),
  ]
  for (let step = 0; step < steps && !reader.hasEnded; step++) {
    // A draw of 2.3 makes three taps.
    for (let taps = random() * 5; taps > 0; taps--) await reader.tap()
    await pick(events)()
    // A reload brings a new network, which has to be given the faults again.
    reader.network.trouble = trouble
  }
  share = 0
  reader.network.isOffline = false
  await readToTheEnd(reader)
  return problemsOf(reader)
}
