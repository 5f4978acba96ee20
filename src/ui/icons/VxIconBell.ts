/*
 * A bell in outline, with an arc below for its clapper.
 */
import { icon } from './icon'

export default icon(
  '<path d="M18 9.5a6 6 0 0 0-12 0c0 5.2-2.5 6.8-2.5 6.8h17S18 14.7 18 9.5zM10 20a2.3 2.3 0 0 0 4 0"/>',
)
