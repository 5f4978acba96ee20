import { shallowReactive, type Directive } from 'vue'

const layers = shallowReactive<HTMLDialogElement[]>([])

/** The layer that holds keyboard, taps and screen reader; none while the page itself does. */
export const topLayer = () => layers.at(-1)

/**
 * Makes a `<dialog>` modal while the value is true. The browser keeps the focus inside and gives it
 * back to where it came from, even when the dialog leaves with its page.
 */
export const vModal: Directive<HTMLDialogElement, boolean> = {
  mounted: (element, { value }) => setModal(element, value),
  updated: (element, { value }) => setModal(element, value),
  beforeUnmount: (element) => setModal(element, false),
}

function setModal(element: HTMLDialogElement, modal: boolean) {
  const index = layers.indexOf(element)
  if (modal === index >= 0) return
  if (modal) {
    element.showModal()
    // Else the first button has it, with a ring that WebKit draws even after a tap.
    if (!element.querySelector('[autofocus]')) element.focus()
    layers.push(element)
  } else {
    layers.splice(index, 1)
    element.close()
  }
}
