/*
 * Describes what the service answers for the lists of an author's works, and ties each answer to
 * its request. Nothing here exists at run time. Nearly every field is optional, so a reader has to
 * allow for its absence.
 */
import type { RoleCard } from '@/roles'

/** A role as its author sees it among their works. */
export interface OwnRole extends RoleCard {
  roleVisibility?: string | number
  reviewStatus?: string
  isPinned?: boolean
  updatedAt?: number
  updateTime?: number
}

export interface OwnNovel {
  projectId: string
  title?: string
  description?: string
  coverImage?: string
  playCount?: number
  isPublished?: boolean
  reviewStatus?: string
  contentRating?: string
}

/**
 * Both ids are optional, so a row's key can't rest on one of them alone.
 */
export interface OwnStory {
  premiseId?: string
  id?: string
  title?: string
  description?: string
  coverImage?: string
  visibility?: string
  reviewStatus?: string
  playCount?: number
}

export interface OwnWorld {
  worldId: string
  worldName?: string
  worldDescription?: string
  worldIcon?: string
  talkNum?: number
  updatedAt?: number
  updateTime?: number
  roleList?: RoleCard[]
}

export interface CreatorStats {
  totalRoles?: number
  totalWorlds?: number
  totalTalks?: number
}

/** A card that the service makes of a conversation. */
export interface CardTask {
  taskId: string
  /** "failed", or anything else while it is being made. */
  status: string
  /** Of 100. */
  progressPct?: number
  progressLabel?: string
  errorCode?: string
  errorMessage?: string
}

/**
 * Adds to the interface declared in that module rather than replacing it. The keys are the method
 * and path of a request. The list of stories comes in two forms, bare or wrapped in `list`, and a
 * reader must tell them apart.
 */
declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/createStats': { data?: CreatorStats }
    'GET /ai/character/conversation/createCard/tasks': { tasks?: CardTask[] }
    'GET /ai/character/role/list': { roleList?: OwnRole[]; size?: number; hasNextPage?: boolean }
    'GET /galgame/ai/project/my': { data?: { projects?: OwnNovel[] } }
    'GET /story/premise/my': { data?: OwnStory[] | { list?: OwnStory[] } }
    'GET /ai/character/world/list': {
      worldList?: OwnWorld[]
      size?: number
      hasNextPage?: boolean
    }
  }
}
