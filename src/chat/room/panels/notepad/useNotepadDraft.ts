import { onBeforeUnmount, watch, type Ref } from 'vue'
import { draftManager } from '@/ui/drafts/draftManager'

const pause = 300
const keyOf = (conversationId: string) => `notepadDraft_${conversationId}`

/** What was typed in a notebook and neither saved nor given up, say because the page was reloaded. */
export const unsavedNotepad = (conversationId: string) =>
  draftManager.loadDraft<{ text: string }>(keyOf(conversationId))?.text

/** Keeps the text on the device for as long as the service doesn't have it. */
export function useNotepadDraft(
  conversationId: () => string,
  text: Ref<string>,
  /** Undefined while nobody knows what the service has. */
  isDirty: Ref<boolean | undefined>,
) {
  let waiting: ReturnType<typeof setTimeout> | undefined

  function keep() {
    clearTimeout(waiting)
    waiting = undefined
    const key = keyOf(conversationId())
    if (isDirty.value === undefined) return
    if (isDirty.value) draftManager.saveDraft(key, { text: text.value })
    else draftManager.clearDraft(key)
  }

  function keepSoon() {
    clearTimeout(waiting)
    waiting = setTimeout(keep, pause)
  }
  // At once, because a notebook that was saved or given up is gone in the same moment.
  watch([text, isDirty], keepSoon, { flush: 'sync' })
  onBeforeUnmount(() => waiting && keep())
}
