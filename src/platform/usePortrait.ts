import { onBeforeUnmount, onMounted, readonly, ref } from 'vue'

/** Of the window itself, not of the column in it. A square one is no taller than wide. */
const isTaller = () => window.innerHeight > window.innerWidth

/** Whether the window is taller than wide, however the phone is turned meanwhile. */
export function usePortrait() {
  const isPortrait = ref(isTaller())
  const look = () => (isPortrait.value = isTaller())
  onMounted(() => window.addEventListener('resize', look))
  onBeforeUnmount(() => window.removeEventListener('resize', look))
  return readonly(isPortrait)
}
