import { useSession } from '@/account'
import { t } from '@/i18n'
import { storage } from '@/platform/storage'
import { draftManager } from '@/ui/drafts/draftManager'
import { useUnsavedForm } from '@/ui/drafts/useUnsavedForm'
import { toast } from '@/ui/dialogs/toast'
import type { StoryForm } from './form'

interface Written {
  /** Empty for a new story. */
  premiseId: string
  form: StoryForm
  /** The story as the service has it. */
  saved: () => StoryForm
  hasLoaded: () => boolean
}

/** What was written of a story and not published. It is kept all the while, and when its author says so. */
export function useStoryDraft({ premiseId, form, saved, hasLoaded }: Written) {
  const key = `story_draft:${premiseId}`
  if (!premiseId) takeOlderDraft(key)
  const { keep, send } = useUnsavedForm(key, form, saved, {
    hasLoaded,
    question: () => ({
      title: t('sc.restoreDraftTitle'),
      content: t('sc.restoreDraftContent'),
    }),
  })
  const save = () => toast(t(keep(true) ? 'sc.draftSaved' : 'create.saveDraftFailed'))
  return { save, send }
}

/** Earlier versions of the app kept one story for each account, whichever it was. */
function takeOlderDraft(key: string) {
  if (draftManager.loadDraft(key)) return
  for (const owner of [useSession().accountId, 'guest']) {
    const older = `story_creator_draft_${owner}`
    const draft = storage.get(older) as { form?: Partial<StoryForm> } | undefined
    if (!draft?.form) continue
    if (draftManager.saveDraft(key, draft.form).success) storage.remove(older)
    return
  }
}
