/*
 * Draws an arrow pointing right into a frame open to the left.
 */
import { icon } from './icon'

export default icon(
  '<path d="M14 3h3.5A2.5 2.5 0 0 1 20 5.5v13a2.5 2.5 0 0 1-2.5 2.5H14M3 12h11M9.5 7.5 14 12l-4.5 4.5"/>',
)
