/*
 * Draws a raised thumb, with the cuff as a separate shape.
 */
import { icon } from '@/ui/icons/icon'

export default icon(
  '<path d="M7 10.5v9H4.5v-9zM7 10.5l4-7a2 2 0 0 1 2 2V9h5.2a1.8 1.8 0 0 1 1.8 2.1l-1.2 6.9a1.8 1.8 0 0 1-1.8 1.5H7"/>',
)
