/*
 * Draws an arrow pointing right, out of a frame on the left.
 */
import { icon } from './icon'

export default icon(
  '<path d="M10 21H6.5A2.5 2.5 0 0 1 4 18.5v-13A2.5 2.5 0 0 1 6.5 3H10M10 12h11M16.5 7.5 21 12l-4.5 4.5"/>',
)
