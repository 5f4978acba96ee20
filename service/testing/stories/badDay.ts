/*
 * Puts two devices of one reader through forty random events and returns the problems that are
 * left once everything has settled. The choices all draw from one generator fed by the seed, so an
 * added draw or a reordered event changes what a seed plays. Only `device`, the one in the
 * reader's hand, acts; a restart of the service cuts both.
 */
import { randomOf } from '../../content/random'
import type { Trouble } from '../Network'
import { TestClock } from '../TestService'
import { Device } from './Device'
import { problemsOf, settle } from './outcome'
import { TestStories } from './TestStories'

const steps = 40
const longestPause = 8000

/** A reader with two devices through a random series of faults. The same seed plays the same day. */
export async function playBadDay(seed: number): Promise<string[]> {
  const random = randomOf(`bad day ${seed}`)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!
  const clock = new TestClock()
  const service = new TestStories(clock)
  const phone = new Device('phone', service, clock)
  // Even seeds play two tabs with one storage, odd ones two separate devices.
  const hasTabs = seed % 2 === 0
  const second = hasTabs
    ? new Device('second tab', service, clock, phone.storage)
    : new Device('tablet', service, clock)
  const devices = [phone, second]
  let device = phone
  let share = 0
  let isOffline = false
  const trouble = (): Trouble | undefined => {
    if (random() >= share) return undefined
    return pick<Trouble>([
      { kind: 'lost' },
      { kind: 'unanswered' },
      { kind: 'late', by: random() * longestPause },
      { kind: 'refused', status: 500 },
      { kind: 'cut', after: Math.floor(random() * 40) },
    ])
  }
  const events = {
    send: () => device.send(),
    // Listed twice, so sending is drawn twice as often as any other event.
    sendAgain: () => device.send(),
    accept: () => device.accept(),
    retry: () => device.retry(),
    lookAgain: () => void device.session.lookAgain(),
    takeBack: () => void device.session.takeBack(),
    leave: () => device.leave(),
    leaveForLong: () => device.leave(random() * longestPause),
    reload: () => device.reload(),
    goOnElsewhere: () => void (device = device === phone ? second : phone),
    beginAnew: () => void device.session.beginAnew(),
    switchTo() {
      const { conversationId } = pick(device.conversations) ?? {}
      if (conversationId) void device.session.switchTo(conversationId, {})
    },
    restartService() {
      service.restart()
      for (const { network } of devices) network.cut()
    },
    goOffline() {
      isOffline = true
      device.network.cut()
    },
    goOnline: () => void (isOffline = false),
    storm: () => void (share = 0.5),
    calm: () => void (share = 0),
  }
  for (let step = 0; step < steps; step++) {
    // Set before each step, since a reload or a return gives the device a new network that knows
    // neither.
    Object.assign(device.network, { isOffline, trouble })
    // Two factors make short pauses likelier: 0.5 and 0.5 wait 2000 ms, not 4000.
    await device.wait(random() * random() * longestPause)
    await pick(Object.values(events))()
  }
  await settle(devices)
  const problems = problemsOf(devices)
  service.store.close()
  return problems
}
