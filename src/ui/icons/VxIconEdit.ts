/*
 * A slanted pencil, with a short line that sets off its end.
 */
import { icon } from './icon'

export default icon(
  '<path d="M4.5 19.5 5.6 15 15.8 4.8a1.9 1.9 0 0 1 2.7 0l.7.7a1.9 1.9 0 0 1 0 2.7L9 18.4z"/><path d="m13.8 6.8 3.4 3.4"/>',
)
