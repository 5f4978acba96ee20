/** Puts a text on the clipboard. True only when it is there. */
export async function copyText(text: string): Promise<boolean> {
  if (!text) return false
  try {
    await navigator.clipboard.writeText(text)
    return true
  } catch {
    return copySelection(text)
  }
}

/** The road that is left on a page without HTTPS, such as a phone's view of a local service. */
function copySelection(text: string): boolean {
  const field = document.createElement('textarea')
  field.value = text
  field.style.cssText = 'position: fixed; top: 0; opacity: 0'
  // The browser says yes even when nothing was copied. Only then does the field hear of it.
  let isCopied = false
  field.addEventListener('copy', () => (isCopied = true))
  const focused = document.activeElement
  // Whatever is outside an open dialog can't be selected.
  const place = focused?.closest('dialog') ?? [...document.querySelectorAll(':modal')].at(-1)
  ;(place ?? document.body).append(field)
  field.select()
  document.execCommand('copy')
  field.remove()
  if (focused instanceof HTMLElement) focused.focus()
  return isCopied
}
