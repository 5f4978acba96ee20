/*
 * Plays a short random day of chat against a test service and returns the problems that remain
 * once it has settled. Account, pauses and events are all drawn from one seeded generator, so an
 * added, dropped or reordered draw changes the day that a given seed stands for. The texts typed
 * along the way are kept, since the final check looks for each of them.
 */
import { TestClock, TestService, writerOf } from '../testService'
import { accounts } from './faultSweep'
import { Device } from './device'
import { problemsOf, settle } from './outcome'

const steps = 12
const longestPause = 6000
const words = Array.from({ length: 40 }, (_, index) => `word ${index} `)

/** Several messages through a random series of faults. The same seed plays the same day. */
export async function playBadDay(seed: number): Promise<string[]> {
  const random = randomFrom(seed)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!
  const clock = new TestClock()
  const account = pick(accounts)
  const writer = writerOf(clock, words)
  const service = new TestService({ clock, plain: account !== 'recorded', writer })
  const device = new Device(service, clock, account !== 'plain')
  const typed: string[] = []
  await device.wait(500)

  const events = {
    send() {
      const { room, session } = device.page
      if (session.isTimelineMutationBlocked) return
      if (!room.composer) {
        // The full stop keeps "Message 1." from being found inside "Message 10." when the texts
        // are counted at the end.
        typed.push(`Message ${typed.length}.`)
        room.composer = typed.at(-1)!
      }
      session.send()
    },
    stop: () => device.page.session.onActionBtnClick(),
    comeBack: () => device.page.session.resumePendingOperationOnForeground(),
    // What stands in the composer is the room's to keep.
    reload: () => device.page.room.composer || device.reload(),
    cut: () => device.page.network.cut(),
    hang: () => device.page.network.hang(),
    goOffline() {
      device.page.network.isOffline = true
      device.page.network.cut()
    },
    goOnline: () => void (device.page.network.isOffline = false),
  }
  events.send()
  for (let step = 0; step < steps; step++) {
    // Two factors lean towards short pauses: draws of 0.5 and 0.5 give 1,500 of the 6,000
    // milliseconds.
    await device.wait(random() * random() * longestPause, 20)
    events[pick(Object.keys(events) as (keyof typeof events)[])]()
  }
  events.goOnline()
  events.comeBack()
  await settle(device)
  return problemsOf(device, typed)
}

function randomFrom(seed: number): () => number {
  let state = seed
  return () => {
    // For a whole seed from 0 to below 2 to the 32nd, the product stays under 2 to the 53rd, so no
    // digits are lost.
    state = (state * 1664525 + 1013904223) % 2 ** 32
    return state / 2 ** 32
  }
}
