import { baseOf, type BasePalette, type PaletteKey } from './palettes'
import { INNER_START, RINGS, type Stop } from './rings'

export type Ring = 'outer' | 'inner'
type Colour = readonly [red: number, green: number, blue: number, alpha: number]

/** The side of a picture. The screen shows it many times larger, which is what keeps it soft. */
export const PICTURE_SIZE = 96

/**
 * A ring of colours as if it had been blurred, in pixels. Blurring a ring does two things: around
 * its centre the colours run into one, and the borders between them vanish. Drawn that way from
 * the start, no frame ever has to blur anything.
 */
export function drawRing(key: PaletteKey, ring: Ring, hue: number): Uint8ClampedArray<ArrayBuffer> {
  const stops = RINGS[key][ring === 'outer' ? 0 : 1].map((stop) => turnHue(stop, hue))
  const start = ring === 'outer' ? 0 : INNER_START[baseOf(key) as BasePalette]
  const middle = mix(stops.map(withoutAngle))
  const pixels = new Uint8ClampedArray(PICTURE_SIZE * PICTURE_SIZE * 4)
  const half = PICTURE_SIZE / 2
  for (let index = 0; index < PICTURE_SIZE * PICTURE_SIZE; index++) {
    const x = ((index % PICTURE_SIZE) + 0.5 - half) / half
    const y = (Math.floor(index / PICTURE_SIZE) + 0.5 - half) / half
    const radius = Math.hypot(x, y)
    const angle = (Math.atan2(x, -y) * 180) / Math.PI - start
    const clear = 1 - Math.exp(-((radius / 0.2) ** 2))
    const [red, green, blue, alpha] = blend(middle, colourAt(stops, angle), clear)
    const edge = ring === 'outer' ? 1 : smooth((1 - radius) / 0.7)
    pixels.set([red, green, blue, alpha * edge * 255], index * 4)
  }
  return pixels
}

function colourAt(stops: readonly Stop[], angle: number): Colour {
  const at = ((angle % 360) + 360) % 360
  const next = stops.findIndex((stop) => stop[4] > at)
  const to = stops[next < 0 ? 0 : next]!
  const from = stops.at(next < 0 ? -1 : next - 1)!
  const end = next < 0 ? 360 : to[4]
  return blend(withoutAngle(from), withoutAngle(to), smooth((at - from[4]) / (end - from[4])))
}

const withoutAngle = ([red, green, blue, alpha]: Stop): Colour => [red, green, blue, alpha]

function blend(from: Colour, to: Colour, share: number): Colour {
  const part = (index: 0 | 1 | 2 | 3) => from[index] + (to[index] - from[index]) * share
  return [part(0), part(1), part(2), part(3)]
}

const mix = (colours: readonly Colour[]): Colour =>
  colours.reduce((mixed, colour, index) => blend(mixed, colour, 1 / (index + 1)))

function smooth(value: number): number {
  const share = Math.min(1, Math.max(0, value))
  return share * share * (3 - 2 * share)
}

/** What the style `hue-rotate()` does to a colour, done once. */
function turnHue([red, green, blue, alpha, at]: Stop, degrees: number): Stop {
  const cos = Math.cos((degrees * Math.PI) / 180)
  const sin = Math.sin((degrees * Math.PI) / 180)
  const channel = (weights: number[], cosines: number[], sines: number[]) =>
    [red, green, blue].reduce(
      (sum, value, index) =>
        sum + value * (weights[index]! + cos * cosines[index]! + sin * sines[index]!),
      0,
    )
  const grey = [0.213, 0.715, 0.072]
  return [
    channel(grey, [0.787, -0.715, -0.072], [-0.213, -0.715, 0.928]),
    channel(grey, [-0.213, 0.285, -0.072], [0.143, 0.14, -0.283]),
    channel(grey, [-0.213, -0.715, 0.928], [-0.787, 0.715, 0.072]),
    alpha,
    at,
  ]
}
