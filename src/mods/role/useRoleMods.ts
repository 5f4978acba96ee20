import { ref, shallowRef } from 'vue'
import { useLatest } from '@/ui/lazy/useLatest'
import { usePageEvent } from '@/ui/page/usePageEvent'
import { listRoleMods, type ContextFootprint, type RoleMod } from '../client/roleMods'

/** The mods of a role and the room they take. */
export function useRoleMods(roleId: string) {
  const mods = shallowRef<readonly RoleMod[]>([])
  const footprint = shallowRef<ContextFootprint>()
  const state = ref<'loading' | 'failed' | 'loaded'>('loading')
  const ask = useLatest()

  async function load() {
    state.value = 'loading'
    await refresh()
  }

  /** What is shown stays until there is something newer. */
  async function refresh() {
    const isLatest = ask()
    try {
      const { items, contextFootprint } = await listRoleMods(roleId)
      if (!isLatest()) return
      mods.value = items
      footprint.value = contextFootprint
      state.value = 'loaded'
    } catch (error) {
      console.warn('The mods of the role did not load:', error)
      if (isLatest() && state.value === 'loading') state.value = 'failed'
    }
  }

  // Also by a picker or a page that was closed before its answer came.
  usePageEvent('roleMods:changed', (changed) => {
    if (changed.roleId === roleId) void refresh()
  })

  /** Shown at once. What was asked for before this could be older, so it is asked for anew. */
  function change(changed: readonly RoleMod[]) {
    mods.value = changed
    void refresh()
  }

  return { mods, footprint, state, load, refresh, change }
}
