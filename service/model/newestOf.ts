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
  const [answered, last] = lines.slice(-2)
  const hasReply = !!answered && !!last && isReply(answered)
  if (hasReply) {
    const left = room.tokens - sizeOfLine(last.text) - tokensOfFrame
    lines.splice(-2, 1, { ...answered, text: endsOf(answered.text, left) })
  }
  const sizes = lines.map(({ text }) => sizeOfLine(text))
  const first = firstRead(sizes, room)
  // Many models take only talk that a user begins.
  const user = lines.findIndex((one, index) => index >= first && !isReply(one))
  const begin = first && user > 0 ? user : first
  return lines
    .slice(hasReply ? Math.min(begin, lines.length - 2) : begin)
    .filter(({ text }) => text)
}
