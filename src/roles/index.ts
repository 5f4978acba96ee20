export { preloadCovers } from './coverAddress'
export {
  isHomeEntry,
  resolveRoleEntryUrl,
  resolveRoleShareUrl,
  ROLE_ENTRY_CHAT,
  ROLE_ENTRY_HOME,
  sharedEntryOf,
  shouldPrewarmHome,
} from './entry'
export { roleToFallbackBg } from './fallbackBackground'
export { openRole } from './openRole'
export { previewOf, roleOfPreview } from './previewOf'
export { cardKey, hasChats, isVisualNovel, novelUrlOf, tagsOf, type RoleCard } from './roleCard'
export type { AiModeration } from './aiModeration'
export type { RoleDetail } from './roleDetail'
export { default as RoleChats } from './RoleChats.vue'
export { default as RoleCover } from './RoleCover.vue'
export { default as RoleRecommendBadge } from './RoleRecommendBadge.vue'
export { default as DeleteRoleDialog } from './DeleteRoleDialog.vue'
