/**
 * Waits until an input method has written its word. Vue hears of the field only then, and would take
 * the text that stands there for typed, whatever its model has got meanwhile.
 */
export async function untilComposed() {
  const field = document.activeElement as (Element & { composing?: boolean }) | null
  if (field?.composing)
    await new Promise((ended) => field.addEventListener('compositionend', ended, { once: true }))
}
