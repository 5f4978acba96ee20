import { stack } from './openPages'

const longestPause = 400
const widestSlip = 24

let last: { page: unknown; at: number; x: number; y: number } | undefined

/**
 * Keeps the second tap of a double tap from the page that the first one opened or went back to,
 * where it would hit whatever stands at that place.
 */
export function dropSecondTap(event: MouseEvent) {
  const isByKeyboard = event.detail === 0
  if (isByKeyboard) return
  const tap = {
    page: stack.value.at(-1),
    at: event.timeStamp,
    x: event.clientX,
    y: event.clientY,
  }
  const isSecond =
    last !== undefined &&
    last.page !== tap.page &&
    tap.at - last.at < longestPause &&
    Math.hypot(tap.x - last.x, tap.y - last.y) < widestSlip
  if (isSecond) {
    event.preventDefault()
    event.stopPropagation()
  }
  last = tap
}
