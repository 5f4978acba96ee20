import { baseOf, type BasePalette, type PaletteKey } from './palettes'
import { INNER_START, RINGS } from './rings'

export type Ring = 'outer' | 'inner'
type Colour = readonly [red: number, green: number, blue: number, alpha: number]

/** The side of a picture. The screen shows it many times larger, which is what keeps it soft. */
export const PICTURE_SIZE = 96
const half = PICTURE_SIZE / 2

/**
 * Draws a ring of colours as if it had been blurred: around its centre the colours run into one,
 * and the inner ring has no edge. Drawn that way from the start, no frame ever has to blur it.
 */
export function drawRing(
  picture: CanvasRenderingContext2D,
  key: PaletteKey,
  ring: Ring,
  hue: number,
) {
  const stops = RINGS[key][ring === 'outer' ? 0 : 1].map(([red, green, blue, alpha, at]) => ({
    colour: turnHue([red, green, blue, alpha], hue),
    at,
  }))
  const start = ring === 'outer' ? 0 : INNER_START[baseOf(key) as BasePalette]
  const colours = picture.createConicGradient(((start - 90) * Math.PI) / 180, half, half)
  for (const { colour, at } of stops) colours.addColorStop(at / 360, css(colour))
  colours.addColorStop(1, css(stops[0]!.colour))
  fill(picture, 'copy', colours)

  const middle = average(stops.map((stop) => stop.colour))
  fill(picture, 'destination-out', fade(picture, [0, 0, 0, 1], 0.4))
  fill(picture, 'lighter', fade(picture, middle, 0.4))
  if (ring === 'inner') fill(picture, 'destination-in', fade(picture, [0, 0, 0, 1], 1))
}

function fill(
  picture: CanvasRenderingContext2D,
  how: GlobalCompositeOperation,
  style: CanvasGradient,
) {
  picture.globalCompositeOperation = how
  picture.fillStyle = style
  picture.fillRect(0, 0, PICTURE_SIZE, PICTURE_SIZE)
}

/** A colour that is whole in the centre and gone at `radius`, a part of the way to the side. */
function fade(picture: CanvasRenderingContext2D, colour: Colour, radius: number) {
  const gradient = picture.createRadialGradient(half, half, 0, half, half, half * radius)
  const [red, green, blue, alpha] = colour
  for (let step = 0; step <= 8; step++) {
    const rest = (1 + Math.cos((Math.PI * step) / 8)) / 2
    gradient.addColorStop(step / 8, css([red, green, blue, alpha * rest]))
  }
  return gradient
}

const css = (colour: Colour) => `rgba(${colour.join(',')})`

function average(colours: readonly Colour[]): Colour {
  const channel = (index: 0 | 1 | 2 | 3) =>
    colours.reduce((sum, colour) => sum + colour[index], 0) / colours.length
  return [channel(0), channel(1), channel(2), channel(3)]
}

/** What the style `hue-rotate()` does to a colour, done once. */
function turnHue([red, green, blue, alpha]: Colour, degrees: number): Colour {
  const cos = Math.cos((degrees * Math.PI) / 180)
  const sin = Math.sin((degrees * Math.PI) / 180)
  const grey = 0.213 * red + 0.715 * green + 0.072 * blue
  return [
    grey + cos * (red - grey) + sin * (-0.213 * red - 0.715 * green + 0.928 * blue),
    grey + cos * (green - grey) + sin * (0.143 * red + 0.14 * green - 0.283 * blue),
    grey + cos * (blue - grey) + sin * (-0.787 * red + 0.715 * green + 0.072 * blue),
    alpha,
  ]
}
