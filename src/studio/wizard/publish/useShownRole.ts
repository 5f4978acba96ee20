import { computed, nextTick } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { onReconnect, onLoad, usePage } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'
import { changeDraft, editRole, refreshRole, roleDraft } from '../../draft'
import { tellRefusal } from '../client'
import { offerUnsent } from '../offerUnsent'
import { formOf } from '../settings/roleForm'
import { useNewestRole } from '../settings/useNewestRole'
import { useOpenRole } from '../useOpenRole'

/**
 * The role that the last step shows: the one in the making, or one that exists. That one's home hands
 * it over; a link opens the page without.
 */
export function useShownRole() {
  const { roleId } = usePage().query
  const isHere = computed(() => !roleId || roleDraft().characterRoleId === roleId)
  const ask = useLatest()
  const role = useOpenRole()
  let isSettled = false
  useNewestRole(
    role,
    () => role.value.typed ?? {},
    () => isSettled,
  )

  /** The role may have changed since this tab knew it. */
  async function open() {
    const { draftId } = roleDraft()
    const isKnown = isHere.value
    const isLatest = ask()
    if (roleId)
      await load(requestUrl.getRoleDetail, { roleId }).then(
        (role) => isLatest() && (isKnown ? refreshRole(role, draftId) : editRole(role)),
        tellRefusal,
      )
    if (isLatest() && isHere.value) await offerUnsent(formOf(roleDraft()), changeDraft)
  }
  onLoad(() => void nextTick(open))
  onReconnect(() => void (isHere.value || open()))

  return {
    isHere,
    draft: computed(() => (isHere.value ? roleDraft() : {})),
    /** What its author confirms stays as they saw it: an answer that comes later changes nothing. */
    settle() {
      isSettled = true
      ask()
    },
  }
}
