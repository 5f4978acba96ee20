import { mostRead } from '../../../model/tokens'
import type { Store } from '../../../store/store'
import { recapFor, toldUntil } from '../../heldRecaps'
import { messages, type Message } from '../../message'
import { contextOf } from '../../settings/contextLevel'
import type { UserDefine } from '../../settings/userDefine'

const messagesOfLevel = 40
/**
 * The level that the largest choice counts as, which is all that the model holds. The one below it
 * is 5.
 */
const highestLevel = 8
const mostMessages = messagesOfLevel * highestLevel

/** How many messages a writer reads again for each reply, by the chosen length of its context. */
export const messagesRead = (settings: UserDefine | undefined): number =>
  messagesOfLevel * Math.min(contextOf(settings), highestLevel)

/**
 * What was said up to this message, oldest first, with the last recap at the very start. It begins
 * at the same message for many turns, so that a model needn’t read all of it anew.
 */
export function readingFor(store: Store, source: Message): Message[] {
  const { conversationId: owner, position } = source
  const recap = recapFor(store, source)
  const begin = (Math.floor(position / mostMessages) - 1) * mostMessages
  const after = Math.max(0, begin - 1, recap?.tellsUntil ?? 0)
  const limit = position - after
  const newest = store.list(messages, { owner, until: position, limit, letters: mostRead })
  const oldest = newest.at(-1)!.position
  const [first] = store.list(messages, { owner, after, limit: 1 })
  const isCut = first!.position < oldest
  // A talk is cut in steps: else each reply would push a message out, and wait for the next recap.
  const next = Math.ceil(oldest / messagesOfLevel) * messagesOfLevel
  const firstRead = isCut && position - next >= messagesOfLevel ? next : after + 1
  const said = newest.filter((one) => !one.isSummary && one.position >= firstRead).reverse()
  return [...(recap ? [recap] : []), ...said]
}

/**
 * What no recap tells of, oldest first, before the message that replies still read from: as much as
 * one more recap can tell.
 */
export function untoldBefore(store: Store, first: Message, recap?: Message): Message[] {
  const after = recap ? toldUntil(recap) : 0
  return store
    .list(messages, { owner: first.conversationId, after, limit: mostMessages, letters: mostRead })
    .filter(({ isSummary, position }) => !isSummary && position < first.position)
}
