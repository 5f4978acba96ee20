import { cfImageMobile } from '@/api/images'
import type { RoleCard } from './roleCard'

export type CoverPreset = 'roleBackgroundMedium' | 'roleBackgroundSmall'

/** The picture on a role's card; empty when it has none. */
export const coverAddress = (role: RoleCard, preset: CoverPreset = 'roleBackgroundMedium') =>
  cfImageMobile(role.roleBackground || role.roleAvatar, preset)

/** Loads the pictures of cards that are about to be drawn. */
export function preloadCovers(roles: readonly RoleCard[]) {
  for (const role of roles) new Image().src = coverAddress(role)
}
