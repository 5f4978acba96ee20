/*
 * Draws two arcs with arrow corners, chasing each other, 24 units by default.
 */
import { icon } from './icon'

export default icon(
  '<path d="M20.3 10.5A8.5 8.5 0 0 0 5.8 6.2L3.5 8.5M3.5 4v4.5H8M3.7 13.5a8.5 8.5 0 0 0 14.5 4.3l2.3-2.3M20.5 20v-4.5H16"/>',
  { size: 24 },
)
