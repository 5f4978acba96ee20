/*
 * Describes a role's story and loads one by its id. The answer wraps the story in an object, which
 * is taken off here, so callers get the story itself.
 */
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'

/** A short scenario that belongs to one role. */
export interface RoleStory {
  id?: number
  storyTitle?: string
  storyDesc?: string
  storyWelcome?: string
  storyCompleteTarget?: string
  storyCompleteCond?: string
  roleAvatar?: string
  authorName?: string
  talkNum?: number
  completeNum?: number
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/story/detail': { story: RoleStory }
  }
}

export const loadRoleStory = async (storyId: string) =>
  (await load(requestUrl.storyDetail, { storyId })).story
