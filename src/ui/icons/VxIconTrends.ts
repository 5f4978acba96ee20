/*
 * Draws a zigzag that climbs to an arrowhead at the upper right.
 */
import { icon } from './icon'

export default icon('<path d="m3 17.5 6-6 4 4 8-8.5M15 7h6v6"/>')
