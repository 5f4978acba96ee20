/*
 * Draws a globe with a small plus at the top right.
 */
import { icon } from './icon'

export default icon(
  '<circle cx="10.5" cy="13.5" r="7.5"/><path d="M3 13.5h15M10.5 6c2 2.2 3 4.7 3 7.5s-1 5.3-3 7.5c-2-2.2-3-4.7-3-7.5s1-5.3 3-7.5M19.5 2.5v5M17 5h5"/>',
)
