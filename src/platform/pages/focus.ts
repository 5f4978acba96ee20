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
  const note = ({ target }: Event) => (tapped = (target as Element).closest(pressable))
  addEventListener('click', note, { capture: true, passive: true })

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

  watch(
    () => stack.value.at(-1)!,
    (page, before) => {
      // Once it is drawn as covered, the focus is gone.
      const place = before && placeOn(before)
      if (place) left.set(before, place)
      void takeFocus(page)
    },
    { flush: 'sync', immediate: true },
  )
}
