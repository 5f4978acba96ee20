/*
 * A box with a ribbon crossing it, and two mirrored loops that meet on top.
 */
import { icon } from './icon'

export default icon(
  '<rect x="3.5" y="8.5" width="17" height="12.5" rx="2.5"/><path d="M3.5 13.5h17M12 8.5V21M12 8.5S11 3 7.7 3a2.5 2.5 0 0 0-2.2 3.7c.8 1.4 3 1.8 6.5 1.8zM12 8.5S13 3 16.3 3a2.5 2.5 0 0 1 2.2 3.7c-.8 1.4-3 1.8-6.5 1.8z"/>',
)
