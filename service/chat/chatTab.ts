import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { oneOf, text } from '../frame/fields'
import { pageOf, paging } from '../discover/paging'
import { roles } from '../roles/role'
import { addressOf } from '../roles/roleCard'
import { wordsIn } from '../roles/words'
import type { Kind, Store } from '../store/store'
import { conversations, lastMessage, type Conversation } from './conversation'
import { removeConversation } from './conversationList'
import { noConversation, tooManyPins } from './texts'

const mostPins = 5

interface Pin {
  accountId: string
  roleId: string
  pinnedTime: string
}

export const pins: Kind<Pin> = {
  name: 'pin',
  id: ({ accountId, roleId }) => `${accountId}/${roleId}`,
  owner: (pin) => pin.accountId,
}

/** The newest conversation with each role, last changed first. */
export function newestWithEachRole(store: Store, accountId: string): Conversation[] {
  const found = new Map<string, Conversation>()
  for (const conversation of store.list(conversations, { owner: accountId }))
    if (!found.has(conversation.roleId)) found.set(conversation.roleId, conversation)
  return [...found.values()]
}

const list = endpoint(
  'GET',
  '/ai/character/conversation/unified',
  { account: 'required', fields: paging },
  ({ fields, store, account, language, origin }) => {
    const pinned = new Map(
      store.list(pins, { owner: account.accountId }).map((pin) => [pin.roleId, pin.pinnedTime]),
    )
    const found = newestWithEachRole(store, account.accountId)
    const inOrder = [
      ...found.filter(({ roleId }) => pinned.has(roleId)),
      ...found.filter(({ roleId }) => !pinned.has(roleId)),
    ]
    const { page, size, hasNextPage } = pageOf(inOrder, fields)
    const rows = page.map(({ conversationId, roleId, conversationTitle, lastUpdateTime }) => {
      const role = store.get(roles, roleId)
      return {
        itemType: 'conversation',
        conversationRoleId: roleId,
        conversationId,
        title: conversationTitle,
        roleName: role ? wordsIn(language, role.roleName) : '',
        roleAvatar: addressOf(role?.roleAvatar ?? '', origin),
        lastChat: lastMessage(store, conversationId)?.chatMessage ?? '',
        lastChatTime: lastUpdateTime,
        isPinned: pinned.has(roleId),
        pinnedTime: pinned.get(roleId),
      }
    })
    return { conversations: rows, size, total: found.length, hasNextPage }
  },
)

/** Visual novels keep their sessions elsewhere, so none is found here by its id. */
const item = { itemType: oneOf(['conversation', 'galgame']), itemId: text }

const pin = endpoint(
  'POST',
  '/ai/character/conversation/pinConversation',
  { account: 'required', fields: item },
  ({ fields: { itemId: roleId }, store, account: { accountId } }) => {
    const withRole = newestWithEachRole(store, accountId)
    if (!withRole.some((one) => one.roleId === roleId)) fail(404, noConversation)
    const others = store.list(pins, { owner: accountId }).filter((one) => one.roleId !== roleId)
    if (others.length >= mostPins) fail(400, tooManyPins, { error: 'PIN_LIMIT_REACHED' })
    store.put(pins, { accountId, roleId, pinnedTime: new Date().toISOString() })
  },
)

const unpin = endpoint(
  'POST',
  '/ai/character/conversation/unpinConversation',
  { account: 'required', fields: item },
  ({ fields: { itemId }, store, account: { accountId } }) =>
    store.delete(pins, `${accountId}/${itemId}`),
)

/** Also the older conversations with the role, which would else take the place of the newest. */
const remove = endpoint(
  'POST',
  '/ai/character/role/deleteConversation',
  { account: 'required', fields: item },
  ({ fields: { itemId }, store, account: { accountId } }) => {
    const found = store
      .list(conversations, { owner: accountId })
      .filter(({ roleId }) => roleId === itemId)
    if (!found.length) fail(404, noConversation)
    store.transaction(() => {
      for (const { conversationId } of found) removeConversation(store, conversationId)
      store.delete(pins, `${accountId}/${itemId}`)
    })
  },
)

export const chatTabEndpoints = [list, pin, unpin, remove]
