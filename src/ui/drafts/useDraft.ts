import { effect, nextTick, ref, type Ref } from 'vue'
import { t } from '@/i18n'
import { onLoad, onUnload } from '@/platform/pages'
import { askDialog } from '../dialog'
import { toast } from '../toast'
import { hasValidDraftContent, isSame } from './draftContent'
import { draftManager, type Draft } from './draftManager'
import { useAutosave } from './useAutosave'

interface DraftForm<Form> {
  /** Where the draft is kept; known once the page has loaded. */
  draftKey: () => string
  formData: Ref<Form>
  /** A form that edits something which exists already has no drafts. */
  isEdit: () => boolean
  getInitialFormData: () => Form
}

/** Filling the form changes it too; that is no change of the user's. */
const settleDelay = 500

/** Saves a form while it is filled in, and offers what was left when it opens again. */
export function useDraft<Form extends Record<string, unknown>>(form: DraftForm<Form>) {
  const isDraftLoaded = ref(false)
  const lastSaveTime = ref('')
  const autosave = useAutosave(save)

  const takesDrafts = () => !form.isEdit() && form.draftKey() !== ''

  function save(manual = false): boolean {
    autosave.cancel()
    const saved = draftManager.saveDraft(form.draftKey(), form.formData.value, { manual })
    if (saved.success) lastSaveTime.value = saved.timestamp
    listen()
    return saved.success
  }

  function changed() {
    if (isDraftLoaded.value && takesDrafts()) autosave.changed()
  }

  /** Reads all of the form, to hear of its changes. A watcher would do so again with every key. */
  const listen = effect(() => void JSON.stringify(form.formData.value), { scheduler: changed })

  async function loadDraftData() {
    const draft = takesDrafts() ? draftManager.loadDraft<Form>(form.draftKey()) : undefined
    if (draft && wouldChange(draft)) {
      const answer = await askDialog({ content: t('create.loadDraftConfirm') })
      if (answer === 'confirmed') restore(draft)
      if (answer === 'cancelled') draftManager.clearDraft(form.draftKey())
      // Leaving without an answer is no refusal: the draft is offered again.
      if (answer === 'dismissed') draftManager.putAside(form.draftKey())
    }
    setTimeout(() => {
      isDraftLoaded.value = true
      listen()
    }, settleDelay)
  }

  function wouldChange({ _draftMeta: _, ...fields }: Draft<Form>) {
    const shown = form.formData.value
    return Object.entries(fields).some(([name, value]) => !isSame(shown[name], value))
  }

  function restore({ _draftMeta, ...fields }: Draft<Form>) {
    Object.assign(form.formData.value, fields)
    lastSaveTime.value = _draftMeta.savedAt
    toast.success(t('create.loadDraftSuccess'))
  }

  function saveDraftManual() {
    if (form.isEdit()) toast(t('create.editModeNoDraft'))
    else if (save(true)) toast.success(t('create.saveDraftSuccess'))
    else toast(t('create.saveDraftFailed'))
  }

  function clearDraftOnSuccess() {
    autosave.cancel()
    listen()
    if (takesDrafts()) draftManager.clearDraft(form.draftKey())
  }

  async function resetDraftForm() {
    const answer = await askDialog({ content: t('create.resetDraftConfirm') })
    if (answer !== 'confirmed') return
    form.formData.value = form.getInitialFormData()
    await nextTick()
    clearDraftOnSuccess()
    lastSaveTime.value = ''
    toast.success(t('create.resetDraftSuccess'))
  }

  onLoad(() => void nextTick(loadDraftData))
  onUnload(() => {
    const draft = takesDrafts() && draftManager.loadDraft<Form>(form.draftKey())
    if (draft && !hasValidDraftContent(draft, form.getInitialFormData()))
      draftManager.clearDraft(form.draftKey())
  })

  return { isDraftLoaded, lastSaveTime, saveDraftManual, clearDraftOnSuccess, resetDraftForm }
}
