/*
 * A clock face whose hands meet in its centre, at four o'clock.
 */
import { icon } from './icon'

export default icon('<circle cx="12" cy="12" r="9"/><path d="M12 7v5l3.7 2.1"/>')
