import { defineKind } from '../store/kind'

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

/** An account's conversations, last changed first. */
export const conversations = defineKind<Conversation>({
  name: 'conversation',
  id: (conversation) => conversation.conversationId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (conversation) => Date.parse(conversation.lastUpdateTime),
  countsFor: ({ isChat, roleId }) => (isChat ? [roleId] : []),
})
