/** So far a click may slip, in pixels. */
const slop = 6

/**
 * Lets a mouse drag what scrolls sideways, as a finger does. Low strips, such as tabs, move by its
 * wheel too; over a rail of cards the wheel goes on moving the page.
 */
export function moveRailsByMouse() {
  const press = (event: PointerEvent) => {
    const rail = event.pointerType === 'mouse' && event.button === 0 && railAt(event.target)
    if (rail) drag(rail, event.x)
  }
  // On its way down, since a layer lets none out.
  addEventListener('pointerdown', press, true)
  addEventListener('pointerover', ({ target, pointerType }) => {
    const rail = pointerType === 'mouse' && railAt(target)
    // Who listens to a wheel holds up all scrolling there, so that only the strip itself does.
    if (rail && rail.clientHeight < 80) rail.addEventListener('wheel', turn, { passive: false })
  })
}

function drag(rail: HTMLElement, from: number) {
  const left = rail.scrollLeft
  const listening = new AbortController()
  const { signal } = listening
  let isDragged = false

  function move({ x, buttons }: PointerEvent) {
    // It was let go outside the window.
    if (!buttons) return listening.abort()
    isDragged ||= Math.abs(x - from) > slop
    if (!isDragged) return
    // It would stick to one card after the other.
    rail.style.scrollSnapType = 'none'
    rail.scrollTo({ left: left + from - x, behavior: 'instant' })
  }
  function click(event: Event) {
    if (!isDragged) return
    event.stopPropagation()
    event.preventDefault()
  }

  addEventListener('pointermove', move, { signal })
  addEventListener('dragstart', (event) => event.preventDefault(), { signal })
  addEventListener('click', click, { signal, capture: true })
  // The click follows at once.
  addEventListener('pointerup', () => setTimeout(() => listening.abort()), { signal })
}

function turn(this: HTMLElement, event: WheelEvent) {
  // That zooms.
  if (event.ctrlKey) return
  const left = this.scrollLeft
  this.scrollTo({ left: left + event.deltaX + event.deltaY, behavior: 'instant' })
  if (this.scrollLeft !== left) event.preventDefault()
}

function railAt(target: EventTarget | null): HTMLElement | undefined {
  let at = target instanceof Element ? target.closest<HTMLElement>('*') : null
  if (at?.closest('input, textarea, select, pre, table, [contenteditable]')) return undefined
  while (at && !(at.scrollWidth > at.clientWidth && scrollsSideways(at))) at = at.parentElement
  return at ?? undefined
}

const scrollsSideways = (element: Element) =>
  ['auto', 'scroll'].includes(getComputedStyle(element).overflowX)
