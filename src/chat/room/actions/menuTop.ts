/** Pixels between finger and menu, and between menu and the edge of the screen. */
const gap = 20
const edge = 10

/** The menu opens above the finger, else below it, and never beyond the screen. */
export function menuTop(finger: number, menu: number, screen: number): number {
  if (finger > menu + gap) return finger - menu - gap
  return Math.max(edge, Math.min(finger + gap, screen - menu - edge))
}
