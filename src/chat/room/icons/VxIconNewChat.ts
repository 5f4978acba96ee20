/*
 * Draws a speech bubble with a plus at its upper right.
 */
import { icon } from '@/ui/icons/icon'

export default icon(
  '<path d="M12 4H7a3 3 0 0 0-3 3v7a3 3 0 0 0 3 3v3.5L11 17h6a3 3 0 0 0 3-3v-2M18 3v6M15 6h6"/>',
)
