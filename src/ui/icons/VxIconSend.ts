/*
 * Draws an arrow pointing up, in a stroke heavier than the usual 2.
 */
import { icon } from './icon'

export default icon('<path d="M12 19V5.5M6 11.5l6-6 6 6"/>', { strokeWidth: 2.4 })
