import { reactive, watch } from 'vue'
import { changesIn } from './changesIn'
import { useTyped } from './useTyped'

/**
 * A small form that comes back by itself, as a text of `useTyped` does: for sheets, which a tap
 * beside them closes. What equals `saved` isn't kept.
 */
export function useTypedForm<Form extends object>(field: string, saved: Form) {
  const typed = useTyped(field)
  const form = reactive({ ...saved, ...(JSON.parse(typed.value || '{}') as Partial<Form>) }) as Form

  function keep() {
    const changes = changesIn(form, saved)
    typed.value = Object.keys(changes).length ? JSON.stringify(changes) : ''
  }
  watch(form, keep, { flush: 'sync' })

  return { form, forget: () => void (typed.value = '') }
}
