/*
 * Draws three horizontal lines, the lowest one shorter and aligned right.
 */
import { icon } from './icon'

export default icon('<path d="M4.5 7h15M4.5 12h15M9.5 17h10"/>')
