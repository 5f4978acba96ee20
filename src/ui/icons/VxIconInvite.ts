/*
 * A gift box with an overhanging lid. After `z` the pen is back at 12 7.5, where the second loop
 * starts.
 */
import { icon } from './icon'

export default icon(
  '<rect x="3" y="7.5" width="18" height="4.5" rx="1.5"/><path d="M5 12v6.5A2.5 2.5 0 0 0 7.5 21h9a2.5 2.5 0 0 0 2.5-2.5V12M12 7.5V21M12 7.5H8a2.25 2.25 0 1 1 0-4.5c3 0 4 4.5 4 4.5zh4A2.25 2.25 0 1 0 16 3c-3 0-4 4.5-4 4.5z"/>',
)
