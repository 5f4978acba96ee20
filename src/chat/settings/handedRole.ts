import { useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import type { RoleDetail } from '@/roles'

/**
 * The role whose page opened this one. That page hands it over; after a reload nobody does. The next
 * page that opens takes its place, so it is to be asked for once.
 */
export async function handedRole(roleId: string): Promise<RoleDetail> {
  const handed = useSession().tempParam as Partial<RoleDetail> | null
  if (handed && String(handed.roleId ?? handed.characterRoleId) === roleId)
    return { ...handed } as RoleDetail
  return load(requestUrl.getRoleDetail, { roleId })
}
