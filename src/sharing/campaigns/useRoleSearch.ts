/*
 * Turns a typed keyword into a list of roles, after a pause in typing or at once when the caller
 * starts the search. Each search takes a new turn, and an answer whose turn has passed is dropped,
 * so a slow one can't replace a later one.
 */
import { onScopeDispose, ref, shallowRef, watch } from 'vue'
import { useLatest } from '@/ui/lazy/useLatest'
import type { PickerRole } from './client'
import { searchRoles } from './pickerRoles'

const typingPause = 500

/** Looks for roles once the user stops typing. */
export function useRoleSearch() {
  const keyword = ref('')
  const state = ref<'idle' | 'loading' | 'ready' | 'failed'>('idle')
  const results = shallowRef<PickerRole[]>([])
  const ask = useLatest()
  let timer: ReturnType<typeof setTimeout> | undefined

  async function search() {
    // A search started by hand would otherwise be repeated when the pause ends.
    clearTimeout(timer)
    const label = keyword.value.trim()
    if (!label) return
    const isLatest = ask()
    state.value = 'loading'
    // A failure becomes undefined here, which tells it from an empty list of finds.
    const found = await searchRoles(label).catch((error: unknown) =>
      console.warn('The search failed:', error),
    )
    if (!isLatest()) return
    results.value = found ?? []
    state.value = found ? 'ready' : 'failed'
  }

  watch(keyword, (text) => {
    clearTimeout(timer)
    if (text.trim()) timer = setTimeout(() => void search(), typingPause)
    else {
      // What is still on its way counts no more.
      ask()
      state.value = 'idle'
    }
  })
  onScopeDispose(() => clearTimeout(timer))

  return { keyword, state, results, search }
}
