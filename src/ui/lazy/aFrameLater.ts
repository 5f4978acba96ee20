import { onScopeDispose, shallowRef, watch, type ShallowRef } from 'vue'

/**
 * What a value is, a frame after it became it: for what may come once the rest is drawn. What goes
 * goes at once.
 */
export function aFrameLater<Value>(
  source: () => Value | undefined,
): Readonly<ShallowRef<Value | undefined>> {
  const later = shallowRef(source())
  let frame = 0
  const follow = (value: Value | undefined) => {
    cancelAnimationFrame(frame)
    if (value === undefined) later.value = undefined
    // Two requests: the first one is still answered in the frame that draws the change.
    frame = requestAnimationFrame(
      () => (frame = requestAnimationFrame(() => (later.value = source()))),
    )
  }
  watch(source, follow)
  onScopeDispose(() => cancelAnimationFrame(frame))
  return later
}
