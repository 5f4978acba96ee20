/*
 * Plays one random day against a test service and returns the problems found at its end. The seed
 * feeds a single number generator that picks the account, the pauses and the events, so the draws
 * must keep their order for a day to be repeated. After the last step the device goes online,
 * comes back twice and settles before the result is judged.
 */
import { chatIdOf, type TurnRequest } from '@/chat/session'
import { TestClock, TestService, writerOf } from '../testService'
import { accounts } from './faultSweep'
import { Device } from './device'
import { lossesOf, problemsOf, settle } from './outcome'
import { continuationOf, rewriteOf } from './requests'

const steps = 12
const longestPause = 6000
const words = Array.from({ length: 40 }, (_, index) => `word ${index} `)

/**
 * Several messages through a random series of faults. The same seed plays the same day. On every
 * second one the user also has second thoughts.
 */
export async function playBadDay(seed: number): Promise<string[]> {
  const random = randomFrom(seed)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!
  const clock = new TestClock()
  const account = pick(accounts)
  const writer = writerOf(clock, words)
  // An account that is neither 'recorded' nor 'plain' pairs a plain service with a device that
  // still follows records.
  const service = new TestService({ clock, plain: account !== 'recorded', writer })
  const device = new Device(service, clock, account !== 'plain')
  const typed: string[] = []
  await device.wait(500)

  // The events read device.page when they run, since a reload puts a new page in its place.
  const events = {
    send() {
      const { room, session } = device.page
      if (session.isTimelineMutationBlocked) return
      // Text that still stands in the composer is sent as it is and not added to typed a second
      // time.
      if (!room.composer) {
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
  const ask = (request?: TurnRequest) => request && device.page.session.send(request)
  const secondThoughts = {
    rewrite: () => ask(rewriteOf(device.page.room.talkList)),
    goOn: () => ask(continuationOf(device.page.room.talkList)),
    rewind() {
      const { talkList } = device.page.room
      const stored = talkList.filter(({ id, chatId }) => typeof id === 'string' || chatId)
      if (stored.length) device.page.session.loadConversation(chatIdOf(pick(stored)))
    },
  }
  const hasSecondThoughts = seed % 2 === 0
  const day = Object.values(hasSecondThoughts ? { ...events, ...secondThoughts } : events)
  events.send()
  for (let step = 0; step < steps; step++) {
    // The product of two draws favours short pauses: 0.5 and 0.5 give 1500 ms, not 3000.
    await device.wait(random() * random() * longestPause, 20)
    pick(day)()
  }
  events.goOnline()
  events.comeBack()
  await settle(device)
  // A stop that nobody heard waits for the rewind, and is told at the next visit.
  events.comeBack()
  await settle(device)
  return [...problemsOf(device), ...(hasSecondThoughts ? [] : lossesOf(device, typed))]
}

function randomFrom(seed: number): () => number {
  let state = seed
  return () => {
    // With a state below 2 ** 32 the product stays under 2 ** 53, so it is exact. Seed 0 gives
    // 1013904223, which is returned as about 0.236.
    state = (state * 1664525 + 1013904223) % 2 ** 32
    return state / 2 ** 32
  }
}
