/*
 * Draws a plus from two crossing lines, each 14 units long.
 */
import { icon } from './icon'

export default icon('<path d="M12 5v14M5 12h14"/>')
