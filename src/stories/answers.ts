/*
 * Types the answers of the story routes by merging them into the shared `Answers` map, with
 * nothing left at run time. The payload usually sits in `data` beside `code`, but the start of a
 * conversation has its fields next to `code`. Where `code` is optional, a reader must allow for
 * its absence, as `addRole` does by taking a missing or zero code as success.
 */
import type { StoryRole } from './cast'
import type { StoryConversation } from './conversation'
import type { StoryPremise } from './premise'
import type { RunningTurn } from './session/state'
import type { StoryItem, StoryRow, Suggestion } from './session/timeline'

declare module '@/api/answers' {
  interface Answers {
    'GET /story/premise/detail': { code: number; data: StoryPremise }
    'GET /story/premise/role/list': { code: number; data: StoryRole[] }
    'POST /story/premise/create': { code: number; data?: { premiseId: string } }
    'POST /story/premise/role/add': { code?: number; data?: { roleId: string } }
    'POST /story/conversation/start': StoryConversation & {
      code: number
      /**
       * Typed as text, unlike the lists that a generated turn brings in `messages` and
       * `suggestions`.
       */
      openingMessages: string
      statSystems: string
      statName: string
      writing?: RunningTurn
    }
    'GET /story/conversation/list': { code?: number; data?: StoryConversation[] }
    'GET /story/chat/history': { code: number; data: { list: StoryRow[]; writing?: RunningTurn } }
    'GET /story/pref/get': { code: number; data?: { value?: string } }
    'POST /story/generate': {
      code: number
      data: {
        id: string
        messageId: string
        turnNumber: number
        messages: StoryItem[]
        suggestions: Suggestion[]
        goalAchieved: boolean
      }
    }
  }
}
