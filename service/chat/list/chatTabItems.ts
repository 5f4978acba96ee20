/*
 * Collects what the chat tab can show: one conversation for each role that was written to, and
 * each visual novel that has begun and isn't over. Both are brought into the same small shape of
 * id, time and a function for the row. Sorting, pinning and paging need only the id and time, so
 * the costlier search for last words and faces waits until a row is asked for.
 */
import type { Account } from '../../frame/account'
import { sortedBy } from '../../frame/sorting'
import type { Asker } from '../../frame/endpoint'
import { isBegun as isGameBegun } from '../../novels/NovelDesk'
import { novelSessions, savesOf, type NovelSession } from '../../novels/session'
import { coverFor, findFace } from '../../roles/access'
import type { Face } from '../../roles/role'
import { faceFor } from '../../roles/roleCard'
import type { Store } from '../../store/store'
import { conversations, type Conversation } from '../../roles/conversation'
import { isBegun } from '../message'
import { lastWords } from '../words'

/**
 * For each role that the account has written to, the conversation that a tap on the role opens: the
 * one changed last. The latest comes first.
 */
export function currentChats(store: Store, accountId: string): Conversation[] {
  const current = new Map<string, Conversation>()
  const writtenTo = new Set<string>()
  for (const conversation of store.list(conversations, { owner: accountId })) {
    const { roleId, conversationId } = conversation
    // The first conversation of a role wins, so this depends on the store listing the one changed
    // last first.
    if (!current.has(roleId)) current.set(roleId, conversation)
    // Any conversation with the role will do, not just the current one. A new, empty chat
    // therefore still appears if an older one has a message. Once one is found, the role's others
    // aren't searched.
    if (!writtenTo.has(roleId) && isBegun(store, conversationId)) writtenTo.add(roleId)
  }
  // A Map keeps the order of insertion, so the roles stay in the order of their latest
  // conversations.
  return [...current.values()].filter(({ roleId }) => writtenTo.has(roleId))
}

type Reader = Asker<Account>

interface Item {
  itemId: string
  lastChatTime: string
  /** The rest of the item's row, which is made only for the page that is shown. */
  row: () => object
}

/** Chats and visual novels, the latest first. */
export function itemsOf(reader: Reader): Item[] {
  const { store, account } = reader
  const chats = currentChats(store, account.accountId).map((conversation) => ({
    itemId: conversation.roleId,
    lastChatTime: conversation.lastUpdateTime,
    row: () => chatRow(conversation, reader),
  }))
  const novels = store
    .list(novelSessions, { owner: account.accountId })
    .filter(({ isOver, sessionId }) => !isOver && isGameBegun(store, sessionId))
    .map((session) => ({
      itemId: session.sessionId,
      lastChatTime: session.lastChatTime,
      row: () => novelRow(session, reader),
    }))
  // Times are compared as numbers, with the highest first, which merges the two kinds into one
  // order.
  return sortedBy([...chats, ...novels], (item) => Date.parse(item.lastChatTime))
}

function chatRow({ conversationId, roleId, conversationTitle }: Conversation, reader: Reader) {
  return {
    itemType: 'conversation',
    conversationRoleId: roleId,
    conversationId,
    title: conversationTitle,
    lastChat: lastWords(reader.store, conversationId),
    ...faceOf(findFace(reader, roleId), reader),
  }
}

/**
 * The last words of a novel are kept in its session, while those of a chat are looked up among its
 * messages.
 */
function novelRow({ sessionId, projectId, lastChat }: NovelSession, reader: Reader) {
  const novel = coverFor(reader, projectId)
  return {
    itemType: 'galgame',
    sessionId,
    projectId,
    hasSave: savesOf(reader.store, reader.account.accountId, projectId).length > 0,
    lastChat,
    ...faceOf(novel, reader),
  }
}

/**
 * A role or novel that can't be found still gets a row, with an empty name and picture, so that
 * its item can be deleted.
 */
const faceOf = (role: Face | undefined, reader: Reader) =>
  role ? faceFor(reader, role) : { roleName: '', roleAvatar: '' }
