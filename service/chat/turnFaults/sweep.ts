/*
 * Plays one chat turn on a test service while a fault strikes at a chosen frame, then compares
 * what the page shows with what the store holds. playFault hooks the fault to the frame count of
 * the network, sends a message and moves the clock on until the session is idle or the limit is
 * reached. problemsOf then names what does not agree. Time is that of the TestClock, so minutes of
 * waiting need not pass in earnest.
 */
import type { Writer } from '../../writer/writer'
import { messages } from '../conversation'
import { TestClock, TestService } from '../testService'
import { turns } from '../turn'
import { Device, rowsOf } from './device'

export const faults = ['cut', 'hang', 'reload', 'double', 'refuse', 'stop'] as const

export interface FaultCase {
  fault: (typeof faults)[number]
  /** It strikes after so many frames. */
  frame: number
  /** An account without operation records. */
  plain: boolean
}

const typed = 'Where does this road lead?'
const pieces = Array.from({ length: 54 }, (_, index) => `word ${index} `)
/** A reply of the sweep: two frames before its stream, two to describe it, 54 words and its end. */
export const replyFrames = 60

const pace = 50
/**
 * Milliseconds. A turn that never ends is thus reported as a blocked composer instead of keeping
 * the loop running forever.
 */
const longestTurn = 400_000

/** Plays one turn through a fault. Returns what is wrong in the end; nothing when all is well. */
export async function playFault({ fault, frame, plain }: FaultCase): Promise<string[]> {
  const clock = new TestClock()
  // A refusal has two forms: at frame 0 the service is given a trouble for the socket, later the
  // writer fails after that many words. With 30 it fails after 30 words; with 59 it never does, as
  // the 54 words run out first.
  const failsAt = fault === 'refuse' && frame > 0 ? frame : undefined
  const service = new TestService({ clock, plain, writer: slowWriter(clock, failsAt) })
  if (fault === 'refuse' && frame === 0)
    service.chat.troubles.push({ side: 'socket', kind: 'refuse', errorType: 'server_busy' })
  const device = new Device(service, clock, service.converse())
  await pass(clock, 1000, pace)

  let hasStruck = false
  const strike = () => {
    const { network, session } = device.page
    // 'double' and 'refuse' match nothing here, as both are set up before the message is sent.
    if (fault === 'reload') device.reload()
    else if (fault === 'stop') session.sendStop()
    else if (fault === 'cut' || fault === 'hang') network[fault]()
  }
  const { network, room, session } = device.page
  network.isDoubling = fault === 'double'
  network.onFrame = (frames) => {
    if (hasStruck || frames < frame) return
    hasStruck = true
    strike()
  }
  room.setInputContent(typed)
  session.send()
  await pass(clock, 10_000, pace)
  for (let waited = 0; isBusy(device) && waited < longestTurn; waited += 1000)
    await pass(clock, 1000, 1000)
  // Late timers get their chance to spoil the result before it is judged.
  await pass(clock, 40_000, 1000)
  return problemsOf(device)
}

const isBusy = ({ page: { session } }: Device) =>
  session.isTimelineMutationBlocked || !!session.socket

function problemsOf(device: Device): string[] {
  const { service, conversationId, page } = device
  const stored = rowsOf(service.store.list(messages, { owner: conversationId }))
  const shown = page.room.talkList.filter((row) => !row.systemOnly)
  const wordsOf = (rows: typeof shown) => rows.map((row) => `${row.type} ${row.content}`)
  const held = stored.filter((row) => row.content === typed).length
  // Splitting at the text gives one part more than it occurs: once in the composer makes 2 parts,
  // so 1.
  const inComposer = page.room.composer.split(typed).length - 1
  const counted = service.store.list(turns, { owner: conversationId }).length
  // Each key is a problem and its value tells whether it is there. The text has to stand exactly
  // once, in the history or in the composer: 0 means that it was lost, 2 that it was doubled.
  const problems = {
    'the timeline differs from the history': wordsOf(shown).join() !== wordsOf(stored).join(),
    'the composer is blocked': isBusy(device),
    [`the text stands ${held + inComposer} times`]: held + inComposer !== 1,
    [`${counted} turns were counted, ${held} are in the history`]: counted !== held,
  }
  return Object.entries(problems).flatMap(([problem, isThere]) => (isThere ? problem : []))
}

function slowWriter(clock: TestClock, failsAt?: number): Writer {
  return (_task, pen) => {
    let written = 0
    let cancel = clock.after(pace, next)
    function next() {
      if (written === failsAt) return pen.fail('server_error')
      const piece = pieces[written]
      if (piece === undefined) return pen.finish()
      written += 1
      pen.write(piece)
      cancel = clock.after(pace, next)
    }
    // A function that looks up `cancel` when called, since each word sets a new timer and only the
    // newest is still to come.
    return () => cancel()
  }
}

/** Lets time pass in steps, with room for answers in between. */
async function pass(clock: TestClock, time: number, step: number) {
  for (let passed = 0; passed < time; passed += step) {
    clock.advance(step)
    // Promises and callbacks that are due run here; without it, the clock would run ahead of the
    // answers.
    await new Promise(setImmediate)
  }
}
