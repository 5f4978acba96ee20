/*
 * Draws a closed book with a short title line on its cover.
 */
import { icon } from './icon'

export default icon(
  '<path d="M5 18.5v-13A2.5 2.5 0 0 1 7.5 3H19v18H7.5a2.5 2.5 0 0 1 0-5H19M9.5 7.5h5"/>',
)
