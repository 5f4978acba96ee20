/*
 * Draws a solid four-pointed star, gold unless told otherwise, and wraps it to add a soft glow.
 */
import { h, type FunctionalComponent } from 'vue'
import { icon, type IconProps } from './icon'

const Sparkle = icon(
  '<path d="M12 2c1.3 6.2 3.8 8.7 10 10-6.2 1.3-8.7 3.8-10 10-1.3-6.2-3.8-8.7-10-10 6.2-1.3 8.7-3.8 10-10z"/>',
  { size: 20, color: '#F5C542', solid: true },
)

const shine = { filter: 'drop-shadow(0 0 3px rgba(245, 197, 66, 0.7))' }

const VxIconSparkle: FunctionalComponent<IconProps & { glow?: boolean }> = ({ glow, ...icon }) =>
  h(Sparkle, { ...icon, style: glow === false ? undefined : shine })
// Names without types get no Boolean casting: an absent `glow` stays undefined, not false, and so
// the star still shines.
VxIconSparkle.props = ['size', 'color', 'glow']

export default VxIconSparkle
