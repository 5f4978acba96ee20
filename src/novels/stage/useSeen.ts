import { onMounted, ref } from 'vue'
import { painted } from '@/platform/painted'

/** As long as it takes to see what it is, in milliseconds. */
const glance = 600

/**
 * Whether what has appeared on the stage can have been seen. Until then it takes no taps: whoever
 * taps fast from line to line would hit it unseen.
 */
export function useSeen() {
  const isSeen = ref(false)
  onMounted(async () => {
    await painted()
    setTimeout(() => (isSeen.value = true), glance)
  })
  return isSeen
}
