/*
 * Draws a loudspeaker with two sound waves to its right.
 */
import { icon } from './icon'

export default icon(
  '<path d="M4 9.5v5h3.6l4.9 4V5.5l-4.9 4z"/><path d="M15.8 9a4.3 4.3 0 0 1 0 6M18.3 6.5a7.8 7.8 0 0 1 0 11"/>',
)
