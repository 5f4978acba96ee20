import { computed, ref, type Ref } from 'vue'
import { draftManager } from './draftManager'

const keyOf = (field: string) => `typed_${field}`

/** Two pages of this tab that have the same field show the same text. */
const texts = new Map<string, Ref<string>>()

/**
 * A text that is there again when its field opens anew: neither a closed sheet nor a reload nor an
 * ended session costs a word. Whoever has sent it empties it, even when its page is gone by then.
 */
export const useTyped = (field: string): Ref<string> => useTypedUnder(keyOf(field))

/** For fields whose texts have a name of their own on devices. */
export function useTypedUnder(key: string): Ref<string> {
  const text = texts.get(key) ?? ref('')
  texts.set(key, text)
  text.value = draftManager.loadDraft<{ text: string }>(key)?.text ?? ''
  return computed({
    get: () => text.value,
    set(typed) {
      text.value = typed
      if (typed) draftManager.saveDraft(key, { text: typed })
      else draftManager.clearDraft(key)
    },
  })
}

/** For whoever has sent it from outside of its field. */
export const forgetTyped = (field: string) => draftManager.clearDraft(keyOf(field))

/** What was typed while a text was on its way. Whoever has changed it within keeps all of it. */
export function typedSince(sent: string, typed: string): string {
  const rest = typed.startsWith(sent) ? typed.slice(sent.length) : typed
  return rest.trim() ? rest : ''
}
