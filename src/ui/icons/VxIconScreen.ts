/*
 * Draws three shrinking lines with dots, which set their own fill because line icons have none.
 */
import { icon } from './icon'

export default icon(
  '<path d="M3 6h18M5.5 12h13M8.5 18h7"/><path fill="currentColor" stroke="none" d="M6.5 6a2.3 2.3 0 1 0 4.6 0 2.3 2.3 0 0 0-4.6 0M12.5 12a2.3 2.3 0 1 0 4.6 0 2.3 2.3 0 0 0-4.6 0M9 18a2.3 2.3 0 1 0 4.6 0A2.3 2.3 0 0 0 9 18"/>',
  { size: 28 },
)
