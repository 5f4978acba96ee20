import type { Clock } from '@/platform/clock'
import type { WritingError } from '../../model/languageModel'
import type { Writer } from '../writer/writer'
import type { SocketListener } from '../../frame/socket'
import { Refusal } from './refusal'
import { frameOf, type SocketLine } from './stream'

/** What tests and developers can make go wrong. */
export type Trouble = SocketTrouble | WriterTrouble

type SocketTrouble = { side: 'socket' } & (
  | { kind: 'delay'; milliseconds: number }
  /** Turns the turn away, as the service itself would. */
  | { kind: 'refuse'; errorType: string }
  /** Breaks the socket off after so many events. */
  | { kind: 'cut'; after: number }
  /** Sends nothing more after so many events; the socket stays open. */
  | { kind: 'hang'; after: number }
)

/** Ends an admitted turn with an error after so many pieces of text. */
interface WriterTrouble {
  side: 'writer'
  kind: 'fail'
  errorType: WritingError
  after: number
}

export function withTrouble(
  trouble: SocketTrouble | undefined,
  line: SocketLine,
  clock: Clock,
  connect: (line: SocketLine) => SocketListener,
): SocketListener {
  switch (trouble?.kind) {
    case undefined:
      return connect(line)
    case 'delay':
      return connect(slowLine(line, clock, trouble.milliseconds))
    case 'refuse':
      return refusingPeer(line, trouble.errorType)
    case 'cut':
      return connect(limitedLine(line, trouble.after, () => line.cut()))
    case 'hang':
      return connect(limitedLine(line, trouble.after, () => {}))
  }
}

function slowLine(line: SocketLine, clock: Clock, milliseconds: number): SocketLine {
  return {
    send: (frame) => void clock.after(milliseconds, () => line.send(frame)),
    end: () => void clock.after(milliseconds, () => line.end()),
    cut: () => line.cut(),
  }
}

function refusingPeer(line: SocketLine, errorType: string): SocketListener {
  return {
    receive(text) {
      if (!text.includes('clientTurnId')) return
      line.send(frameOf(1, 'error', new Refusal(errorType).inWords('en')))
      line.send(frameOf(2, 'done', {}))
      line.end()
    },
    closed() {},
  }
}

function limitedLine(line: SocketLine, events: number, whenUsedUp: () => void): SocketLine {
  let left = events
  if (left === 0) whenUsedUp()
  return {
    send(frame) {
      if (left > 0) line.send(frame)
      left -= 1
      if (left === 0) whenUsedUp()
    },
    end: () => left > 0 && line.end(),
    cut: () => line.cut(),
  }
}

export const failingWriter =
  ({ errorType, after }: WriterTrouble): Writer =>
  (_task, pen) => {
    for (let count = 0; count < after; count++) pen.write('And then… ')
    pen.fail(errorType)
    return () => {}
  }
