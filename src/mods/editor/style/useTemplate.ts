import { computed, ref } from 'vue'
import type { ModEditorForm } from '../form/form'

/** The template of the card while it is drawn, apart from the form until it is saved there. */
export function useTemplate(form: ModEditorForm) {
  /** Undefined while nobody draws. */
  const text = ref<string>()
  return {
    text,
    isOpen: computed(() => text.value !== undefined),
    isChanged: () => text.value !== undefined && text.value !== form.appearance.html,
    open: () => (text.value = form.appearance.html),
    close: () => (text.value = undefined),
  }
}
