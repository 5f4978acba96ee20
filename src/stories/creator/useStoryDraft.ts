import { useSession } from '@/account'
import { t } from '@/i18n'
import { storage } from '@/platform/storage'
import { askDialog } from '@/ui/dialog'
import { toast } from '@/ui/toast'
import type { StoryForm } from './form'

/** The draft of a new story, kept when its author says so. */
export function useStoryDraft(form: StoryForm) {
  const storageKey = () => `story_creator_draft_${useSession().userInfo.accountId || 'guest'}`

  function save() {
    try {
      storage.set(storageKey(), { form, savedAt: Date.now() })
      toast(t('sc.draftSaved'))
    } catch (error) {
      console.error('A draft could not be stored', error)
      toast(t('create.saveDraftFailed'))
    }
  }

  async function offer() {
    const draft = storage.get(storageKey()) as { form?: Partial<StoryForm> } | undefined
    if (!draft?.form) return
    const answer = await askDialog({
      title: t('sc.restoreDraftTitle'),
      content: t('sc.restoreDraftContent'),
      confirmText: t('sc.restoreDraftConfirm'),
      cancelText: t('sc.restoreDraftCancel'),
    })
    if (answer === 'confirmed') Object.assign(form, draft.form)
    if (answer === 'cancelled') remove()
  }

  const remove = () => storage.remove(storageKey())

  return { save, offer, remove }
}
