import type { Clock } from '@/platform/clock'
import type { Mark, Passage } from '../turn'
import type { Outcome, StoryPen } from './storyWriter'

const beat = 45
const pause = 260

export type Message = (Passage & { text: string }) | Mark

/** Tells a turn that is known as a whole as a model would: over some seconds. */
export function recite(messages: Message[], outcome: Outcome, pen: StoryPen, clock: Clock) {
  const moments = momentsOf(messages, outcome)
  let cancel = () => {}
  const next = () => {
    const moment = moments.next()
    if (moment.done) return
    const [wait, act] = moment.value
    cancel = clock.after(wait, () => {
      act(pen)
      next()
    })
  }
  next()
  return () => cancel()
}

const isMark = (message: Message): message is Mark =>
  message.type !== 'narration' && message.type !== 'dialogue'

type Moment = [wait: number, act: (pen: StoryPen) => void]

function* momentsOf(messages: Message[], outcome: Outcome): Generator<Moment> {
  for (const message of messages) {
    if (isMark(message)) {
      yield [pause, (pen) => pen.mark(message)]
      continue
    }
    const { text, ...passage } = message
    yield [pause, (pen) => pen.begin(passage)]
    for (const piece of piecesOf(text)) yield [beat, (pen) => pen.write(piece)]
  }
  yield [pause, (pen) => pen.finish(outcome)]
}

/** A word or two at a time, in scripts without blanks a few signs. */
const piecesOf = (text: string) => text.match(/\s*(?:[\p{Script=Latin}’'-]+|.{1,3})/gsuy) ?? []
