/*
 * Draws a head and shoulders with a small plus at the top right.
 */
import { icon } from './icon'

export default icon(
  '<circle cx="9.5" cy="8.5" r="4"/><path d="M2.5 20.5a7 7 0 0 1 14 0M19 3v6M16 6h6"/>',
)
