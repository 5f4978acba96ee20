import { pictureList } from '@/chat/room/pictures/pictureList'
import { addressOf } from '../frame/pictures'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

/** One message as it is stored. Callers get what is `readable` of it. */
export interface Message {
  chatId: string
  conversationId: string
  /** Rises within a conversation. */
  position: number
  chatRole: 'AI' | 'USER'
  chatMessage: string
  contentThinking?: string
  /** Written in card markup. */
  isV3: boolean
  /** What happened before the messages that the writer still reads. */
  isSummary?: boolean
  /** The position of the last message that a recap tells of. */
  tellsUntil?: number
  /** "stop", or why the reply ended early. */
  finishReason?: string
  model?: string
  createTime: string
  isPinned: boolean
  /** JSON text of a list of addresses. */
  aiImageUrls?: string
  passBlocks?: PassBlock[]
  /** The pictures that its writer has put in, once its reader has reworded it. */
  ownPictures?: string[]
  /** Its reader has put it into their own words. */
  isReworded?: boolean
  /** What its writer knows and its reader must not, as it stood after this message. */
  secret?: string
  /**
   * Of a recap: how things stood after all that it tells of. It is a text, as SQLite searches no record
   * that is nested 1000 deep, and anybody may write such a greeting.
   */
  standingText?: string
}

/** What a game counts, and whatever else the states of its cards tell. */
export interface Standing {
  status?: { label?: string; max?: number | string; markup?: string }[]
}

/** A message without what its reader must not know. They call the service by this `origin`. */
export const readable = (message: Message, origin: string): Message => ({
  ...message,
  secret: undefined,
  standingText: undefined,
  aiImageUrls: message.aiImageUrls && shownPictures(message.aiImageUrls, origin),
})

const shownPictures = (aiImageUrls: string, origin: string) =>
  JSON.stringify(pictureList(aiImageUrls).flatMap((picture) => addressOf(picture, origin) || []))

/** What the writer of these messages still hides. */
export const secretOf = (messages: readonly Message[]) =>
  messages.findLast(({ secret }) => secret !== undefined)?.secret

/** What a further pass over a finished reply brought. */
export interface PassBlock {
  passType: string
  outcome: 'ok' | 'failed' | 'skipped' | 'skipped_moderation'
  format: 'structured_markup' | ''
  payload?: string
  usageRef: string
}

const pinnedIn = (conversationId: string) => `pinned ${conversationId} `

/** A conversation's messages, newest first. */
export const messages = defineKind<Message>({
  name: 'message',
  id: (message) => message.chatId,
  owner: { kind: 'conversation', id: ({ conversationId }) => conversationId },
  time: (message) => message.position,
  // Most conversations have no recap and little to remember, and needn't be searched for it.
  countsFor: ({ isSummary, isPinned, conversationId, chatId }) => [
    ...(isSummary ? [conversationId] : []),
    ...(isPinned ? [pinnedIn(conversationId) + chatId] : []),
  ],
})

export const countPinned = (store: Store, conversationId: string): number =>
  store.counts(messages, pinnedIn(conversationId)).size

/** What its user wants to be remembered of a conversation, oldest first. */
export const pinnedMessages = (store: Store, conversationId: string): Message[] =>
  [...store.counts(messages, pinnedIn(conversationId)).keys()]
    .flatMap((chatId) => store.get(messages, chatId) ?? [])
    .sort((one, other) => one.position - other.position)

export const lastMessage = (store: Store, conversationId: string): Message | undefined =>
  store.list(messages, { owner: conversationId, limit: 1 })[0]

/** Recaps that can stand behind the last message. */
const mostRecaps = 10

/** The newest message that is no recap. */
export function lastSaid(store: Store, conversationId: string): Message | undefined {
  const last = lastMessage(store, conversationId)
  if (!last?.isSummary) return last
  return store
    .list(messages, { owner: conversationId, limit: mostRecaps + 1 })
    .find(({ isSummary }) => !isSummary)
}

/** What a message was answered. Between the two, a recap can stand. */
export function replyTo(store: Store, { conversationId, position }: Message): Message | undefined {
  const next = store
    .list(messages, { owner: conversationId, after: position, limit: 2 })
    .find(({ isSummary }) => !isSummary)
  return next?.chatRole === 'AI' ? next : undefined
}

/** Whether more than the greeting was said. Reads only the next message, as replies are longer. */
export const isBegun = (store: Store, conversationId: string) =>
  store.list(messages, { owner: conversationId, after: 1, limit: 1 }).length > 0

/** Whether the user has said anything in a conversation, be it only by rewording the greeting. */
export const hasOwnWords = (store: Store, conversationId: string) =>
  isBegun(store, conversationId) || !!lastMessage(store, conversationId)?.isReworded

export type NewMessage = Omit<Message, 'position' | 'isPinned' | 'isV3'> & Partial<Message>

export function addMessage(store: Store, message: NewMessage): Message {
  const position = (lastMessage(store, message.conversationId)?.position ?? 0) + 1
  return store.put(messages, { isPinned: false, isV3: false, position, ...message })
}

/** A recap that stands last moves behind the new message: readers see it above the reply. */
export function addUserMessage(store: Store, message: Omit<NewMessage, 'chatRole'>): Message {
  const { conversationId } = message
  const [last, before] = store.list(messages, { owner: conversationId, limit: 2 })
  const position = ((last?.isSummary ? before : last)?.position ?? 0) + 1
  if (last?.position === position) store.put(messages, { ...last, position: position + 1 })
  return addMessage(store, { ...message, chatRole: 'USER', position })
}

/** Stores a recap as the last message, in place of one that nothing was said after. */
export function addRecap(store: Store, recap: NewMessage): Message {
  return store.transaction(() => {
    const last = lastMessage(store, recap.conversationId)
    if (last?.isSummary) store.delete(messages, last.chatId)
    return addMessage(store, recap)
  })
}

/** Whether none of these messages was deleted or reworded since. */
export const standsThere = (store: Store, told: Message[]) =>
  told.every(({ chatId, chatMessage }) => store.get(messages, chatId)?.chatMessage === chatMessage)

/**
 * Whether more was said after the newest message that a device shows. Where that one is gone, all after
 * the `target` is news. Recaps and empty replies say nothing new.
 */
export function hasNews(
  store: Store,
  conversationId: string,
  { newestChatId, target }: { newestChatId: string; target: string },
): boolean {
  const known = [newestChatId, target]
    .map((chatId) => store.get(messages, chatId))
    .find((message) => message?.conversationId === conversationId)
  const since = store.each(messages, { owner: conversationId, after: known?.position })
  for (const { isSummary, chatMessage, contentThinking = '' } of since)
    if (!isSummary && (chatMessage + contentThinking).trim() !== '') return true
  return false
}
