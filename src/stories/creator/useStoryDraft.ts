import { effect } from 'vue'
import { useSession } from '@/account'
import { t } from '@/i18n'
import { storage } from '@/platform/storage'
import { askDialog } from '@/ui/dialog'
import { hasValidDraftContent } from '@/ui/drafts/draftContent'
import { useAutosave } from '@/ui/drafts/useAutosave'
import { toast } from '@/ui/toast'
import { emptyForm, type StoryForm } from './form'

/** The draft of a new story. It is kept while the story is written, and when its author says so. */
export function useStoryDraft(form: StoryForm) {
  const storageKey = () => `story_creator_draft_${useSession().userInfo.accountId || 'guest'}`
  /** Reads all of the form once a pause, to hear of its next change. */
  let listen = () => {}
  const autosave = useAutosave(() => {
    keepWritten()
    listen()
  })

  function keep(): boolean {
    autosave.cancel()
    try {
      storage.set(storageKey(), { form, savedAt: Date.now() })
      return true
    } catch (error) {
      console.error('A draft could not be stored', error)
      return false
    }
  }

  const save = () => toast(t(keep() ? 'sc.draftSaved' : 'create.saveDraftFailed'))

  /** Nobody is offered an empty form. */
  const keepWritten = () =>
    hasValidDraftContent({ ...form }, { ...emptyForm() }) ? keep() : remove()

  async function offer() {
    const draft = storage.get(storageKey()) as { form?: Partial<StoryForm> } | undefined
    if (draft?.form) {
      const answer = await askDialog({
        title: t('sc.restoreDraftTitle'),
        content: t('sc.restoreDraftContent'),
        confirmText: t('sc.restoreDraftConfirm'),
        cancelText: t('sc.restoreDraftCancel'),
      })
      if (answer === 'confirmed') Object.assign(form, draft.form)
      if (answer === 'cancelled') remove()
    }
    listen = effect(() => void JSON.stringify(form), { scheduler: autosave.changed })
  }

  function remove() {
    autosave.cancel()
    storage.remove(storageKey())
  }

  return { save, offer, remove }
}
