/*
 * Draws three sliders; each knob is a 0.01 long stroke that round caps widen to a dot.
 */
import { icon } from './icon'

export default icon(
  '<path d="M3 6h18M3 12h18M3 18h18"/><path stroke-width="5.5" d="M8.5 6h.01M15.5 12h.01M10.5 18h.01"/>',
)
