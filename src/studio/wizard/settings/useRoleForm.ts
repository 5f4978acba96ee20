import { ref, watch } from 'vue'
import { useDraft } from '@/ui/drafts/useDraft'
import { changeDraft, formDraftKey, roleDraft } from '../../draft'
import { changesIn, emptyForm, formOf } from './roleForm'

/**
 * The form over the role in the making. What changes there while this page is open, in a later step
 * for example, is taken over; what the author has typed here goes there with `merge`.
 */
export function useRoleForm() {
  let merged = formOf(roleDraft())
  const form = ref(formOf(roleDraft()))

  watch(roleDraft, (draft) => {
    const changed = formOf(draft)
    Object.assign(form.value, changesIn(changed, merged))
    merged = changed
  })

  const { isDraftLoaded, saveDraftManual } = useDraft({
    draftKey: formDraftKey,
    formData: form,
    isEdit: () => false,
    getInitialFormData: emptyForm,
  })

  /** Fields that nobody has touched stay as they are, also those that the service never told. */
  function merge() {
    changeDraft(changesIn(form.value, merged))
  }

  return { form, isDraftLoaded, saveDraft: saveDraftManual, merge }
}
