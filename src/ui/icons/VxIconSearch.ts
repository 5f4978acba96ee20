/*
 * Draws a magnifying glass: a circle with a handle at the lower right.
 */
import { icon } from './icon'

export default icon('<circle cx="10.8" cy="10.8" r="7.3"/><path d="m16.2 16.2 4.8 4.8"/>')
