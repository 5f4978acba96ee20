import { cfImageMobile } from '@/api/images'
import type { HtmlThemeRecord } from '@/cards'
import type { RoleDetail } from '@/roles'

/** The role's record, with what only a chat needs of it. */
export interface RoleRecord extends RoleDetail {
  themeId?: string
  /** The look of its HTML cards. */
  theme?: HtmlThemeRecord
}

/** The role's small picture, as the panels under its replies show it. */
export const roleAvatarOf = (role?: RoleRecord) => cfImageMobile(role?.roleAvatar, 'avatarMedium')
