/*
 * Plays a random series of user actions and network faults on one simulated device, and returns
 * what is wrong at the end. The seed picks the account, the weather and the order of events, and a
 * test clock moves only when the device waits. After the last step the weather is cleared and
 * everything may settle, before the page is compared with the store. Events look up device.page
 * when they run, because a reload or a leave puts another page there.
 */
import { chatIdOf, type TurnRequest } from '@/chat/session'
import { TestClock, TestService, writerOf } from '../TestService'
import { accounts } from './faultSweep'
import { Device } from './device'
import { lossesOf, problemsOf, settle } from './outcome'
import { continuationOf, rewriteOf } from './requests'

const steps = 16
const longestPause = 6000
const latestAnswer = 24_000
const words = Array.from({ length: 40 }, (_, index) => `word ${index} `)

/**
 * Several messages through a random series of faults. The same seed plays the same day. On every
 * second one the user also has second thoughts, and most are slow from morning till night.
 */
export async function playBadDay(seed: number): Promise<string[]> {
  // Every draw comes from this one series, so one more or one fewer changes the rest of the day
  // for a seed.
  const random = randomFrom(seed)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!
  const clock = new TestClock()
  const account = pick(accounts)
  const writer = writerOf(clock, words)
  const service = new TestService({ clock, plain: account !== 'recorded', writer })
  const device = new Device(service, clock, account !== 'plain')
  const typed: string[] = []
  await device.wait(500)

  // Seed 9 is late both ways and slow with frames in time (9 % 3 is 0, 9 % 5 is 4). Seed 7 is slow
  // with late frames (7 % 5 is 2), and only its answers and incoming frames are late.
  const isLateBothWays = seed % 3 === 0
  const isSlow = seed % 5 > 1
  const late = () => random() * latestAnswer
  const weather = {
    isOffline: false,
    lateness: isSlow ? late : () => 0,
    isLateBothWays,
    areFramesInTime: seed % 5 > 2,
  }
  // A new page has a network with default settings, so the weather is copied again after each
  // step.
  Object.assign(device.page.network, weather)
  const events = {
    send() {
      const { room, session } = device.page
      if (session.isTimelineMutationBlocked) return
      if (!room.composer) {
        // The full stop keeps "Message 1." from being found within "Message 10." when the losses
        // are counted.
        typed.push(`Message ${typed.length}.`)
        room.composer = typed.at(-1)!
      }
      session.send()
    },
    stop: () => device.page.session.onActionBtnClick(),
    lookUp: () => void device.page.room.reloadHistory().catch(() => {}),
    comeBack: () => device.page.session.resumePendingOperationOnForeground(),
    reload: () => device.reload(),
    leave: () => device.leave(),
    leaveForLong: () => device.leave(random() * longestPause),
    restartService: () => device.restartService(),
    cut: () => device.page.network.cut(),
    hang: () => device.page.network.hang(),
    goOffline() {
      // Kept in the weather, not only in the network, so that a page opened later is offline too.
      weather.isOffline = true
      device.page.network.cut()
    },
    goOnline: () => void (weather.isOffline = false),
    answerLate: () => void (weather.lateness = late),
    answerInTime: () => void (weather.lateness = () => 0),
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
  // A rewrite or a rewind may take messages away on purpose, so such days skip the check for
  // losses.
  const hasSecondThoughts = seed % 2 === 0
  const others = Object.values(hasSecondThoughts ? { ...events, ...secondThoughts } : events)
  // Sending stands four times in the list: on an odd seed that isn't slow, 4 of 17 entries.
  const day = [...others, ...Array<() => void>(3).fill(events.send)]
  if (isSlow) day.push(events.answerLate, events.lookUp, events.lookUp)
  events.send()
  for (let step = 0; step < steps; step++) {
    // The product of two draws favours short pauses: on average a quarter of the longest, 1500
    // milliseconds.
    await device.wait(random() * random() * longestPause, 20)
    await pick(day)()
    Object.assign(device.page.network, weather)
  }
  events.goOnline()
  events.answerInTime()
  Object.assign(device.page.network, weather)
  events.comeBack()
  await settle(device)
  // A stop that nobody heard waits for the rewind, and is told at the next visit.
  events.comeBack()
  await settle(device)
  if (isLateBothWays) {
    // What arrived after all, the next visit shows.
    await device.leave()
    await settle(device)
  }
  const problems = [...problemsOf(device), ...(hasSecondThoughts ? [] : lossesOf(device, typed))]
  // The checks above read the store, so it closes after them.
  service.store.close()
  return problems
}

/**
 * The product stays below 2 ** 53 and is therefore exact. The result is at least 0 and below 1,
 * which keeps the index in pick within its list.
 */
function randomFrom(seed: number): () => number {
  // Days that follow each other shall not begin alike.
  let state = Math.imul(seed, 2654435769) >>> 0
  return () => {
    state = (state * 1664525 + 1013904223) % 2 ** 32
    return state / 2 ** 32
  }
}
