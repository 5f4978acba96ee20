/*
 * Draws a square with a round knob on each side, 24 units by default.
 */
import { icon } from './icon'

export default icon(
  '<path d="M6 6h3.8a2.6 2.6 0 1 1 4.4 0H18v3.8a2.6 2.6 0 1 1 0 4.4V18h-3.8a2.6 2.6 0 1 1-4.4 0H6v-3.8a2.6 2.6 0 1 1 0-4.4z"/>',
  { size: 24 },
)
