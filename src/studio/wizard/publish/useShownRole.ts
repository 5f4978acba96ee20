import { computed, nextTick } from 'vue'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { onReconnect, onLoad, usePage } from '@/platform/pages'
import { changeDraft, editRole, refreshRole, roleDraft } from '../../draft'
import { tellRefusal } from '../client'
import { offerUnsent } from '../offerUnsent'
import { formOf } from '../settings/roleForm'
import { useOpenRole } from '../useOpenRole'

/**
 * The role that the last step shows: the one in the making, or one that exists. That one's home hands
 * it over; a link opens the page without.
 */
export function useShownRole() {
  const { roleId } = usePage().query
  const isHere = computed(() => !roleId || roleDraft().characterRoleId === roleId)
  let refreshed: Promise<unknown> | undefined
  useOpenRole()

  /** The role may have changed since this tab knew it. */
  async function open() {
    const { draftId } = roleDraft()
    const isKnown = isHere.value
    if (roleId)
      await (refreshed = load(requestUrl.getRoleDetail, { roleId }).then(
        (role) => (isKnown ? refreshRole(role, draftId) : editRole(role)),
        tellRefusal,
      ))
    if (isHere.value) await offerUnsent(formOf(roleDraft()), changeDraft)
  }
  onLoad(() => void nextTick(open))
  onReconnect(() => void (isHere.value || open()))

  return {
    isHere,
    draft: computed(() => (isHere.value ? roleDraft() : {})),
    untilRefreshed: () => refreshed,
  }
}
