/** Tells of every tap, wherever it goes, until the returned function is called. */
export function onTap(listener: () => void): () => void {
  addEventListener('pointerdown', listener, true)
  return () => removeEventListener('pointerdown', listener, true)
}
