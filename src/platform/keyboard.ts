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
