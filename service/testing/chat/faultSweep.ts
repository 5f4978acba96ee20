/*
 * Plays one typed message through one fault that strikes at a chosen frame, and returns what is
 * wrong afterwards. The writer gives out its words on the test clock, the network counts the
 * frames that reach the page, and its onFrame hook strikes.
 */
import type { Writer } from '../../chat/writer/writer'
import { TestClock, TestService } from '../TestService'
import { Device } from './device'
import { lossesOf, problemsOf, settle } from './outcome'

/**
 * "cut" and "hang" are also the names of the network's methods, which playFault calls by them.
 */
export const faults = ['cut', 'hang', 'reload', 'double', 'refuse', 'stop'] as const

/** Unaware: the app looks for records, and the service keeps none. */
export const accounts = ['recorded', 'plain', 'unaware'] as const

interface FaultCase {
  fault: (typeof faults)[number]
  /** It strikes after so many frames. */
  frame: number
  account: (typeof accounts)[number]
}

/** Two frames of acceptance, three that describe the reply, 53 words, and its end. */
export const replyFrames = 60
const words = Array.from({ length: 53 }, (_, index) => `word ${index} `)
const pace = 50

/** Plays one turn through a fault. Returns what is wrong in the end. */
export async function playFault({ fault, frame, account }: FaultCase): Promise<string[]> {
  const clock = new TestClock()
  // At frame 0 the service refuses at the socket; later the writer fails after that many words. A
  // number above 53 is not reached, as the writer has finished by then.
  const failsAt = fault === 'refuse' && frame > 0 ? frame : undefined
  const writer = slowWriter(clock, failsAt)
  const service = new TestService({ clock, plain: account !== 'recorded', writer })
  if (fault === 'refuse' && frame === 0)
    service.chat.troubles.push({ side: 'socket', kind: 'refuse', errorType: 'server_busy' })
  const device = new Device(service, clock, account !== 'plain')
  await device.wait(1000)

  const { network, room, session } = device.page
  network.isDoubling = fault === 'double'
  // The count is 0 when the socket opens. The hook is removed before it strikes, so that the fault
  // comes once.
  network.onFrame = (frames) => {
    if (frames < frame) return
    network.onFrame = undefined
    if (fault === 'reload') device.reload()
    else if (fault === 'stop') session.sendStop()
    else if (fault === 'cut' || fault === 'hang') network[fault]()
  }
  const typed = 'Where does this road lead?'
  room.setInputContent(typed)
  session.send()
  await device.wait(10_000)
  await settle(device)
  return [...problemsOf(device), ...lossesOf(device, [typed])]
}

function slowWriter(clock: TestClock, failsAt?: number): Writer {
  return (_task, pen) => {
    let written = 0
    let cancel = clock.after(pace, next)
    function next() {
      if (written === failsAt) return pen.fail('server_error')
      const word = words[written]
      if (word === undefined) return pen.finish()
      written += 1
      pen.write(word)
      cancel = clock.after(pace, next)
    }
    // Looks up cancel when called, since each word sets a new timer.
    return () => cancel()
  }
}
