import type { ConversationItem } from './conversation'

/** An interactive story that the user has begun. */
export interface StoryConversation {
  conversationId: string
  premiseId: string
  premiseTitle?: string
  title?: string
  coverImage?: string
  lastActiveTime?: string
}

export function storyRow(story: StoryConversation): ConversationItem {
  const { conversationId, premiseId, premiseTitle = '', title, coverImage } = story
  return {
    itemType: 'story',
    conversationId,
    premiseId,
    title: premiseTitle || title,
    avatar: coverImage,
    lastChat: `📖 ${premiseTitle}`,
    lastChatTime: story.lastActiveTime,
  }
}
