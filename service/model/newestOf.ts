import { endsOf } from './endsOf'
import { firstRead, type Room } from './firstRead'
import { sizeOfLine, tokensOfFrame } from './tokens'

interface Reading<Told> extends Room {
  isReply: (told: Told) => boolean
}

/** What of a talk is read: its newest part, and in any case the last message with what it answers. */
export function newestOf<Told extends { text: string }>(
  talk: readonly Told[],
  { isReply, ...room }: Reading<Told>,
): Told[] {
  const lines = [...talk]
  const last = lines.length - 1
  const answered = lines.findLastIndex((one, index) => index < last && isReply(one))
  const reply = lines[answered]
  if (reply) {
    const behind = lines.slice(answered + 1).map(({ text }) => sizeOfLine(text))
    const left = behind.reduce((rest, size) => rest - size, room.tokens)
    lines[answered] = { ...reply, text: endsOf(reply.text, left - tokensOfFrame) }
  }
  const sizes = lines.map(({ text }) => sizeOfLine(text))
  const first = firstRead(sizes, room)
  // Many models take only talk that a user begins.
  const user = lines.findIndex((one, index) => index >= first && !isReply(one))
  const begin = first && user > 0 ? user : first
  return lines.slice(lines[answered]?.text ? Math.min(begin, answered) : begin)
}
