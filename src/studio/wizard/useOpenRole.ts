import { onScopeDispose, shallowRef, watch } from 'vue'
import { holdOpen } from '@/platform/heldOpen'
import { onShow, usePage } from '@/platform/pages'
import { ownDraft, resumeDraft, roleDraft } from '../draft'
import { holdName } from '../unsent'

/**
 * The role in the making that a page of the wizard shows. Should another one be begun while the page
 * is covered, it goes on with its own when it shows again.
 */
export function useOpenRole() {
  const page = usePage()
  const role = shallowRef(ownDraft())
  let release = holdOpen(holdName(role.value))
  onScopeDispose(() => release())

  watch(roleDraft, (draft) => {
    const isOther = draft.draftId !== role.value.draftId
    if (isOther && !page.visible) return
    role.value = draft
    if (!isOther) return
    release()
    release = holdOpen(holdName(draft))
  })
  onShow(() => {
    if (roleDraft().draftId !== role.value.draftId) resumeDraft(role.value)
  })

  return role
}
