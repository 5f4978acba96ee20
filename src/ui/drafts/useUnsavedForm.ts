import { effect, nextTick, ref, watch } from 'vue'
import { t } from '@/i18n'
import { askDialog, type DialogOptions } from '../dialogs/dialog'
import { toast } from '../dialogs/toast'
import { askToRestore } from './askToRestore'
import { fieldsOf } from './draft'
import { isChanged, isOvertaken, isSame, sameNamed } from './draftContent'
import { draftManager } from './draftManager'
import { useAutosave } from './useAutosave'

interface Offer {
  /** Whether the form shows what the service has. Until then nothing is offered. */
  hasLoaded?: () => boolean
  question?: () => Pick<DialogOptions, 'title' | 'content'>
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
  { hasLoaded = () => true, question }: Offer = {},
) {
  /** From the last visit. It stays until the user has decided. */
  const draft = draftManager.loadDraft(key)
  let left: object = fieldsOf(draft)
  /** What the service had then. */
  const leftBefore = draft?._draftMeta.before ?? {}
  const isSettled = ref(false)

  const autosave = useAutosave(() => void keep())

  const changes = () =>
    Object.fromEntries(
      Object.entries(saved())
        .map(([field, before]) => [field, form[field as keyof Form], before] as const)
        .filter(([, value, before]) => isChanged(value, before)),
    )

  /** Answers whether there was room for it. */
  function keep(manual = false): boolean {
    const changed = changes()
    return keepOnly(
      { ...left, ...changed },
      { ...leftBefore, ...sameNamed(saved(), changed) },
      manual,
    )
  }

  /** `known` is what the service has or had. */
  function keepOnly(unsaved: object, known: object, manual = false): boolean {
    autosave.cancel()
    listen()
    const before = sameNamed(known, unsaved)
    if (Object.keys(unsaved).length)
      return draftManager.saveDraft(key, unsaved, { manual, before }).success
    draftManager.clearDraft(key)
    return true
  }

  /** Reads all of the form, to hear of its changes. A watcher would do so again with every key. */
  const listen = effect(() => void JSON.stringify(changes()), { scheduler: autosave.changed })

  /** What another page hands over after a reload is newer than what was left. */
  function take(fields: Partial<Form>) {
    Object.assign(form, fields)
    left = Object.fromEntries(Object.entries(left).filter(([field]) => !(field in fields)))
  }

  async function offer() {
    await decide()
    isSettled.value = true
  }

  async function decide() {
    const fields = Object.entries(left)
    if (!fields.length) return
    const isShown = fields.every(([field, value]) => isSame(form[field as keyof Form], value))
    const answer = isShown ? 'cancelled' : await askToRestore(isOutdated(), question?.())
    if (answer === 'confirmed') {
      Object.assign(form, left)
      toast.success(t('create.loadDraftSuccess'))
    }
    // Leaving without an answer is no refusal: it is offered again.
    if (answer === 'dismissed') draftManager.putAside(key)
    left = {}
    keep()
  }

  const isOutdated = () => isOvertaken({ ...left }, leftBefore, { ...saved() })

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
      keepOnly(Object.fromEntries(since), sent)
    }
  }

  async function resetDraftForm() {
    const answer = await askDialog({ content: t('create.resetDraftConfirm'), isFinal: true })
    if (answer !== 'confirmed') return
    left = {}
    Object.assign(form, saved())
    keep()
    toast.success(t('create.resetDraftSuccess'))
  }

  watch(hasLoaded, (isLoaded) => isLoaded && void nextTick(offer), { immediate: true })

  return { keep, take, send, isSettled, resetDraftForm }
}
