/*
 * Draws two note heads joined by stems and a double beam.
 */
import { icon } from './icon'

export default icon(
  '<circle cx="6.5" cy="17.5" r="2.8"/><circle cx="16.7" cy="15.5" r="2.8"/><path d="M9.3 17.5V6.5l10.2-2v11M9.3 10l10.2-2"/>',
)
