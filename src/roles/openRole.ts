import { navigateTo } from '@/platform/pages'
import { resolveRoleEntryUrl } from './entry'
import { previewOf } from './previewOf'
import { novelUrlOf, type RoleCard } from './roleCard'

/** What a tap on a role does in every list: a visual novel opens its title screen. */
export async function openRole(role: RoleCard): Promise<void> {
  const url = novelUrlOf(role) ?? resolveRoleEntryUrl(role)
  if (url) await navigateTo(url, previewOf(role))
}
