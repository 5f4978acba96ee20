/*
 * Turns a finished script into timed calls on a pen: a generator yields the moments in order, and
 * one timer at a time runs the next. A moment is drawn only after the one before it has acted, so
 * the function handed back can stop the reply between any two.
 */
import type { Clock } from '@/platform/clock'
import { randomOf } from '../../../content/random'
import type { PassBlock } from '../../message'
import type { Pen, PrepStep, Task, Writer } from '../writer'

/** A reply that is known as a whole before it is told. */
export interface Script {
  steps?: PrepStep[]
  thinking?: string
  text: string
  blocks?: PassBlock[]
}

const beat = 45
const stepTime = 550
const fewestPieces = 60
const mostPieces = 150

/** Tells a script as a model would: piece by piece over some seconds, cut anywhere. */
export function reciting(compose: (task: Task) => Script, clock: Clock): Writer {
  return (task, pen) => {
    const script = compose(task)
    const moments = momentsOf(script, task.variation)
    // Replaced with each new timer, so the returned function cancels the one now pending and not
    // the first.
    let cancel = () => {}
    const next = () => {
      const moment = moments.next()
      if (moment.done) return pen.finish()
      const [wait, act] = moment.value
      cancel = clock.after(wait, () => {
        act(pen)
        next()
      })
    }
    next()
    return () => cancel()
  }
}

type Moment = [wait: number, act: (pen: Pen) => void]

function* momentsOf({ steps, thinking, text, blocks }: Script, seed: string): Generator<Moment> {
  for (const step of steps ?? []) yield [stepTime, (pen) => pen.prepare(step)]
  for (const piece of piecesOf(thinking ?? '', seed)) yield [beat, (pen) => pen.think(piece)]
  for (const piece of piecesOf(text, seed)) yield [beat, (pen) => pen.write(piece)]
  if (!blocks) return
  yield [beat, (pen) => pen.endText()]
  for (const block of blocks) yield [stepTime, (pen) => pen.attach(block)]
}

function* piecesOf(text: string, seed: string) {
  const random = randomOf(seed)
  // A text of 300 characters aims at 100 pieces of about 3; one of 90 still aims at 60, about 1.5
  // each.
  const count = Math.min(mostPieces, Math.max(fewestPieces, text.length / 3))
  for (let start = 0, end; start < text.length; start = end) {
    // A piece is 0.4 to 1.6 times the average, but at least 1 character, or the loop would stand
    // still.
    end = start + Math.max(1, Math.round((text.length / count) * (0.4 + random() * 1.2)))
    // Never cut between the two halves of an emoji.
    if (/[\ud800-\udbff]/.test(text.charAt(end - 1))) end += 1
    yield text.slice(start, end)
  }
}
