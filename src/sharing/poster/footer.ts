import { encode } from 'uqr'
import { drawAvatar, fillBox, pane, write, type Block, type Pen } from './pen'

/** Around a code nothing else may stand. */
const quietModules = 4
/** In units. Smaller ones can't be read from a screen. */
const moduleSize = 2
const leastHeight = 140
const edge = 24
const padding = 12
const invitation = 20

interface FooterContent {
  link: string
  logo?: HTMLImageElement
  /** Pixels to a unit. */
  scale: number
}

/** Whose poster it is, and the code that leads there. It grows with the length of the link. */
export function footer(pen: Pen, { link, logo, scale }: FooterContent): Block {
  const { data, size } = encode(link, { ecc: 'L', boostEcc: true, border: quietModules })
  // Whole pixels, or the edges blur.
  const pixels = Math.max(2, Math.ceil(moduleSize * scale))
  const codeSize = (size * pixels) / scale
  const height = Math.max(leastHeight, codeSize + invitation + 2 * padding)

  function drawCode(left: number, top: number) {
    pen.save()
    pen.setTransform(1, 0, 0, 1, Math.round(left * scale), Math.round(top * scale))
    fillBox(
      pen,
      { left: 0, top: 0, width: size * pixels, height: size * pixels },
      '#fff',
      8 * scale,
    )
    pen.fillStyle = '#000'
    data.forEach((row, y) =>
      row.forEach((isDark, x) => isDark && pen.fillRect(x * pixels, y * pixels, pixels, pixels)),
    )
    pen.restore()
  }

  return {
    height,
    draw(top) {
      fillBox(pen, { left: edge, top, width: 750 - 2 * edge, height }, pane, 16)
      const middle = top + height / 2
      drawAvatar(pen, logo, { left: 44, top: middle - 26, size: 52 })
      write(pen, 'Velmora', { size: 28, weight: 600, color: '#fff' }, 112, middle)
      const left = 750 - 44 - codeSize
      const codeTop = middle - (codeSize + invitation) / 2
      drawCode(left, codeTop)
      pen.textAlign = 'center'
      const soft = { size: 14, color: 'rgba(255, 255, 255, 0.9)' }
      write(pen, 'Scan to chat', soft, left + codeSize / 2, codeTop + codeSize + 14)
      pen.textAlign = 'left'
    },
  }
}
