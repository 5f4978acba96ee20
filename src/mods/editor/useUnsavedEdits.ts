import { watch, type Ref } from 'vue'
import { t } from '@/i18n'
import { storedText } from '@/platform/storage'
import { askToRestore } from '@/ui/drafts/askToRestore'
import { draftManager } from '@/ui/drafts/draftManager'
import { useAutosave } from '@/ui/drafts/useAutosave'
import { toast } from '@/ui/dialogs/toast'
import type { Content } from './content'
import type { ContentCopy } from './contentCopy'
import type { OpenMod } from './openMod'
import type { Attempt } from './sendSave'

interface Edits {
  content: ContentCopy
  /** The version that was edited. */
  currentVersion: string
  /** The save of a new mod, which may have arrived: without it there would be two. */
  unanswered?: Attempt
  /** The template of the card that was being drawn. */
  template?: string
}

interface Editor {
  mod: OpenMod
  content: Content
  unanswered: Ref<Attempt | undefined>
  /** Brings edits of an older version into this one; undefined when their author has put it off. */
  unite: (latest: ContentCopy, edits: ContentCopy) => Promise<ContentCopy | undefined>
}

/** Keeps unsaved edits on the device: neither a reload nor an ended session costs a word. */
export function useUnsavedEdits({ mod, content, unanswered, unite }: Editor) {
  const { form, market, pictures, template } = content
  /** Theirs is all that is typed here, even if another session begins meanwhile. */
  const author = storedText('accountId')
  const onDevice = () => `mod_editor_${mod.modId || 'new'}`
  const opened = onDevice()
  const findLeft = () => draftManager.loadDraft<Edits>(opened) as Edits | undefined
  let keptAs = ''
  /** Filling the form changes it too. */
  let isWatching = false
  const autosave = useAutosave(keep)

  watch(
    [
      form,
      market.settings,
      () => pictures.avatar.picture,
      () => pictures.background.picture,
      unanswered,
      template.text,
    ],
    () => isWatching && autosave.changed(),
    { deep: true },
  )

  function keep() {
    const isChanged = content.isChanged() || template.isChanged()
    if (keptAs && (keptAs !== onDevice() || !isChanged)) forget()
    if (!isChanged) return
    keptAs = onDevice()
    const edits: Edits = {
      content: content.copy(),
      currentVersion: mod.currentVersion,
      unanswered: mod.modId ? undefined : unanswered.value,
      template: template.text.value,
    }
    draftManager.saveDraft(keptAs, edits, { author })
  }

  function forget() {
    autosave.cancel()
    if (keptAs) draftManager.clearDraft(keptAs)
    keptAs = ''
  }

  /** What is in the editor from here on is another mod. */
  function leave() {
    autosave.cancel()
    keep()
    if (keptAs) draftManager.putAside(keptAs)
    keptAs = ''
  }

  /** What was left the last time comes back if its author wants it. */
  async function offer() {
    const left = mod.readonly ? undefined : findLeft()
    if (left) {
      const answer = await askToRestore()
      if (answer === 'confirmed') await takeUp(left)
      // Leaving without an answer is no refusal: it is offered again.
      if (answer === 'dismissed') draftManager.putAside(opened)
      else draftManager.clearDraft(opened)
      keep()
    }
    isWatching = !mod.readonly
  }

  async function takeUp({ content: edits, currentVersion, ...left }: Edits) {
    unanswered.value = left.unanswered
    template.text.value = left.template
    const isOlder = !!mod.modId && currentVersion !== mod.currentVersion
    const united = isOlder ? await unite(content.copy(), edits) : edits
    content.putBack(united ?? edits)
    // Its next save is told of the newer version, and leads there again.
    if (!united) mod.currentVersion = currentVersion
    else if (isOlder) toast({ text: t('mod.author.editsMerged'), duration: 5000 })
  }

  return { offer, forget, leave, isKept: () => !!findLeft() }
}
