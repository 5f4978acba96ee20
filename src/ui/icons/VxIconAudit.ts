/*
 * A sheet with a folded corner and a check mark.
 */
import { icon } from './icon'

export default icon(
  '<path d="M14 3H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V8zv5h5"/><path d="m9 14.3 2.2 2.2 4-4.2"/>',
)
