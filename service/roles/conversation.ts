import { defineKind } from '../store/kind'
import type { Store } from '../store/store'

export interface Conversation {
  conversationId: string
  /** Empty until a guest's conversation gets its first message from an account. */
  accountId: string
  roleId: string
  conversationTitle: string
  createTime: string
  lastUpdateTime: string
  /** Somebody has written in it who isn't the role's author: it's one of the role's chats. */
  isChat?: true
}

/** Who writes again so much later has left and come back. */
const aNight = 8 * 3600_000

/** An account's conversations, last changed first. */
export const conversations = defineKind<Conversation>({
  name: 'conversation',
  id: (conversation) => conversation.conversationId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (conversation) => Date.parse(conversation.lastUpdateTime),
  countsFor: ({ accountId, isChat, roleId, createTime, lastUpdateTime }) => [
    ...(isChat
      ? [
          `with ${roleId}`,
          `${lastUpdateTime.slice(0, 10)} ${roleId}`,
          `${createTime.slice(0, 10)} begun ${roleId}`,
          ...(Date.parse(lastUpdateTime) - Date.parse(createTime) > aNight
            ? [`${createTime.slice(0, 10)} returned ${roleId}`]
            : []),
        ]
      : []),
    ...(accountId ? [`${accountId} ${roleId}`] : []),
  ],
})

/** How many chats there are with a role. */
export const countChatsWith = (store: Store, roleId: string): number =>
  store.count(conversations, `with ${roleId}`)

/** The same of every role that has any, by its id. */
export const chatsOfRoles = (store: Store): Map<string, number> =>
  store.counts(conversations, 'with ')

/** An account's conversations with one role, last changed first. */
export const conversationsWith = (
  store: Store,
  accountId: string,
  roleId: string,
  limit?: number,
): Conversation[] => store.list(conversations, { owner: accountId, where: { roleId }, limit })
