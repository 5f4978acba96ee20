import { effect, nextTick, ref, watch } from 'vue'
import { t } from '@/i18n'
import { askDialog, type DialogOptions } from '../dialog'
import { toast } from '../toast'
import { fieldsOf } from './draft'
import { isFieldValueChanged, isSame } from './draftContent'
import { draftManager } from './draftManager'
import { useAutosave } from './useAutosave'

/** A text that was emptied has changed as well. What was never set is as good as empty. */
const isChanged = (value: unknown, before: unknown) =>
  isFieldValueChanged(value, before) || isFieldValueChanged(before, value)

interface Offer {
  /** Whether the form shows what the service has. Until then nothing is offered. */
  hasLoaded?: () => boolean
  question?: () => DialogOptions
}

/**
 * Keeps what was changed in a form and not saved, and offers it when the form opens again. `saved`
 * names the fields, with what the service has as far as that is known: whatever equals it isn't
 * kept, so that no old text comes back over a newer one.
 */
export function useUnsavedForm<Form extends object>(
  key: string,
  form: Form,
  saved: () => Partial<Form>,
  {
    hasLoaded = () => true,
    question = () => ({ content: t('create.loadDraftConfirm') }),
  }: Offer = {},
) {
  /** From the last visit. It stays until the user has decided. */
  let left: object = fieldsOf(draftManager.loadDraft(key))
  const isSettled = ref(false)

  const autosave = useAutosave(() => void keep())

  const changes = () =>
    Object.fromEntries(
      Object.entries(saved())
        .map(([field, before]) => [field, form[field as keyof Form], before] as const)
        .filter(([, value, before]) => isChanged(value, before)),
    )

  /** Answers whether there was room for it. */
  const keep = (manual = false) => keepOnly({ ...left, ...changes() }, manual)

  function keepOnly(unsaved: object, manual = false): boolean {
    autosave.cancel()
    listen()
    if (Object.keys(unsaved).length) return draftManager.saveDraft(key, unsaved, { manual }).success
    draftManager.clearDraft(key)
    return true
  }

  /** Reads all of the form, to hear of its changes. A watcher would do so again with every key. */
  const listen = effect(() => void JSON.stringify(changes()), { scheduler: autosave.changed })

  async function offer() {
    await decide()
    isSettled.value = true
  }

  async function decide() {
    const fields = Object.entries(left)
    if (!fields.length) return
    const isShown = fields.every(([field, value]) => isSame(form[field as keyof Form], value))
    const answer = isShown ? 'cancelled' : await askDialog(question())
    if (answer === 'confirmed') {
      Object.assign(form, left)
      toast.success(t('create.loadDraftSuccess'))
    }
    // Leaving without an answer is no refusal: it is offered again.
    if (answer === 'dismissed') draftManager.putAside(key)
    left = {}
    keep()
  }

  /**
   * For a form that goes to the service as it is now. Its answer is to be called once all of it is
   * there: only what was typed since then stays.
   */
  function send() {
    const sent = JSON.parse(JSON.stringify(form)) as Record<string, unknown>
    return function arrived() {
      left = {}
      const since = Object.entries(changes()).filter(
        ([field, value]) => !isSame(value, sent[field]),
      )
      keepOnly(Object.fromEntries(since))
    }
  }

  async function resetDraftForm() {
    const answer = await askDialog({ content: t('create.resetDraftConfirm') })
    if (answer !== 'confirmed') return
    left = {}
    Object.assign(form, saved())
    keep()
    toast.success(t('create.resetDraftSuccess'))
  }

  watch(hasLoaded, (isLoaded) => isLoaded && void nextTick(offer), { immediate: true })

  return { keep, send, isSettled, resetDraftForm }
}
