/*
 * A solid crown above a separate bar, in a fixed gold tone.
 */
import { icon } from './icon'

export default icon(
  '<path d="M4.4 15.4 2.8 6.6l4.4 3L9.3 4 12 8.6 14.7 4l2.1 5.6 4.4-3-1.6 8.8z"/><rect x="4.4" y="17.2" width="15.2" height="2.8" rx="1.4"/>',
  { size: 24, color: '#F5C542', solid: true },
)
