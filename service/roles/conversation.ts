import { isCounted } from '../frame/account'
import { defineKind } from '../store/kind'
import { countRecent } from '../store/recent'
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
  /** Somebody who didn’t want to live was told of help here. */
  hasLifeline?: true
}

/** Who writes again so much later has left and come back. */
const aNight = 8 * 3600_000

/** An account's conversations, last changed first. */
export const conversations = defineKind<Conversation>({
  name: 'conversation',
  id: (conversation) => conversation.conversationId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (conversation) => Date.parse(conversation.lastUpdateTime),
  indexes: ['roleId'],
  countsFor: (conversation) => {
    const { accountId, isChat, roleId, createTime, lastUpdateTime } = conversation
    const own = accountId ? [`${accountId} ${roleId}`] : []
    if (!isChat) return own
    if (!isCounted(accountId)) return [...own, `uncounted ${roleId}`]
    const begun = createTime.slice(0, 10)
    return [
      ...own,
      `with ${roleId}`,
      `${lastUpdateTime.slice(0, 10)} ${roleId}`,
      `${begun} begun ${roleId}`,
      ...(hasReturned(conversation) ? [`${begun} returned ${roleId}`] : []),
    ]
  },
})

const hasReturned = ({ createTime, lastUpdateTime }: Conversation) =>
  Date.parse(lastUpdateTime) - Date.parse(createTime) > aNight

export const hasConversation = (store: Store, accountId: string, roleId: string): boolean =>
  store.count(conversations, `${accountId} ${roleId}`) > 0

/** How many chats there are with a role. */
export const countChatsWith = (store: Store, roleId: string): number =>
  store.count(conversations, `with ${roleId}`)

/** Whether anybody has a chat with it, be it one that counts in no figure. */
export const hasChats = (store: Store, roleId: string): boolean =>
  countChatsWith(store, roleId) + store.count(conversations, `uncounted ${roleId}`) > 0

/** The same of every role that has any, by its id. */
export const chatsOfRoles = (store: Store): Map<string, number> =>
  store.counts(conversations, 'with ')

/**
 * The chats with each role that were begun within the last days, or those of them whose user came
 * back after a night, or all that somebody has written in.
 */
export const recentChats = (
  store: Store,
  which: 'begun' | 'returned' | 'written',
  days: number,
  first?: number,
): Map<string, number> =>
  countRecent(store, conversations, days, first, which === 'written' ? '' : `${which} `)

/** An account's conversations with one role, last changed first. */
export const conversationsWith = (
  store: Store,
  accountId: string,
  roleId: string,
  limit?: number,
): Conversation[] => store.list(conversations, { owner: accountId, where: { roleId }, limit })
