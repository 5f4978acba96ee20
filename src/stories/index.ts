export type { StoryConversation } from './conversation'
