/*
 * Sets a text in lines on one rounded card; breaking comes first, since the height follows from
 * the number of lines.
 */
import { linesOf } from './lines'
import { fillBox, pane, take, writeLine, type Block, type Pen } from './pen'

const style = { size: 28, weight: 600, color: '#fff' } as const
const lineHeight = 28 * 1.7
const box = { left: 24, width: 702 }
const padding = { x: 24, y: 28 }

/** What the service says of the role, on a card. */
export function shareCard(pen: Pen, text: string): Block {
  // Comes before measuring, or the widths would be those of the pen's last font.
  take(pen, style)
  const lines = linesOf([{ text, isAside: false }], box.width - 2 * padding.x, (word) => {
    return pen.measureText(word).width
  })
  const height = 2 * padding.y + lines.length * lineHeight
  return {
    height,
    draw(top) {
      fillBox(pen, { ...box, top, height }, pane, 20)
      // Lines are placed by their middle: the first at `top` + 28 + 23.8.
      lines.forEach((line, index) =>
        writeLine(
          pen,
          line,
          style,
          box.left + padding.x,
          top + padding.y + (index + 0.5) * lineHeight,
        ),
      )
    },
  }
}
