import { tify } from '@/i18n'
import type { PagePreview } from '@/platform/pages'
import type { RoleCard } from './roleCard'
import type { RoleDetail } from './roleDetail'

/** What a role's page can show at once: the card that was tapped. */
export const previewOf = (role: RoleCard): PagePreview => ({
  title: tify(role.roleName ?? role.name ?? ''),
  text: role.roleDesc,
  avatar: role.roleAvatar,
  background: role.roleBackground || role.roleAvatar,
})

/** The role as the card that was tapped tells of it, until its own record is there. */
export const roleOfPreview = (preview?: PagePreview): RoleDetail | undefined =>
  preview && {
    roleName: preview.title,
    roleDesc: preview.text,
    roleAvatar: preview.avatar,
    roleBackground: preview.background,
  }
