import { nextTick } from 'vue'
import { painted } from './painted'

type Field = HTMLTextAreaElement & { composing?: boolean }

/** Changes texts that fields show, and leaves whoever stands in one of them where they were. */
export async function besideTyping(change: () => void) {
  const field = document.activeElement as Field | null
  // Vue hears of the word that an input method writes only at its end, and takes the whole text then.
  if (field?.composing)
    await new Promise((ended) => field.addEventListener('compositionend', ended, { once: true }))
  // A page never jumps to a button that was pressed before.
  if (field?.selectionStart == null) return change()
  const { value: before, selectionStart, selectionEnd } = field
  const wasInSight = isInSight(field)
  change()
  await nextTick()
  const { value } = field
  const placeNow = (place: number) =>
    value.startsWith(before.slice(0, place))
      ? place
      : Math.max(0, place + value.length - before.length)
  if (before && value !== before)
    field.setSelectionRange(placeNow(selectionStart), placeNow(selectionEnd))
  // Safari lets a longer text above it push it away.
  await painted()
  if (wasInSight && !isInSight(field)) field.scrollIntoView({ block: 'center' })
}

function isInSight(field: Element) {
  const { top, bottom } = field.getBoundingClientRect()
  return bottom > 0 && top < innerHeight
}
