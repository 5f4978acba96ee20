import { endpoint, type Asker } from '../../frame/endpoint'
import { text, textUpTo } from '../../frame/fields'
import { findRole, isLiving } from '../../roles/access'
import { roleDetail } from '../../roleHome/detail'
import { requireConversation } from '../caller'
import { forgetUnreadRole } from '../forgetUnread'
import { chatOf } from '../turns/chatOf'
import { conversations, conversationsWith, type Conversation } from '../../roles/conversation'
import { lastWords } from '../words'
import { begin } from '../start'
import { listInTurn } from './listInTurn'

const ofRole = endpoint(
  'GET',
  '/ai/character/role/historyConversation',
  { account: 'required', fields: { roleId: text } },
  async ({ fields: { roleId }, ...call }) => {
    const { store, account } = call
    const { rows: conversations } = await listInTurn(
      call,
      () => ({ page: conversationsWith(store, account.accountId, roleId) }),
      ({ conversationId, conversationTitle, createTime, lastUpdateTime }) => ({
        ...{ conversationId, conversationTitle, createTime, lastUpdateTime },
        lastChat: lastWords(store, conversationId),
      }),
    )
    // Nothing is left of a deleted role whose last chat is gone.
    const role = findRole(call, roleId)
    return { conversations, ...(role && { roleInfo: roleDetail(role, call) }) }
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
  ({ fields: { conversationId }, ...call }) =>
    removeConversation(call, requireConversation(call, conversationId)),
)

/**
 * If this chat is the reader’s only way to a private role, they get an empty one in its place. What
 * is left of a deleted role goes with its last chat.
 */
export async function removeConversation(reader: Asker, { conversationId, roleId }: Conversation) {
  const { store } = reader
  store.transaction(() => {
    const role = findRole(reader, roleId)
    store.forget(conversations, conversationId)
    if (role && isLiving(role) && !findRole(reader, roleId)) begin(reader, role)
  })
  // A reply is stopped only now that the chat is deleted: else a message that waits for its end
  // would still be taken in.
  chatOf(store).stop(conversationId)
  await forgetUnreadRole(store, roleId)
}

export const conversationEndpoints = [ofRole, rename, remove]
