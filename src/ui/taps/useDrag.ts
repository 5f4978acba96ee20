import { onScopeDispose, watch, type Ref } from 'vue'

interface Drag {
  axis: 'x' | 'y'
  /** Whether a movement in this direction (1 is right or down) belongs to us. */
  begins?: (direction: 1 | -1) => boolean
  /** The way from where the finger went down, in pixels. */
  move: (distance: number) => void
  end: (distance: number) => void
}

/** A movement that is shorter may still be a tap. */
const slop = 8

/**
 * Follows a finger, a pen or a mouse along one axis. The element needs the `touch-action` that
 * leaves the other axis to the browser.
 */
export function useDrag(element: Ref<HTMLElement | null>, { axis, begins, move, end }: Drag) {
  let start: { x: number; y: number } | undefined
  let dragged = false

  const distance = (event: PointerEvent) => event[axis] - (start?.[axis] ?? 0)

  function down(event: PointerEvent) {
    dragged = false
    if (event.isPrimary && event.button === 0) start = { x: event.x, y: event.y }
  }

  function follow(event: PointerEvent) {
    if (!start || !event.isPrimary) return
    if (dragged) return move(distance(event))
    const along = distance(event)
    const across = axis === 'x' ? event.y - start.y : event.x - start.x
    if (Math.hypot(along, across) < slop) return
    const isOurs = Math.abs(along) > Math.abs(across) && (begins?.(along > 0 ? 1 : -1) ?? true)
    if (!isOurs || selectsText(event)) return (start = undefined)
    dragged = true
    ;(event.currentTarget as HTMLElement).setPointerCapture(event.pointerId)
    move(along)
  }

  function up(event: PointerEvent) {
    if (!event.isPrimary) return
    if (start && dragged) end(event.type === 'pointercancel' ? 0 : distance(event))
    start = undefined
    // The click of a mouse follows at once, a finger's drag has none.
    setTimeout(() => (dragged = false))
  }

  /** A drag ends over something tappable that was not meant. */
  function click(event: MouseEvent) {
    if (!dragged) return
    event.stopPropagation()
    event.preventDefault()
  }

  const listening = new AbortController()
  onScopeDispose(() => listening.abort())
  watch(
    element,
    (target) => {
      const { signal } = listening
      target?.addEventListener('pointerdown', down, { signal })
      target?.addEventListener('pointermove', follow, { signal })
      target?.addEventListener('pointerup', up, { signal })
      target?.addEventListener('pointercancel', up, { signal })
      target?.addEventListener('click', click, { signal, capture: true })
      target?.addEventListener('dragstart', (event) => event.preventDefault(), { signal })
    },
    { immediate: true },
  )

  return { isDragging: () => dragged && start !== undefined }
}

const selectsText = (event: PointerEvent) =>
  event.pointerType === 'mouse' && getSelection()?.isCollapsed === false
