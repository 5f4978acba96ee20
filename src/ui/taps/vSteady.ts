import type { Directive } from 'vue'

/**
 * What stands here changes with the value, as behind a tab, and may be short at first. It stays
 * long enough for the page not to move under the finger.
 */
export const vSteady: Directive<HTMLElement, unknown> = {
  beforeUpdate(element, { value, oldValue }) {
    if (value === oldValue) return
    const { clientHeight } = element.ownerDocument.documentElement
    element.style.minHeight = `${clientHeight - element.getBoundingClientRect().top}px`
  },
}
