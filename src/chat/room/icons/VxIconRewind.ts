/*
 * Draws an arrow to the left whose shaft bends round below.
 */
import { icon } from '@/ui/icons/icon'

export default icon(
  '<path d="M9 7 4.5 11.5 9 16"/><path d="M5 11.5h9a5 5 0 0 1 0 10h-2" transform="translate(0 -2)"/>',
)
