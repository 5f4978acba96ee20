import { cfImageMobile } from '@/api/images'
import type { HtmlThemeRecord } from '@/cards'
import type { RoleCard } from '@/roles'

/** The role as its own record tells of it. */
export interface RoleRecord extends RoleCard {
  roleDetailDesc?: string
  welcome?: string
  roleWelcome?: string
  roleSpeech?: string
  speechSpeed?: number
  talkExample?: { roleType: 'user' | 'ai'; content: string }[]
  themeId?: string
  /** The look of its HTML cards. */
  theme?: HtmlThemeRecord
}

/** The role's small picture, as the panels under its replies show it. */
export const roleAvatarOf = (role?: RoleRecord) => cfImageMobile(role?.roleAvatar, 'avatarMedium')
