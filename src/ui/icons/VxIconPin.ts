/*
 * Draws an upright pushpin with its needle pointing down.
 */
import { icon } from './icon'

export default icon('<path d="M9 3.5h6M10 3.5v6L7 13v2h10v-2l-3-3.5v-6M12 15v6"/>')
