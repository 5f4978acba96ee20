/*
 * Draws a cup with two handles on a stand.
 */
import { icon } from './icon'

export default icon(
  '<path d="M7.5 4h9v5.5a4.5 4.5 0 0 1-9 0zM7.5 5.5H4.5c0 3 1 4.7 3.3 5M16.5 5.5h3c0 3-1 4.7-3.3 5M12 14v3.5M8.5 20h7M9.8 20c0-1.6.8-2.5 2.2-2.5s2.2.9 2.2 2.5"/>',
)
