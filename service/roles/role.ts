import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import type { AiModeration } from '@/roles'
import type { HtmlTheme, RoleTheme } from './theme'
import type { Words } from '../frame/words'
import type { ExampleTurn } from './exampleTurn'
import type { ReplyForm } from './replyExample'
import { keepingLastOpen } from '../store/lastOpen'

export type ContentRating = 'G' | 'PG' | 'PG12' | 'PG15' | 'R18'

/** Letters. What the service writes keeps to them, too, or its author could not save it. */
export const longest = { roleName: 200, roleDesc: 500, roleDetailDesc: 10_000, roleWelcome: 3000 }

/** A role as the service keeps it. Fields that callers see keep their names on the wire. */
export interface Role {
  characterRoleId: string
  /** The number that some callers send in its place. */
  id: number
  /** Account of the author. */
  accountId: string
  roleName: Words
  roleDesc: Words
  /** The first message of a conversation. */
  roleWelcome: Words
  /** What the writer of replies knows beside the description. Only the author may read it. */
  roleDetailDesc: Words
  /** What it calls the user. */
  userName?: string
  roleSex?: 'man' | 'women' | 'other'
  /** The category that its author chose. */
  roleType?: string
  /** It stays private. */
  isDefineByTemplate?: boolean
  /** How it talks. */
  talkExample?: ExampleTurn[]
  speechSpeed?: number
  /** What each of its replies holds, by example. */
  roleOutputContract?: string
  /** Its author's rules about content, which a user's own go before. */
  jailbreak?: string
  /** Picture addresses; those of this service start with "/". */
  roleAvatar: string
  roleBackground: string
  /** Values of known tags, and what authors typed. */
  tags: string[]
  roleEntry: 'home' | 'chat'
  /** How its replies are written; rich text when absent. */
  replyForm?: ReplyForm
  theme?: RoleTheme
  htmlTheme?: HtmlTheme
  /** The voice that reads them aloud. */
  roleSpeech?: string
  /** Its replies are prepared and gone over, unless the user doesn't want that. */
  multiPass?: boolean
  /** A visual novel, which opens its title screen. */
  projectId?: string
  contentRating: ContentRating
  /** An administrator has rated it R18. The rating alone may be its author’s own. */
  isRatedAdult?: boolean
  recommendStatus: 'normal' | 'recommended' | 'demoted'
  /** An unlisted role opens for whoever has its address, and stands in no list. */
  roleVisibility: 'public' | 'unlisted' | 'private' | 'waitReview'
  hidesComments?: boolean
  reviewStatus?: 'passed' | 'rejected' | 'suggest_r18'
  /** Why a role was rejected, or waits for somebody to look at it. */
  reviewReason?: string
  textContentRating?: ContentRating
  imageContentRating?: ContentRating
  aiModeration?: AiModeration
  createTime: string
  /** When everybody could find it for the first time. */
  publishedAt?: string
  contentLastEditedAt: string
  /** How often somebody has begun a visual novel. Chats are counted by themselves. */
  talkNum: number
}

/** By what a role is known at a glance. */
export type Face = Pick<Role, 'roleName' | 'roleAvatar' | 'roleBackground'>

export const roles = defineKind<Role>({
  name: 'role',
  id: (role) => role.characterRoleId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (role) => Date.parse(role.createTime),
  indexes: ['projectId', 'htmlTheme.themeId'],
})

/** Whether everybody may know of it who has its address. */
export const isOpen = ({ roleVisibility }: Pick<Role, 'roleVisibility'>) =>
  roleVisibility === 'public' || roleVisibility === 'unlisted'

/** `putRole` stores a role, so that those who talk with it keep what was open to them. */
export const { put: putRole, kept: lastOpenRoles } = keepingLastOpen(roles, isOpen)

/** The role, where everybody finds it from now on. Only the first time is news. */
export const published = (role: Role): Role => ({
  ...role,
  roleVisibility: 'public',
  publishedAt: role.publishedAt ?? new Date().toISOString(),
})

/** What lists show of a visual novel. */
export const coverOf = (store: Store, projectId: string): Role | undefined =>
  store.list(roles, { where: { projectId } })[0]
