import { ref, watchEffect } from 'vue'

const farDown = 1000

/** Whether a scroller stands at its top, and whether the way back there is long. */
export function useScrollMarks(scroller: () => HTMLElement | null | undefined) {
  const isAtTop = ref(true)
  const isFarDown = ref(false)

  watchEffect((stop) => {
    const element = scroller()
    if (!element) return
    const look = () => {
      isAtTop.value = element.scrollTop <= 0
      isFarDown.value = element.scrollTop > farDown
    }
    look()
    element.addEventListener('scroll', look, { passive: true })
    stop(() => element.removeEventListener('scroll', look))
  })

  return { isAtTop, isFarDown }
}
