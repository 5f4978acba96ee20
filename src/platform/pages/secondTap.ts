import { stack, type OpenPage } from './openPages'

const widestSlip = 24

interface Tap {
  page: OpenPage | undefined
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
  // After a step back, only one more tap is dropped: a third one means to go further back.
  const pauses = stack.value.includes(first.page!) ? [400, 800] : [400]
  return (
    first.page !== tap.page &&
    tap.at - first.at < (pauses[first.followers] ?? 0) &&
    Math.hypot(tap.x - first.x, tap.y - first.y) < widestSlip
  )
}
