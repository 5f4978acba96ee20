import { onMounted, onScopeDispose, ref, watch } from 'vue'
import { painted } from '@/platform/painted'
import { onTap } from '@/platform/taps'

/** As long as it takes to see what it is, in milliseconds. */
const glance = 600

/**
 * Whether what has appeared can have been seen, with the price or whatever else `subject` tells.
 * Until then it takes no taps, by the class `velm-unseen`: whoever taps fast would hit it unseen.
 * Each tap meanwhile lasts as long again, or the next one would hit it all the same.
 */
export function useSeen(subject: () => unknown = () => undefined) {
  const isSeen = ref(false)
  let timer: ReturnType<typeof setTimeout> | undefined

  function rest() {
    clearTimeout(timer)
    timer = setTimeout(() => (isSeen.value = true), glance)
  }

  async function appear() {
    isSeen.value = false
    await painted()
    rest()
  }

  onMounted(appear)
  watch(subject, appear)
  const stop = onTap(() => isSeen.value || rest())
  onScopeDispose(() => {
    stop()
    clearTimeout(timer)
  })
  return isSeen
}
