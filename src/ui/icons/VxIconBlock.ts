/*
 * A person in outline, with a crossed-out circle at the lower right.
 */
import { icon } from './icon'

export default icon(
  '<circle cx="10" cy="8" r="4"/><path d="M3 20a7 7 0 0 1 9.5-6.5"/><circle cx="17.5" cy="17.5" r="4"/><path d="m14.7 20.3 5.6-5.6"/>',
)
