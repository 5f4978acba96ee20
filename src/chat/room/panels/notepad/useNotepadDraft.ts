import { onBeforeUnmount, watch, type Ref } from 'vue'
import { draftManager } from '@/ui/drafts/draftManager'

const pause = 300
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
  let waiting: ReturnType<typeof setTimeout> | undefined

  function keep() {
    clearTimeout(waiting)
    waiting = undefined
    const key = keyOf(conversationId())
    if (draft.value === undefined) return
    if (draft.value) draftManager.saveDraft(key, draft.value)
    else draftManager.clearDraft(key)
  }

  function keepSoon() {
    clearTimeout(waiting)
    waiting = setTimeout(keep, pause)
  }
  // At once, because a notebook that was saved or given up is gone in the same moment.
  watch(draft, keepSoon, { flush: 'sync' })
  onBeforeUnmount(() => waiting && keep())
}
