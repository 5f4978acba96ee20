import { h, type FunctionalComponent } from 'vue'
import { rpx } from '../rpx'

export interface IconProps {
  /** Edge of the square in design units. */
  size?: number | string
  color?: string
}

interface IconStyle {
  size?: number
  color?: string
  strokeWidth?: number
  /** Filled with the colour instead of drawn in lines. */
  solid?: boolean
  /** Edge of the drawing's own square. */
  box?: number
}

/** An icon from its drawing, which takes stroke or fill from the colour. */
export function icon(drawing: string, style: IconStyle = {}): FunctionalComponent<IconProps> {
  const { strokeWidth = 2, solid = false, box = 24 } = style
  const Icon: FunctionalComponent<IconProps> = ({
    size,
    color = style.color ?? 'currentColor',
  }) => {
    const edge = rpx(Number(size ?? style.size ?? 32) || 40)
    return h('svg', {
      viewBox: `0 0 ${box} ${box}`,
      style: {
        flex: 'none',
        width: edge,
        height: edge,
        fill: solid ? color : 'none',
        stroke: solid ? 'none' : color,
      },
      'stroke-width': strokeWidth,
      'stroke-linecap': 'round',
      'stroke-linejoin': 'round',
      'aria-hidden': true,
      innerHTML: drawing,
    })
  }
  Icon.props = ['size', 'color']
  return Icon
}
