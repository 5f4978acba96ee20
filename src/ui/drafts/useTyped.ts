import { ref, watch, type Ref } from 'vue'
import { draftManager } from './draftManager'

const keyOf = (field: string) => `typed_${field}`

/**
 * A text that is there again when its field opens anew: neither a closed sheet nor a reload nor an
 * ended session costs a word. Whoever has sent it empties it.
 */
export function useTyped(field: string): Ref<string> {
  const key = keyOf(field)
  const text = ref(draftManager.loadDraft<{ text: string }>(key)?.text ?? '')
  // At once, because a field that was sent is gone in the same moment.
  watch(
    text,
    (typed) => {
      if (typed) draftManager.saveDraft(key, { text: typed })
      else draftManager.clearDraft(key)
    },
    { flush: 'sync' },
  )
  return text
}

/** For whoever has sent it from outside of its field. */
export const forgetTyped = (field: string) => draftManager.clearDraft(keyOf(field))
