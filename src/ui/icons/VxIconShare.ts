/*
 * Draws an arrow rising out of an open tray.
 */
import { icon } from './icon'

export default icon(
  '<path d="M12 15V4M8 7.5 12 3.5l4 4M5 12.5v6a1.5 1.5 0 0 0 1.5 1.5h11a1.5 1.5 0 0 0 1.5-1.5v-6"/>',
)
