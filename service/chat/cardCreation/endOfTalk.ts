import { mostRead } from '../../model/tokens'
import type { Store } from '../../store/store'
import { messages, type Message } from '../message'

/** Few models read more, and each order holds its talk until its turn comes. */
const mostLetters = 1_000_000

/** What a card is made of. The rest of a message may be much longer, such as its thoughts. */
export type Told = Pick<
  Message,
  'chatRole' | 'chatMessage' | 'position' | 'isSummary' | 'tellsUntil' | 'createTime'
>

/** What was said last in a conversation, oldest first. */
export function endOfTalk(store: Store, conversationId: string): Told[] {
  const said: Told[] = []
  let letters = 0
  for (const message of store.list(messages, { owner: conversationId, letters: mostRead })) {
    const { chatRole, chatMessage, position, isSummary, tellsUntil, createTime } = message
    said.push({ chatRole, chatMessage, position, isSummary, tellsUntil, createTime })
    letters += chatMessage.length
    if (letters >= mostLetters) break
  }
  return said.reverse()
}
