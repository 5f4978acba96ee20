import { endpoint } from '../../frame/endpoint'
import { text, textUpTo } from '../../frame/fields'
import { requireRole } from '../../roles/access'
import { roleDetail } from '../../roleHome/detail'
import type { Store } from '../../store/store'
import { requireConversation } from '../caller'
import { chatOf } from '../turns/chatOf'
import { conversations } from '../../roles/conversation'
import { lastMessage } from '../message'

const ofRole = endpoint(
  'GET',
  '/ai/character/role/historyConversation',
  { account: 'required', fields: { roleId: text } },
  ({ fields: { roleId }, ...call }) => {
    const { store, account } = call
    const role = requireRole(call, roleId)
    const found = store
      .list(conversations, { owner: account.accountId })
      .filter((conversation) => conversation.roleId === roleId)
    return {
      conversations: found.map(({ conversationId, ...conversation }) => ({
        conversationId,
        conversationTitle: conversation.conversationTitle,
        createTime: conversation.createTime,
        lastUpdateTime: conversation.lastUpdateTime,
        lastChat: lastMessage(store, conversationId)?.chatMessage ?? '',
      })),
      roleInfo: roleDetail(role, call),
    }
  },
)

const rename = endpoint(
  'POST',
  '/ai/character/conversation/title',
  { account: 'evenBanned', fields: { conversationId: text, title: textUpTo(100) } },
  ({ fields: { conversationId, title }, ...call }) => {
    const conversation = requireConversation(call, conversationId)
    call.store.put(conversations, { ...conversation, conversationTitle: title })
  },
)

const remove = endpoint(
  'POST',
  '/ai/character/conversation/delete',
  { account: 'evenBanned', fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    requireConversation(call, conversationId)
    removeConversation(call.store, conversationId)
  },
)

export function removeConversation(store: Store, conversationId: string) {
  store.forget(conversations, conversationId)
  // Not before: a message that waits for the end of this reply would be let in.
  chatOf(store).stop(conversationId)
}

export const conversationEndpoints = [ofRole, rename, remove]
