import { getCurrentScope, watch } from 'vue'
import { usePage } from '@/platform/pages'

/** Resolves once the page shows: at once, or when the user comes back. Never when it was left. */
export function useNextShow() {
  const page = usePage()
  const scope = getCurrentScope()!
  return () =>
    new Promise<void>((resolve) => {
      if (page.visible) resolve()
      else if (scope.active)
        scope.run(() =>
          watch(
            () => page.visible,
            () => resolve(),
            { once: true, flush: 'post' },
          ),
        )
    })
}
