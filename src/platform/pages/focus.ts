import { watch } from 'vue'
import { painted } from '../painted'
import { stack, type OpenPage } from './openPages'

/** Where a page was left, and whether that could be seen. */
interface Place {
  element: HTMLElement
  focusVisible: boolean
}

const pressable = 'button, a, summary, [tabindex]'
/** What would bring up a phone's keyboard. */
const typesText =
  'textarea, [contenteditable], input:not([type=checkbox], [type=radio], [type=range], [type=file])'

/**
 * Keyboard and screen reader go on where the eye does: on the page that shows, and there at what led
 * away from it.
 */
export function moveFocusWithPages() {
  const left = new WeakMap<OpenPage, Place>()

  /** Safari gives no focus to what is tapped. */
  let tapped: Element | null = null
  const noteTap = ({ target }: Event) =>
    target instanceof Element && (tapped = target.closest(pressable))
  addEventListener('click', noteTap, { capture: true, passive: true })

  function placeOn({ element: page }: OpenPage): Place | undefined {
    const { activeElement } = document
    const element = activeElement?.contains(tapped) ? tapped : activeElement
    if (!(element instanceof HTMLElement) || !page?.contains(element)) return undefined
    if (element.matches(typesText)) return undefined
    return { element, focusVisible: element.matches(':focus-visible') }
  }

  async function takeFocus(page: OpenPage) {
    const place = left.get(page)
    left.delete(page)
    // It takes a layout.
    await painted()
    const { element } = page
    const isThere = () => !element || element.contains(document.activeElement)
    if (!page.visible || isThere()) return
    place?.element.focus({ preventScroll: true, focusVisible: place.focusVisible })
    if (!isThere()) element!.focus({ preventScroll: true })
  }

  /** Where the user was last, and still is when a button there goes. */
  const spot = new Range()
  const scroller = () => stack.value.at(-1)?.scroller
  const noteSpot = ({ target }: Event) =>
    target instanceof Element && target !== scroller() && spot.selectNode(target)
  addEventListener('focusin', noteSpot)
  addEventListener('pointerdown', noteSpot, { capture: true, passive: true })

  /** Keys that scroll have moved the focus away from there. */
  function goOnFromSpot({ key }: KeyboardEvent) {
    const { activeElement } = document
    if (key !== 'Tab' || activeElement !== scroller()) return
    if (!activeElement?.contains(spot.startContainer)) return
    // Browsers go on from where something that had the focus has gone.
    const mark = document.createElement('span')
    mark.tabIndex = -1
    spot.insertNode(mark)
    mark.focus({ preventScroll: true })
    mark.remove()
  }
  addEventListener('keydown', goOnFromSpot)

  watch(
    () => stack.value.at(-1)!,
    (page, before) => {
      // Once it is drawn as covered, the focus is gone. Another tab is nothing to come back to.
      const place = before && stack.value.includes(before) && placeOn(before)
      if (place) left.set(before, place)
      void takeFocus(page)
    },
    { flush: 'sync', immediate: true },
  )
}
