import { withoutStateBlocks } from '@/cards/markup/stateBlock'
import { withoutModBlocks } from '@/mods'
import { withoutTags } from '@/ui/format/withoutTags'
import { shortened } from '../frame/words'
import type { Store } from '../store/store'
import { lastSaid, type Message } from './message'

/** The choices and figures of a reply. Read later, choices that nobody took would look like events. */
const ofTheMoment =
  /<(choices|hc-btn|state)\b[^<>]*>[^]*?(?:<\/\1>|$)|<(hc-(?:meter|stat))\b[^<>]*>(?:<\/\2>)?/gi

export const eventsIn = (reply: string) => reply.replace(ofTheMoment, '').trimEnd()

/** What was said, without what could be answered. */
export const wordsWithoutChoices = ({ chatMessage }: Pick<Message, 'chatMessage'>): string =>
  readableWords({ chatMessage: eventsIn(chatMessage) })

/** A message as its reader knows it. */
export const readableWords = (message?: Pick<Message, 'chatMessage'>) =>
  withoutTags(withoutStateBlocks(withoutModBlocks(message?.chatMessage ?? ''))).trim()

/** More than the line that a list has for a chat. */
export const longestPreview = 500

/** How a chat ended, for lists of many. It is cut last: else markup that is left open would be shown. */
export const lastWords = (store: Store, conversationId: string) =>
  shortened(readableWords(lastSaid(store, conversationId)), longestPreview)
