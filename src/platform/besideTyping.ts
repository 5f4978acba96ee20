import { nextTick } from 'vue'
import { stack } from './pages/openPages'

type Field = HTMLTextAreaElement & { composing?: boolean }

/**
 * Changes texts that fields show, and leaves whoever stands in one of them where they were, in the text
 * and on the screen.
 */
export async function besideTyping(change: () => void) {
  const field = document.activeElement as Field | null
  // Vue hears of the word that an input method writes only at its end, and takes the whole text then.
  if (field?.composing)
    await new Promise((ended) => field.addEventListener('compositionend', ended, { once: true }))
  // A page never jumps to a button that was pressed before.
  if (field?.selectionStart == null) return change()
  const { value: before, selectionStart, selectionEnd } = field
  const { top, bottom } = field.getBoundingClientRect()
  const isInSight = bottom > 0 && top < innerHeight
  change()
  await nextTick()
  const { value } = field
  const placeNow = (place: number) =>
    value.startsWith(before.slice(0, place))
      ? place
      : Math.max(0, place + value.length - before.length)
  if (before && value !== before)
    field.setSelectionRange(placeNow(selectionStart), placeNow(selectionEnd))
  // Some of what changed may have hidden the field, or taken it away.
  const pushed = isInSight && field.offsetParent ? field.getBoundingClientRect().top - top : 0
  // Not a frame later: whoever scrolls meanwhile would be thrown back.
  if (pushed) stack.value.at(-1)?.scroller?.scrollBy({ top: pushed, behavior: 'instant' })
}
