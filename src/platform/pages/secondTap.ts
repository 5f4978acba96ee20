import { stack, type OpenPage } from './openPages'

const widestSlip = 24

interface Tap {
  page: OpenPage | undefined
  below: OpenPage | undefined
  at: number
  x: number
  y: number
  /** How many that came after it were dropped. */
  followers: number
}

/** The one that counted. */
let last: Tap | undefined

/**
 * Keeps the second and the third tap of somebody hasty from the page that the first one opened or
 * went back to, where they would hit whatever stands at that place.
 */
export function dropSecondTap(event: MouseEvent) {
  const isByKeyboard = event.detail === 0
  if (isByKeyboard) return
  const tap = {
    page: stack.value.at(-1),
    below: stack.value.at(-2),
    at: event.timeStamp,
    x: event.clientX,
    y: event.clientY,
    followers: 0,
  }
  if (last && isFollower(last, tap)) {
    last.followers++
    event.preventDefault()
    event.stopPropagation()
  } else last = tap
}

function isFollower(first: Tap, tap: Tap) {
  // After a step back, only one more tap is dropped: a third one means to go further back. A page
  // that takes the place of another comes later, often after an answer of the service.
  const isBack = first.below === tap.page
  const pauses = isBack ? [400] : stack.value.includes(first.page!) ? [400, 800] : [800, 800]
  return (
    first.page !== tap.page &&
    tap.at - first.at < (pauses[first.followers] ?? 0) &&
    Math.hypot(tap.x - first.x, tap.y - first.y) < widestSlip
  )
}
