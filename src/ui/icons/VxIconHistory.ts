/*
 * Clock hands inside an arrow that circles back to the left.
 */
import { icon } from './icon'

export default icon(
  '<path d="M4 3.5V8h4.5M4.2 8a8.7 8.7 0 1 1-.9 4.5"/><path d="M12 7.5V12l3.3 1.9"/>',
)
