import { withoutStateBlocks } from '@/cards/markup/stateBlock'
import { withoutModBlocks } from '@/mods'
import { withoutTags } from '@/ui/format/withoutTags'
import type { Message } from './message'

/** What a reply offers and counts: choices that nobody took would read like events. */
const ofTheMoment =
  /<(choices|hc-btn|state)\b[^<>]*>[^]*?(?:<\/\1>|$)|<(hc-(?:meter|stat))\b[^<>]*>(?:<\/\2>)?/gi

export const eventsIn = (reply: string) => reply.replace(ofTheMoment, '').trimEnd()

/** What was said, without what could be answered. */
export const wordsWithoutChoices = ({ chatMessage }: Pick<Message, 'chatMessage'>): string =>
  readableWords({ chatMessage: eventsIn(chatMessage) })

/** A message as its reader knows it. */
export const readableWords = (message?: Pick<Message, 'chatMessage'>) =>
  withoutTags(withoutStateBlocks(withoutModBlocks(message?.chatMessage ?? ''))).trim()
