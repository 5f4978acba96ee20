/*
 * Turns a played story into an item like those of the other chats. The title of the premise wins
 * over the story's own.
 */
import type { StoryConversation } from '@/stories'
import type { ConversationItem } from './conversation'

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
