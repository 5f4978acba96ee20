import { nextTick } from 'vue'

type Field = HTMLTextAreaElement & { composing?: boolean }

/** Changes texts that fields show, and leaves whoever stands in one of them where they were. */
export async function besideTyping(change: () => void) {
  const field = document.activeElement as Field | null
  // Vue hears of the word that an input method writes only at its end, and takes the whole text then.
  if (field?.composing)
    await new Promise((ended) => field.addEventListener('compositionend', ended, { once: true }))
  const { value: before, selectionStart, selectionEnd } = field ?? {}
  change()
  await nextTick()
  if (!field || !before || selectionStart == null || field.value === before) return
  const { value } = field
  const placeNow = (place: number) =>
    value.startsWith(before.slice(0, place))
      ? place
      : Math.max(0, place + value.length - before.length)
  field.setSelectionRange(placeNow(selectionStart), placeNow(selectionEnd!))
}
