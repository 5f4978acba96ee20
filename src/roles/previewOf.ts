import { tify } from '@/i18n'
import type { PagePreview } from '@/platform/pages'
import type { RoleCard } from './roleCard'

/** What a role's page can show at once: the card that was tapped. */
export const previewOf = (role: RoleCard): PagePreview => ({
  title: tify(role.roleName ?? role.name ?? ''),
  text: role.roleDesc,
  avatar: role.roleAvatar,
  background: role.roleBackground || role.roleAvatar,
})
