import { watch } from 'vue'
import { t } from '@/i18n'
import { askDialog } from '@/ui/dialog'
import { draftManager } from '@/ui/drafts/draftManager'
import { useAutosave } from '@/ui/drafts/useAutosave'
import { toast } from '@/ui/toast'
import type { Content } from './content'
import type { ContentCopy } from './contentCopy'
import type { OpenMod } from './openMod'

interface Edits {
  content: ContentCopy
  /** The version that was edited. */
  currentVersion: string
}

/** Keeps unsaved edits on the device: neither a reload nor an ended session costs a word. */
export function useUnsavedEdits(mod: OpenMod, content: Content) {
  const { form, market, pictures } = content
  const key = () => `mod_editor_${mod.modId || 'new'}`
  let keptAs = ''
  /** Filling the form changes it too. */
  let isWatching = false
  const autosave = useAutosave(keep)

  watch(
    [form, market.settings, () => pictures.avatar.picture, () => pictures.background.picture],
    () => isWatching && autosave.changed(),
    { deep: true },
  )

  function keep() {
    if (keptAs && (keptAs !== key() || !content.isChanged())) forget()
    if (!content.isChanged()) return
    keptAs = key()
    const edits: Edits = { content: content.copy(), currentVersion: mod.currentVersion }
    draftManager.saveDraft(keptAs, edits)
  }

  function forget() {
    autosave.cancel()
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
