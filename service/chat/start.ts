import { randomUUID } from 'node:crypto'
import { endpoint } from '../frame/endpoint'
import { accounts, isOnTheHouse } from '../frame/account'
import { optional, text } from '../frame/fields'
import { requireRoom } from '../frame/room'
import { requireLivingRole, requireRole, type ReadRole } from '../roles/access'
import type { DeletedRole } from '../roles/deletedRole'
import { addressOf } from '../frame/pictures'
import { requireConversation, type Calling } from './caller'
import { conversations, conversationsWith, type Conversation } from '../roles/conversation'
import { greetingOf } from './inOwnForm'
import { isUsed } from './isUsed'
import { addMessage, hasOwnWords, lastMessage, messages } from './message'

const start = endpoint(
  'POST',
  '/ai/character/conversation/start',
  { fields: { roleId: text, inviteCode: optional(text) } },
  ({ fields: { roleId, inviteCode }, ...call }) => {
    const { store, account, origin } = call
    const role = requireRole(call, roleId)
    const [known] = account ? conversationsWith(store, account.accountId, roleId, 1) : []
    const conversationId = known?.conversationId ?? createWithRoom(call, roleId)
    const isOld = hasOwnWords(store, conversationId)
    // Only the page for guests sends an `inviteCode`, and it draws no cards.
    const greeting = greetingOf(role, call.language, inviteCode !== undefined)
    if (!isOld) greet(call, greeting, conversationId)
    return {
      conversationId,
      historyConversation: isOld,
      defaultRelay: greeting.chatMessage,
      // Where all is free, an invite gives nothing.
      knowsInvite: !isOnTheHouse() && store.has(accounts, inviteCode ?? ''),
      roleInfo: { roleAvatar: addressOf(role.roleAvatar, origin) },
    }
  },
)

const startNew = endpoint(
  'POST',
  '/ai/character/conversation/saveAndStartNew',
  { fields: { conversationId: text } },
  ({ fields, ...call }) => {
    const conversation = requireConversation(call, fields.conversationId)
    const { roleId } = conversation
    // Anybody can name a guest's conversation, so the role is asked for again.
    const role = requireLivingRole(call, roleId)
    const conversationId = useAgain(call, conversation) ?? createWithRoom(call, roleId)
    const greeting = greetingOf(role, call.language)
    greet(call, greeting, conversationId)
    return { conversationId, defaultRelay: greeting.chatMessage }
  },
)

export const startEndpoints = [start, startNew]

/** How many of the newest chats are searched for an empty one. */
const latest = 20

/** Takes an empty chat before it makes a new one: else each further tap would leave one more. */
function useAgain({ account, store }: Calling, current: Conversation): string | undefined {
  const accountId = account?.accountId ?? ''
  const found = accountId ? conversationsWith(store, accountId, current.roleId, latest) : [current]
  const empty = found.find((conversation) => !isUsed(store, conversation))
  if (!empty) return undefined
  const now = new Date().toISOString()
  store.put(conversations, { ...empty, createTime: now, lastUpdateTime: now })
  return empty.conversationId
}

/** More than anybody opens, and few enough for the Chat tab to go by all of them. */
const mostChats = 50_000

function createWithRoom(call: Calling, roleId: string): string {
  const { account, store } = call
  if (account) requireRoom(store, conversations, account.accountId, mostChats)
  return create(call, roleId)
}

function create({ account, store }: Calling, roleId: string): string {
  const now = new Date().toISOString()
  return store.put(conversations, {
    conversationId: randomUUID(),
    accountId: account?.accountId ?? '',
    roleId,
    conversationTitle: '',
    createTime: now,
    lastUpdateTime: now,
  }).conversationId
}

/** A conversation with nothing but the greeting. */
export const begin = (call: Calling, role: ReadRole | DeletedRole) =>
  greet(call, greetingOf(role, call.language), create(call, role.characterRoleId))

/** The first message is stored, in the language that is spoken now. */
function greet(
  { store }: Calling,
  greeting: ReturnType<typeof greetingOf>,
  conversationId: string,
) {
  const known = lastMessage(store, conversationId)
  if (known) store.put(messages, { ...known, ...greeting })
  else
    addMessage(store, {
      chatId: randomUUID(),
      conversationId,
      chatRole: 'AI',
      ...greeting,
      createTime: new Date().toISOString(),
    })
}
