import { onScopeDispose, ref } from 'vue'

/** Few enough for one frame of a slow phone. */
const step = 2

/** The end of a long list is read first, so it is drawn first; the rest follows frame by frame. */
export function useDrawnFromEnd() {
  const drawnFrom = ref(0)
  let frame = 0
  onScopeDispose(() => cancelAnimationFrame(frame))

  function drawFrom(end: number) {
    drawnFrom.value = Math.max(0, end - step)
    if (drawnFrom.value) frame = requestAnimationFrame(() => drawFrom(drawnFrom.value))
  }
  return { drawnFrom, drawFrom }
}
