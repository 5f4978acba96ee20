/*
 * Gathers the rows of an account's chat list from two sources, conversations and visual novel
 * sessions. Conversations are first cut down to one for each role, then both sources are mapped to
 * a shared shape and sorted by their last time. The caller gets functions for the rows and calls
 * them for those it shows, so names, pictures and last messages aren't looked up before that.
 */
import type { Account } from '../accounts/account'
import { sortedBy } from '../discover/order'
import type { Asker } from '../frame/endpoint'
import { novelSessions, type NovelSession } from '../novels/session'
import { roles, type Role } from '../roles/role'
import { addressOf } from '../roles/roleCard'
import { wordsIn } from '../roles/words'
import type { Store } from '../store/store'
import { conversations, lastMessage, type Conversation } from './conversation'

/** The newest conversation with each role, last changed first. */
export function newestWithEachRole(store: Store, accountId: string): Conversation[] {
  // Keeps the first conversation met for each role, so the store's order, last changed first,
  // decides which one stands for it. With a chat for role A, then B, then an older one for A, the
  // result is A's first and B's.
  const found = new Map<string, Conversation>()
  for (const conversation of store.list(conversations, { owner: accountId }))
    if (!found.has(conversation.roleId)) found.set(conversation.roleId, conversation)
  return [...found.values()]
}

type Reader = Asker<Account>

interface Item {
  itemId: string
  lastChatTime: string
  /** What tells it apart from other rows of the list. */
  row: () => object
}

/** Chats and visual novels, the latest first. */
export function itemsOf(reader: Reader): Item[] {
  const { store, account } = reader
  const chats = newestWithEachRole(store, account.accountId).map((conversation) => ({
    itemId: conversation.roleId,
    lastChatTime: conversation.lastUpdateTime,
    // Holds on to the reader, whose language and origin shape the name and the picture's address.
    row: () => chatRow(conversation, reader),
  }))
  const novels = store.list(novelSessions, { owner: account.accountId }).map((session) => ({
    itemId: session.sessionId,
    lastChatTime: session.lastChatTime,
    row: () => novelRow(session, reader),
  }))
  // Parsed to numbers, so that times written with and without milliseconds compare rightly.
  return sortedBy([...chats, ...novels], (item) => Date.parse(item.lastChatTime))
}

function chatRow({ conversationId, roleId, conversationTitle }: Conversation, reader: Reader) {
  return {
    itemType: 'conversation',
    conversationRoleId: roleId,
    conversationId,
    title: conversationTitle,
    lastChat: lastMessage(reader.store, conversationId)?.chatMessage ?? '',
    ...faceOf(reader.store.get(roles, roleId), reader),
  }
}

function novelRow({ sessionId, projectId, hasSave, lastChat }: NovelSession, reader: Reader) {
  // The name and picture come from the role with the same project id, as the session stores
  // neither.
  const novel = reader.store.list(roles).find((role) => role.projectId === projectId)
  return {
    itemType: 'galgame',
    sessionId,
    projectId,
    hasSave,
    lastChat,
    ...faceOf(novel, reader),
  }
}

const faceOf = (role: Role | undefined, { language, origin }: Reader) => ({
  roleName: role ? wordsIn(language, role.roleName) : '',
  roleAvatar: addressOf(role?.roleAvatar ?? '', origin),
})
