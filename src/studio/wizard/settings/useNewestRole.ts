import type { ShallowRef } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { usePage } from '@/platform/pages'
import { useNewest } from '@/ui/drafts/useNewest'
import { refreshRole, type RoleDraft } from '../../draft'
import { isOnlyBegun } from '../../unsent'
import { isHeldBack } from '../visibility'

/**
 * Goes on from what another device has published, as long as nothing here is unsent. `typed` is what
 * stands in the form alone. What `isSettled` changes no more.
 */
export function useNewestRole(
  role: Readonly<ShallowRef<RoleDraft>>,
  typed: () => RoleDraft,
  isSettled = () => false,
) {
  const page = usePage()
  const isSent = () =>
    !isSettled() && !!role.value.stored && isOnlyBegun({ ...role.value, typed: typed() })

  useNewest(
    async () => {
      const { stored, characterRoleId: roleId } = role.value
      if (!isSent()) return
      const newest = await load(requestUrl.getRoleDetail, { roleId })
      // Only its author is told the details, and not once their session has ended.
      const isWhole = newest.roleDetailDesc !== undefined
      // A text that was refused may be the one that is mended here.
      if (isWhole && !isHeldBack(newest) && role.value.stored === stored) return newest
    },
    (newest) => page.visible && isSent() && refreshRole(newest, role.value.draftId),
  )
}
