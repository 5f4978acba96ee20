/**
 * Turns a bar's attributes into numbers: a missing or unreadable one counts as 0, a max of 0 as
 * 100.
 */
const read = (text: string | null) => parseFloat(text ?? '') || 0

/** How far a bar is filled. */
export function readProgress(element: Element) {
  const value = read(element.getAttribute('value'))
  const max = read(element.getAttribute('max')) || 100
  // The clamp keeps the bar inside its frame: value 150 of max 100 gives 100%, value -5 gives 0%.
  return { value, max, width: `${Math.min(100, Math.max(0, (value / max) * 100))}%` }
}
