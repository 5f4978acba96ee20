import { onMounted, onScopeDispose, ref, watch } from 'vue'
import { painted } from '@/platform/painted'
import { onTap } from '@/platform/taps'

/** As long as it takes to see what it is, in milliseconds. */
const glance = 600
/** Nobody taps blindly for longer: by then the taps are meant for it. */
const longest = 1500

interface Options {
  /** It spends points, or can't be taken back: as long as the taps go on, it takes none of them. */
  isFinal?: boolean
  subject?: () => unknown
}

/**
 * Whether what has appeared can have been seen, with the price or whatever else `subject` tells.
 * Until then it takes no taps, by the class `velm-unseen`: whoever taps fast would hit it unseen.
 * Each tap meanwhile lasts as long again, or the next one would hit it all the same.
 */
export function useSeen({ isFinal, subject = () => undefined }: Options = {}) {
  const isSeen = ref(false)
  let timer: ReturnType<typeof setTimeout> | undefined
  let end = Infinity

  function rest() {
    clearTimeout(timer)
    timer = setTimeout(() => (isSeen.value = true), Math.min(glance, end - performance.now()))
  }

  async function appear() {
    isSeen.value = false
    // No wait for what stood there before may end while this is being drawn.
    end = Infinity
    clearTimeout(timer)
    await painted()
    end = isFinal ? Infinity : performance.now() + longest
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
