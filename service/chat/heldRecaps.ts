import type { Store } from '../store/store'
import { messages, type Message } from './message'

type Placed = Pick<Message, 'tellsUntil' | 'position'>

/**
 * The position of the last message that a recap tells of. Older recaps don’t name it: they told of
 * all but the message right above them.
 */
export const toldUntil = ({ tellsUntil, position }: Placed) => tellsUntil ?? position - 2

/**
 * Whether a recap still holds for a talk that ends at this position: all that it tells of must be
 * there, and about half of what was said after that. With less, there is room for the words
 * themselves again.
 */
export const holdsAt = (recap: Placed, position: number) =>
  toldUntil(recap) < position && (toldUntil(recap) + recap.position) / 2 <= position

/** Most conversations have no recaps, and needn’t be searched for them. */
const recapsIn = (store: Store, owner: string, limit?: number) =>
  store.count(messages, owner)
    ? store.list(messages, { owner, where: { isSummary: 1 }, limit })
    : []

/** The recap that tells of the time before, where a talk ends with this message. */
export function recapFor(
  store: Store,
  { conversationId, position }: Pick<Message, 'conversationId' | 'position'>,
): Message | undefined {
  const holds = (recap: Message) => holdsAt(recap, position)
  return (
    recapsIn(store, conversationId, 1).find(holds) ?? recapsIn(store, conversationId).find(holds)
  )
}

/** Recaps that tell of a message go when it is deleted or reworded. */
export function forgetRecapsOf(store: Store, { conversationId, position }: Message) {
  for (const recap of recapsIn(store, conversationId))
    if (toldUntil(recap) >= position) store.delete(messages, recap.chatId)
}
