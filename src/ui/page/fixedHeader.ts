import { onBeforeUnmount, onMounted, ref } from 'vue'
import { calcSafeTopPx, watchSafeTop } from '@/platform/geometry'

/** For a page that draws its own fixed header: `safeTopPx` is where the header may begin. */
export function useFixedHeader() {
  const safeTopPx = ref(0)
  let stop = () => {}

  function updateFixedHeaderSafeArea() {
    stop()
    stop = watchSafeTop({ read: calcSafeTopPx, onChange: (px) => (safeTopPx.value = px) })
  }

  const stopFixedHeaderSafeArea = () => stop()

  onMounted(updateFixedHeaderSafeArea)
  onBeforeUnmount(stopFixedHeaderSafeArea)
  return { safeTopPx, updateFixedHeaderSafeArea, stopFixedHeaderSafeArea }
}
