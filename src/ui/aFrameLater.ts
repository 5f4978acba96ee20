import { onScopeDispose, shallowRef, watch, type ShallowRef } from 'vue'

/** What a value is, a frame after it became it: for what may follow once the rest is drawn. */
export function aFrameLater<Value>(source: () => Value): Readonly<ShallowRef<Value>> {
  const later = shallowRef(source())
  let frame = 0
  const follow = () => {
    cancelAnimationFrame(frame)
    // Two requests: the first one is still answered in the frame that draws the change.
    frame = requestAnimationFrame(
      () => (frame = requestAnimationFrame(() => (later.value = source()))),
    )
  }
  watch(source, follow)
  onScopeDispose(() => cancelAnimationFrame(frame))
  return later
}
