/*
 * A bin with lid and handle, and two lines down its body.
 */
import { icon } from './icon'

export default icon(
  '<path d="M4 6.5h16M9 6.5V4h6v2.5M6 6.5l.9 13.5h10.2L18 6.5M10 10.5v5.5M14 10.5v5.5"/>',
)
