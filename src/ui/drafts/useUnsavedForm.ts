import { nextTick, watch } from 'vue'
import { t } from '@/i18n'
import { onLoad } from '@/platform/pages'
import { askDialog } from '../dialog'
import { toast } from '../toast'
import { isFieldValueChanged } from './draftContent'
import { draftManager, type Draft } from './draftManager'
import { useAutosave } from './useAutosave'

const fieldsOf = ({ _draftMeta: _, ...fields }: Partial<Draft>) => fields

/**
 * Keeps what was changed in a form and not saved, and offers it when the form opens again. `saved`
 * names the fields, with what the service has as far as that is known: whatever equals it isn't
 * kept, so that no old text comes back over a newer one.
 */
export function useUnsavedForm<Form extends object>(
  key: string,
  form: Form,
  saved: () => Partial<Form>,
) {
  /** From the last visit. It stays until the user has decided. */
  let left: object = fieldsOf(draftManager.loadDraft(key) ?? {})

  const autosave = useAutosave(keep)

  const changes = () =>
    Object.fromEntries(
      Object.entries(saved())
        .map(([field, before]) => [field, form[field as keyof Form], before] as const)
        .filter(([, value, before]) => isFieldValueChanged(value, before)),
    )

  function keep() {
    const unsaved = { ...left, ...changes() }
    if (Object.keys(unsaved).length) draftManager.saveDraft(key, unsaved)
    else forget()
  }

  async function offer() {
    if (!Object.keys(left).length) return
    const answer = await askDialog({ content: t('create.loadDraftConfirm') })
    // Leaving without an answer is no refusal: it is offered again.
    if (answer === 'dismissed') return
    if (answer === 'confirmed') {
      Object.assign(form, left)
      toast.success(t('create.loadDraftSuccess'))
    }
    left = {}
    keep()
  }

  function forget() {
    autosave.cancel()
    left = {}
    draftManager.clearDraft(key)
  }

  watch(() => JSON.stringify(changes()), autosave.changed)
  onLoad(() => void nextTick(offer))

  return { forget }
}
