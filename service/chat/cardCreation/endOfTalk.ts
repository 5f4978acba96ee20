import type { Store } from '../../store/store'
import { lastMessage, messages, type Message } from '../message'

/** Few models read more, and each order holds its talk until its turn comes. */
const mostLetters = 1_000_000
const page = 20

/** What a card is made of. The rest of a message may be much longer, such as its thoughts. */
export type Told = Pick<
  Message,
  'chatRole' | 'chatMessage' | 'position' | 'isSummary' | 'tellsUntil' | 'createTime'
>

/** What was said last in a conversation, oldest first. */
export function endOfTalk(store: Store, conversationId: string): Told[] {
  const said: Told[] = []
  let letters = 0
  for (const message of backwards(store, conversationId)) {
    const { chatRole, chatMessage, position, isSummary, tellsUntil, createTime } = message
    said.push({ chatRole, chatMessage, position, isSummary, tellsUntil, createTime })
    letters += chatMessage.length
    if (letters >= mostLetters) break
  }
  return said.reverse()
}

function* backwards(store: Store, owner: string): Generator<Message> {
  for (let end = lastMessage(store, owner)?.position ?? 0; end > 0; end -= page)
    yield* store
      .list(messages, { owner, after: end - page, limit: page })
      .filter(({ position }) => position <= end)
      .reverse()
}
