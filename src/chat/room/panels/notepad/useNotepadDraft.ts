import { watch, type Ref } from 'vue'
import { draftManager } from '@/ui/drafts/draftManager'

const keyOf = (conversationId: string) => `notepadDraft_${conversationId}`

interface NotepadDraft {
  text: string
  /** What the service had when it was typed. Older drafts don't tell. */
  saved?: string
  /** The last try to save that seemed to fail. It may have arrived all the same. */
  unheard?: string
  /** Written over a text that has changed since, to be copied from. */
  outdated?: string
}

/** What was typed in a notebook and neither saved nor given up, say because the page was reloaded. */
export const unsavedNotepad = (conversationId: string) =>
  draftManager.loadDraft<NotepadDraft>(keyOf(conversationId))

/** Keeps the text on the device for as long as the service doesn't have it. */
export function useNotepadDraft(
  conversationId: () => string,
  /** Null when there is nothing to keep, undefined while nobody knows what the service has. */
  draft: Ref<NotepadDraft | null | undefined>,
) {
  function keep(typed: NotepadDraft | null | undefined) {
    const key = keyOf(conversationId())
    if (typed) draftManager.saveDraft(key, typed)
    else if (typed === null) draftManager.clearDraft(key)
  }
  // At once: neither a reload nor a notebook that closes waits for it.
  watch(draft, keep, { flush: 'sync' })
}
