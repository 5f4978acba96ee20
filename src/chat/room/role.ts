import { cfImageMobile } from '@/api/images'
import type { HtmlThemeRecord } from '@/cards'
import type { PagePreview } from '@/platform/pages'
import type { RoleDetail } from '@/roles'

/** The role's record, with what only a chat needs of it. */
export interface RoleRecord extends RoleDetail {
  themeId?: string
  /** The look of its HTML cards. */
  theme?: HtmlThemeRecord
}

/** The role as the card that was tapped tells of it, until its own record is there. */
export const roleOfPreview = (preview?: PagePreview): RoleRecord | undefined =>
  preview && {
    roleName: preview.title,
    roleDesc: preview.text,
    roleAvatar: preview.avatar,
    roleBackground: preview.background,
  }

/** The role's small picture, as the panels under its replies show it. */
export const roleAvatarOf = (role?: RoleRecord) => cfImageMobile(role?.roleAvatar, 'avatarMedium')
