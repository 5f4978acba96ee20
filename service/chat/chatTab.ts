/*
 * Serves an account's list of chats and visual novels, and lets it pin, unpin and delete rows.
 * Conversations and novel sessions are first brought into one shape with an id, a time and a
 * function that builds the row; the list is then sorted by time, pinned rows are moved to the
 * front, and one page is cut out. Pins are records of their own under the same item ids, so
 * deleting a row has to delete its pin as well.
 */
import type { Account } from '../accounts/account'
import { sortedBy } from '../discover/order'
import { endpoint, type Call } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { oneOf, text } from '../frame/fields'
import { pageOf, paging } from '../discover/paging'
import { novelSessions, type NovelSession } from '../novels/session'
import { roles, type Role } from '../roles/role'
import { addressOf } from '../roles/roleCard'
import { wordsIn } from '../roles/words'
import type { Kind, Store } from '../store/store'
import { conversations, lastMessage, type Conversation } from './conversation'
import { removeConversation } from './conversationList'
import { noConversation, tooManyPins } from './texts'

/**
 * Counted for each account over chats and novels together.
 */
const mostPins = 5

interface Pin {
  accountId: string
  /** A role, or the session of a visual novel. */
  itemId: string
  pinnedTime: string
}

export const pins: Kind<Pin> = {
  name: 'pin',
  // One key for each account and item, so pinning again replaces the record instead of adding one.
  // Unpinning and deleting build the same key by hand and must change along with it.
  id: ({ accountId, itemId }) => `${accountId}/${itemId}`,
  owner: (pin) => pin.accountId,
}

/** The newest conversation with each role, last changed first. */
export function newestWithEachRole(store: Store, accountId: string): Conversation[] {
  // The first conversation found for a role wins, which relies on the store listing the last
  // changed first. A Map keeps the order of insertion, so the result stays in that order.
  const found = new Map<string, Conversation>()
  for (const conversation of store.list(conversations, { owner: accountId }))
    if (!found.has(conversation.roleId)) found.set(conversation.roleId, conversation)
  return [...found.values()]
}

type Reader = Omit<Call<object, Account>, 'fields'>

/**
 * The common shape of both sorts of row. The row itself is a function, because it needs further
 * lookups that are worth making just for the page shown.
 */
interface Item {
  itemId: string
  lastChatTime: string
  /** What tells it apart from other rows of the list. */
  row: () => object
}

/** Chats and visual novels, the latest first. */
function itemsOf(reader: Reader): Item[] {
  const { store, account } = reader
  const chats = newestWithEachRole(store, account.accountId).map((conversation) => ({
    itemId: conversation.roleId,
    lastChatTime: conversation.lastUpdateTime,
    row: () => chatRow(conversation, reader),
  }))
  const novels = store.list(novelSessions, { owner: account.accountId }).map((session) => ({
    itemId: session.sessionId,
    lastChatTime: session.lastChatTime,
    row: () => novelRow(session, reader),
  }))
  // Times are compared as numbers, since the two sources need not write them in the same form.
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
  // A session knows its project but not its role, so the cover is searched for among the roles by
  // project id.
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

/**
 * The role may be gone while its chat or session remains; the row is then still listed, without a
 * name.
 */
const faceOf = (role: Role | undefined, { language, origin }: Reader) => ({
  roleName: role ? wordsIn(language, role.roleName) : '',
  roleAvatar: addressOf(role?.roleAvatar ?? '', origin),
})

const list = endpoint(
  'GET',
  '/ai/character/conversation/unified',
  { account: 'required', fields: paging },
  ({ fields, ...reader }) => {
    const { store, account } = reader
    // Serves both the sorting and the output: having a key means pinned, and the value is the time
    // of pinning.
    const pinned = new Map(
      store.list(pins, { owner: account.accountId }).map((pin) => [pin.itemId, pin.pinnedTime]),
    )
    // Pinned rows count as 1 and others as 0, so they come first. Within each group the order by
    // time has to survive this second sort; the time of pinning plays no part.
    const found = sortedBy(itemsOf(reader), ({ itemId }) => Number(pinned.has(itemId)))
    const { page, size, hasNextPage } = pageOf(found, fields)
    const conversations = page.map(({ itemId, lastChatTime, row }) => ({
      ...row(),
      lastChatTime,
      isPinned: pinned.has(itemId),
      pinnedTime: pinned.get(itemId),
    }))
    // The total counts the rows before paging, while the size belongs to the page.
    return { conversations, size, total: found.length, hasNextPage }
  },
)

const item = { itemType: oneOf(['conversation', 'galgame']), itemId: text }

const pin = endpoint(
  'POST',
  '/ai/character/conversation/pinConversation',
  { account: 'required', fields: item },
  ({ fields: { itemId }, ...reader }) => {
    const { store, account } = reader
    const { accountId } = account
    // The item must be in the caller's own list, so a pin can't be set on somebody else's session
    // or on a role without a chat.
    if (!itemsOf(reader).some((one) => one.itemId === itemId)) fail(404, noConversation)
    // The item itself is left out of the count. With five pins, pinning one of them again counts
    // four others and passes, just renewing its time; a sixth item counts five and is refused.
    const others = store.list(pins, { owner: accountId }).filter((one) => one.itemId !== itemId)
    if (others.length >= mostPins) fail(400, tooManyPins, { error: 'PIN_LIMIT_REACHED' })
    store.put(pins, { accountId, itemId, pinnedTime: new Date().toISOString() })
  },
)

/**
 * The key starts with the caller's account id, so just their own pins can be reached.
 */
const unpin = endpoint(
  'POST',
  '/ai/character/conversation/unpinConversation',
  { account: 'required', fields: item },
  ({ fields: { itemId }, store, account: { accountId } }) =>
    store.delete(pins, `${accountId}/${itemId}`),
)

const remove = endpoint(
  'POST',
  '/ai/character/role/deleteConversation',
  { account: 'required', fields: item },
  ({ fields: { itemType, itemId }, store, account: { accountId } }) => {
    // Chats and pin go in one transaction. A pin left behind would have no row, yet still count
    // towards the limit.
    store.transaction(() => {
      if (itemType === 'galgame') removeNovelSession(store, accountId, itemId)
      else removeChats(store, accountId, itemId)
      store.delete(pins, `${accountId}/${itemId}`)
    })
  },
)

function removeNovelSession(store: Store, accountId: string, sessionId: string) {
  // A session that doesn't exist and one of another account get the same answer.
  if (store.get(novelSessions, sessionId)?.accountId !== accountId) fail(404, noConversation)
  store.delete(novelSessions, sessionId)
}

/** Also the older conversations with the role, which would else take the place of the newest. */
function removeChats(store: Store, accountId: string, roleId: string) {
  const found = store
    .list(conversations, { owner: accountId })
    .filter((conversation) => conversation.roleId === roleId)
  // Comes before the first removal, so a request that finds nothing changes nothing.
  if (!found.length) fail(404, noConversation)
  for (const { conversationId } of found) removeConversation(store, conversationId)
}

export const chatTabEndpoints = [list, pin, unpin, remove]
