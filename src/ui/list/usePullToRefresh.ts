import { computed, onScopeDispose, ref, watch, type Ref } from 'vue'
import { useDrag } from '../taps/useDrag'

const threshold = 80

/** Pulling the list down while its scroller stands at the top. */
export function usePullToRefresh(
  list: Ref<HTMLElement | null>,
  atTop: Ref<boolean>,
  refresh: () => void,
) {
  const pulled = ref(0)
  const drag = useDrag(list, {
    axis: 'y',
    begins: (direction) => atTop.value && direction === 1,
    move: (distance) => (pulled.value = Math.max(0, distance)),
    end(distance) {
      pulled.value = 0
      if (distance >= threshold) refresh()
    },
  })

  const holdScrolling = (event: TouchEvent) => {
    if (drag.isDragging() && event.cancelable) event.preventDefault()
  }
  const release = (target: HTMLElement | null | undefined) =>
    target?.removeEventListener('touchmove', holdScrolling)

  // A listener that may hold scrolling back slows it down, so it exists at the top only.
  watch([list, atTop], ([target, isAtTop], [before]) => {
    release(before)
    if (isAtTop) target?.addEventListener('touchmove', holdScrolling, { passive: false })
  })
  onScopeDispose(() => release(list.value))

  return { pulled, isFarEnough: computed(() => pulled.value >= threshold) }
}
