/*
 * A calendar sheet with two rings and a check mark.
 */
import { icon } from './icon'

export default icon(
  '<rect x="3.5" y="5" width="17" height="16" rx="3"/><path d="M8 3v4M16 3v4M3.5 10.3h17M9 15.5l2.2 2.2 3.9-4"/>',
)
