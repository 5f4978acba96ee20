/*
 * Serves the tab that lists chats and visual novels together, with pinning, unpinning and
 * deleting. All of it rests on one set of items, in which a chat goes by its role's id and a novel
 * by its session's id. Pins are stored apart under the same ids and joined to the items when the
 * list is read. Whoever deletes an item must look at the list again afterwards, since an older
 * chat may take its place.
 */
import { sortedBy } from '../../frame/sorting'
import type { Account } from '../../frame/account'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf, optional, text } from '../../frame/fields'
import { pageOf, paging } from '../../frame/paging'
import { deleteGames } from '../../novels'
import { novelSessions } from '../../novels/session'
import { defineKind } from '../../store/kind'
import { itemsOf } from './chatTabItems'
import { coverFor } from '../../roles/access'
import { conversationsWith } from '../../roles/conversation'
import { forgetUnreadRole } from '../forgetUnread'
import { removeConversation } from '../history/conversationList'
import { listInTurn } from '../history/listInTurn'
import { noConversation, tooManyPins } from '../texts'

const mostPins = 5

interface Pin {
  accountId: string
  /** The role, or the session of a visual novel. The field's name is older than those. */
  roleId: string
  pinnedTime: string
}

export const pins = defineKind<Pin>({
  name: 'pin',
  // One pin for each account and item: pinning again overwrites the first. Unpinning and deleting
  // build the same key by hand, so all three must change together.
  id: ({ accountId, roleId }) => `${accountId}/${roleId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

const list = endpoint(
  'GET',
  '/ai/character/conversation/unified',
  { account: 'required', fields: paging },
  async ({ fields, ...reader }) => {
    const { store, account } = reader
    const pinned = new Map(
      store.list(pins, { owner: account.accountId }).map((pin) => [pin.roleId, pin.pinnedTime]),
    )
    const find = () => {
      // Pinned items count 1 and the others 0, and the higher number comes first. This happens
      // before the page is cut, so pins from far down reach the first page.
      const found = sortedBy(itemsOf(reader), ({ itemId }) => Number(pinned.has(itemId)))
      return { ...pageOf(found, fields), total: found.length }
    }
    const { rows, ...rest } = await listInTurn(reader, find, ({ itemId, lastChatTime, row }) => ({
      ...row(),
      lastChatTime,
      isPinned: pinned.has(itemId),
      pinnedTime: pinned.get(itemId),
    }))
    return { conversations: rows, ...rest }
  },
)

const item = { itemType: oneOf(['conversation', 'galgame']), itemId: text }

const pin = endpoint(
  'POST',
  '/ai/character/conversation/pinConversation',
  { account: 'evenBanned', fields: item },
  ({ fields: { itemId }, ...reader }) => {
    const { store, account } = reader
    const { accountId } = account
    // Taking the item out of the set tells whether it is listed, and also keeps it from counting
    // against itself: with five pins, pinning one of them again finds four others and passes. Pins
    // of items that are no longer listed don't count either.
    const listed = new Set(itemsOf(reader).map((one) => one.itemId))
    if (!listed.delete(itemId)) fail(404, noConversation)
    const others = store.list(pins, { owner: accountId }).filter((pin) => listed.has(pin.roleId))
    if (others.length >= mostPins) fail(400, tooManyPins, { error: 'PIN_LIMIT_REACHED' })
    store.put(pins, { accountId, roleId: itemId, pinnedTime: new Date().toISOString() })
  },
)

const unpin = endpoint(
  'POST',
  '/ai/character/conversation/unpinConversation',
  { account: 'evenBanned', fields: item },
  ({ fields: { itemId }, store, account: { accountId } }) =>
    store.delete(pins, `${accountId}/${itemId}`),
)

const remove = endpoint(
  'POST',
  '/ai/character/role/deleteConversation',
  { account: 'evenBanned', fields: { ...item, conversationId: optional(text) } },
  async ({ fields: { itemType, itemId, conversationId }, ...reader }) => {
    const { store, account } = reader
    const { accountId } = account
    if (itemType === 'galgame') await removeNovelSession(reader, itemId)
    else await removeChat(reader, itemId, conversationId)
    // Read only after the removal. If an older chat with the role remains, the item is still
    // listed and keeps its pin; otherwise the pin goes, and can't come back with a later chat.
    const isListed = itemsOf(reader).some((one) => one.itemId === itemId)
    if (!isListed) store.delete(pins, `${accountId}/${itemId}`)
  },
)

async function removeNovelSession(reader: Asker<Account>, sessionId: string) {
  const { store, account } = reader
  const session = store.get(novelSessions, sessionId)
  // A session that is gone and one of another account are answered alike.
  if (session?.accountId !== account.accountId) return fail(404, noConversation)
  const cover = coverFor(reader, session.projectId)
  await deleteGames(store, session)
  if (cover) await forgetUnreadRole(store, cover.characterRoleId)
}

/**
 * Removes the newest chat with the role, and lists the one before it. A call that is repeated names
 * the `conversationId`, so that it removes no second one.
 */
function removeChat(reader: Asker<Account>, roleId: string, conversationId?: string) {
  // Without an id, each conversation matches itself, so the first one found is taken. With an id,
  // only that one will do, and a repeated call ends in a 404.
  const found = conversationsWith(reader.store, reader.account.accountId, roleId).find(
    (one) => (conversationId ?? one.conversationId) === one.conversationId,
  )
  return removeConversation(reader, found ?? fail(404, noConversation))
}

export const chatTabEndpoints = [list, pin, unpin, remove]
