import { onScopeDispose } from 'vue'
import { usePage } from '@/platform/pages'

/** Leaves the page after a notice could be read, unless the user has left it by then. */
export function useDelayedBack(leave: () => unknown) {
  const page = usePage()
  let isOpen = true
  onScopeDispose(() => (isOpen = false))
  return async (milliseconds: number) => {
    await new Promise((resolve) => setTimeout(resolve, milliseconds))
    if (isOpen && page.visible) await leave()
  }
}
