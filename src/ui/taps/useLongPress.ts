import { onScopeDispose } from 'vue'
import { keepTaps } from '@/platform/keepTaps'

const holdTime = 500
/** Pixels that a resting finger may wander. */
const tremble = 10

/**
 * Listeners for an element that can be tapped and held down: `<button v-on="press">`. The right
 * mouse button and the menu key count as holding.
 */
export function useLongPress(tapped: () => void, held: (at: { x: number; y: number }) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  let start = { x: 0, y: 0 }
  let hasHeld = false

  const stop = () => clearTimeout(timer)
  onScopeDispose(stop)

  function hold() {
    stop()
    if (!hasHeld) held(start)
    hasHeld = true
  }

  return {
    pointerdown({ clientX: x, clientY: y, button }: PointerEvent) {
      stop()
      hasHeld = false
      start = { x, y }
      if (button === 0) timer = setTimeout(hold, holdTime)
    },
    pointermove({ clientX: x, clientY: y }: PointerEvent) {
      if (Math.hypot(x - start.x, y - start.y) > tremble) stop()
    },
    pointerup({ pointerType }: PointerEvent) {
      stop()
      // An iPhone clicks then, on whatever has opened under the finger.
      if (hasHeld && pointerType !== 'mouse') keepTaps()
    },
    pointercancel: stop,
    pointerleave: stop,
    contextmenu(event: MouseEvent) {
      event.preventDefault()
      start = { x: event.clientX, y: event.clientY }
      hold()
    },
    /** A key presses anew without any finger going down. */
    keydown() {
      hasHeld = false
    },
    /** A long press ends with a click too. */
    click() {
      if (!hasHeld) tapped()
      hasHeld = false
    },
  }
}
