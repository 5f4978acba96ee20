/*
 * Draws a rounded picture frame with a small circle and a slope.
 */
import { icon } from './icon'

export default icon(
  '<rect x="3" y="3.5" width="18" height="17" rx="3.5"/><circle cx="8.5" cy="9" r="1.8"/><path d="m21 15.3-4.8-4.8-9.8 9.8"/>',
)
