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
