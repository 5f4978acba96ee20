import type { CharacterStats } from './session/stats'

/** One way through an interactive story. */
export interface StoryConversation {
  conversationId: string
  premiseId: string
  premiseTitle?: string
  title?: string
  coverImage?: string
  /** How many turns were played. */
  currentTurn?: number
  /** "CURRENT" for the one that goes on when the story is entered. */
  conversationTag?: string
  lastActiveTime?: number | string
  createTime?: number | string
  characterStats?: CharacterStats | string
}
