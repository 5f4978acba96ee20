import { withoutStateBlocks } from '@/cards/markup/stateBlock'
import { withoutModBlocks } from '@/mods'
import { withoutTags } from '@/ui/format/withoutTags'
import { endsOf } from '../../model/endsOf'
import { tokensOfFrame } from '../../model/tokens'
import type { Message } from '../message'
import { namesIn } from './names'
import type { Section } from './section'
import { fitting, roomForAsides } from './tokenBudget'
import type { Task } from './writer'

/** So many long ones share what there is room for. Of short ones there may be more. */
const mostLong = 4

/**
 * What the user has asked to be remembered, oldest first. It stands there even while the talk tells it,
 * so that every prompt begins alike.
 */
export function markedIn(task: Task): Section[] {
  const { marked = [], holds } = task
  const { name, user } = namesIn(task)
  const room = roomForAsides(holds)
  const longest = room / Math.min(mostLong, marked.length) - tokensOfFrame
  const newestFirst = marked.toReversed().map((message): Section => {
    const speaker = message.chatRole === 'AI' ? name : user
    const words = withoutIdeas(message)
    const text = words && `Always remember what ${speaker} said: ${words}`
    return { key: 'memory', text: endsOf(text, longest) }
  })
  return fitting(newestFirst, room).reverse()
}

/** What a reply offers and counts: choices that nobody took would read like events. */
const ofTheMoment =
  /<(choices|hc-btn|state)\b[^<>]*>[^]*?(?:<\/\1>|$)|<(hc-(?:meter|stat))\b[^<>]*>(?:<\/\2>)?/gi

export const eventsIn = (reply: string) => reply.replace(ofTheMoment, '').trimEnd()

/** What was said, without the ideas to choose from. */
export const withoutIdeas = ({ chatMessage }: Pick<Message, 'chatMessage'>): string =>
  wordsOf({ chatMessage: eventsIn(chatMessage) })

/** A message as its reader knows it. */
export const wordsOf = (message?: Pick<Message, 'chatMessage'>) =>
  withoutTags(withoutStateBlocks(withoutModBlocks(message?.chatMessage ?? ''))).trim()
