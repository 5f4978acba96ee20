import { onScopeDispose, ref } from 'vue'

/** Calls back with the height in px that the on-screen keyboard covers. Returns the end of it. */
export function watchKeyboardHeight(changed: (height: number) => void): () => void {
  const view = window.visualViewport
  if (!view) return () => {}
  let last = 0
  const measure = () => {
    const height = Math.max(0, Math.round(window.innerHeight - view.height * view.scale))
    if (height !== last) changed((last = height))
  }
  view.addEventListener('resize', measure)
  return () => view.removeEventListener('resize', measure)
}

/** The height while a component stands. */
export function useKeyboardHeight() {
  const keyboard = ref(0)
  onScopeDispose(watchKeyboardHeight((height) => (keyboard.value = height)))
  return keyboard
}

/**
 * Listens to the Enter key of a field. With Shift it begins a new line, and it also ends the choice
 * of a Chinese, Japanese or Korean word.
 */
export const sendsOnEnter = (send: () => void) => (event: KeyboardEvent) => {
  if (event.isComposing || event.shiftKey) return
  event.preventDefault()
  send()
}
