type Time = string | number

/** One row of the Chat tab: a chat with a role, a visual novel or a story. */
export interface ConversationItem {
  /** "conversation", "galgame" for a visual novel, or "story". */
  itemType?: string
  /** The role that the conversation is with. */
  conversationRoleId?: string
  conversationId?: string
  /** Of a visual novel. */
  sessionId?: string
  projectId?: string
  hasSave?: boolean
  title?: string
  roleName?: string
  avatar?: string
  roleAvatar?: string
  /** The last message, which may hold markup. */
  lastChat?: string
  lastChatTime?: Time
  isPinned?: boolean
  pinnedTime?: Time
  /** Of a story. */
  premiseId?: string
}

export const isStory = ({ itemType }: ConversationItem) => itemType === 'story'

/** Milliseconds; a time that is missing or can't be read is the oldest. */
export const timeOf = (time?: Time): number => new Date(time || 0).getTime() || 0

/** Chats are told apart by their role, everything else by its own id. */
export function conversationKey(item: ConversationItem): string {
  const { itemType, conversationRoleId, sessionId, conversationId } = item
  if (itemType === 'conversation' && conversationRoleId) return `role ${conversationRoleId}`
  return `${itemType} ${sessionId ?? conversationId}`
}

/** Which of two conversations with the same role is listed. */
export function newerConversation(one: ConversationItem, other: ConversationItem) {
  const later =
    timeOf(other.lastChatTime) - timeOf(one.lastChatTime) ||
    timeOf(other.pinnedTime) - timeOf(one.pinnedTime) ||
    (one.conversationId ?? '').localeCompare(other.conversationId ?? '')
  return later > 0 ? other : one
}

/** How the service is told which row is meant. */
export function buildItemPayload({ itemType, sessionId, conversationRoleId }: ConversationItem) {
  return itemType === 'galgame'
    ? { itemType, itemId: sessionId }
    : { itemType: 'conversation', itemId: conversationRoleId }
}
