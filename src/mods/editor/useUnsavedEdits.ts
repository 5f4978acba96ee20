import { watch } from 'vue'
import { t } from '@/i18n'
import { onAway } from '@/platform/foreground'
import { onUnload } from '@/platform/pages'
import { askDialog } from '@/ui/dialog'
import { draftManager } from '@/ui/drafts/draftManager'
import { toast } from '@/ui/toast'
import type { Content } from './content'
import type { ContentCopy } from './contentCopy'
import type { OpenMod } from './openMod'

interface Edits {
  content: ContentCopy
  /** The version that was edited. */
  currentVersion: string
}

/** How long an author must have stopped typing. */
const pause = 800

/** Keeps unsaved edits on the device: neither a reload nor an ended session costs a word. */
export function useUnsavedEdits(mod: OpenMod, content: Content) {
  const { form, market, pictures } = content
  const key = () => `mod_editor_${mod.modId || 'new'}`
  let keptAs = ''
  let timer: ReturnType<typeof setTimeout> | undefined
  /** Filling the form changes it too. */
  let isWatching = false

  watch(
    [form, market.settings, () => pictures.avatar.picture, () => pictures.background.picture],
    () => {
      cancel()
      if (isWatching) timer = setTimeout(keep, pause)
    },
    { deep: true },
  )
  const keepPending = () => void (timer && keep())
  // The app may never come back from where its user goes, nor does a reload wait.
  onUnload(onAway(keepPending))
  onUnload(keepPending)

  function cancel() {
    clearTimeout(timer)
    timer = undefined
  }

  function keep() {
    cancel()
    if (keptAs && (keptAs !== key() || !content.isChanged())) forget()
    if (!content.isChanged()) return
    keptAs = key()
    const edits: Edits = { content: content.copy(), currentVersion: mod.currentVersion }
    draftManager.saveDraft(keptAs, edits)
  }

  function forget() {
    cancel()
    if (keptAs) draftManager.clearDraft(keptAs)
    keptAs = ''
  }

  /** What was left the last time comes back if its author wants it. */
  async function offer() {
    const left = mod.readonly ? undefined : draftManager.loadDraft<Edits>(key())
    if (left?.content) {
      keptAs = key()
      const answer = await askDialog({ content: t('create.loadDraftConfirm') })
      if (answer === 'confirmed') {
        if (left.currentVersion === mod.currentVersion) content.putBack(left.content)
        else {
          content.merge(left.content)
          toast({ text: t('mod.author.editsMerged'), duration: 5000 })
        }
      }
      // Leaving without an answer is no refusal: it is offered again.
      if (answer === 'cancelled') forget()
    }
    isWatching = !mod.readonly
  }

  return { offer, forget }
}
