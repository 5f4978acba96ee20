import { computed } from 'vue'
import { usePortrait } from '@/platform/usePortrait'
import { useFixedHeader } from '@/ui/page/fixedHeader'

/** Where content may begin. A phone on its side has nothing at its upper edge. */
export function useSafeAreaOrientation() {
  const { safeTopPx } = useFixedHeader()
  const isPortrait = usePortrait()
  const portraitSafeTopPx = computed(() => (isPortrait.value ? safeTopPx.value : 0))
  return { isPortrait, safeTopPx, portraitSafeTopPx }
}
