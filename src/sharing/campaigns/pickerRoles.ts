/*
 * Fetches recommended, followed or searched roles and brings their cards into the one shape that
 * the picker shows. Categories that the service has already grouped pass through as they are. A
 * failed load is left to the caller.
 */
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { t } from '@/i18n'
import { sharedEntryOf, type RoleCard } from '@/roles'
import type { PickerRole, RoleCategory } from './client'

const pageSize = 20
/** So many roles without a group of their own are shown as popular, and as many as new. */
const groupSize = 10

const pickerRole = (role: RoleCard): PickerRole => ({
  id: String(role.characterRoleId ?? role.id ?? ''),
  roleEntry: sharedEntryOf(role),
  roleName: role.roleName,
  roleDesc: role.roleDesc,
  roleAvatar: role.roleAvatar,
  talkNum: Number(role.talkNum) || 0,
})

export async function loadRecommended(): Promise<RoleCategory[]> {
  const { categories, list = [] } = await load(requestUrl.campaignRecommendedRoles)
  if (categories) return categories
  const roles = list.map(pickerRole)
  // Of 25 roles the first 10 are popular, the next 10 new, and the last 5 are left out. With 10 or
  // fewer the second group is empty and goes.
  return [
    { icon: '🔥', name: t('campaign.hotRoles'), roles: roles.slice(0, groupSize) },
    { icon: '✨', name: t('campaign.newRoles'), roles: roles.slice(groupSize, 2 * groupSize) },
  ].filter((category) => category.roles.length)
}

export async function loadFollowed(pageNum: number) {
  const { roleList = [] } = await load(requestUrl.getFollowRoleList, { pageNum, pageSize })
  // A full page counts as a sign of more, so exactly 20 roles lead to one further, empty page.
  return { rows: roleList.map(pickerRole), more: roleList.length >= pageSize }
}

/** A search also finds worlds and themes, which can't be shared. */
export async function searchRoles(label: string): Promise<PickerRole[]> {
  // Other kinds are dropped after paging, so fewer than 20 roles may remain.
  const query = { pageNum: 1, pageSize, label }
  const { results = [] } = await load(requestUrl.getCommunitySearch, query)
  return results.flatMap((result) => (result.type === 'role' ? [pickerRole(result)] : []))
}
