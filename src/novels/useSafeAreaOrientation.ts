import { computed, ref } from 'vue'
import { isWindowPortrait } from '@/platform/device'
import { onReady } from '@/platform/pages'
import { useFixedHeader } from '@/ui/fixedHeader'

/** Where content may begin. A phone on its side has nothing at its upper edge. */
export function useSafeAreaOrientation() {
  const { safeTopPx } = useFixedHeader()
  const isPortrait = ref(true)
  onReady(() => (isPortrait.value = isWindowPortrait()))
  const portraitSafeTopPx = computed(() => (isPortrait.value ? safeTopPx.value : 0))
  return { isPortrait, safeTopPx, portraitSafeTopPx }
}
