/*
 * Draws one whole person and the outline of a second behind.
 */
import { icon } from './icon'

export default icon(
  '<circle cx="9" cy="8.5" r="3.5"/><path d="M2.8 19.5c.6-3.4 3-5.2 6.2-5.2s5.6 1.8 6.2 5.2M15.5 5.3a3.5 3.5 0 0 1 0 6.4M17.8 14.9c1.9.7 3 2.3 3.4 4.6"/>',
)
