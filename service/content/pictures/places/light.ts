/*
 * Holds the times of day and the pieces that places are built from. A `Light` carries the sky's
 * colours, a glow and `on`, which tones other colours; the helpers turn it, with numbers from
 * `random`, into SVG fragments. Those point to the gradients `sky`, `glow` and `lamp`, which the
 * finished picture has to define.
 */
import { mix } from '../colour'

export interface Light {
  /** From top to bottom. */
  sky: [string, string, string]
  glow: string
  /**
   * Decides more than tone: stars, halos around lamps and fainter clouds hang on it.
   */
  isDark: boolean
  /** What a colour looks like in this light. */
  on: (colour: string) => string
}

/**
 * Fixes the air and its share first, so that places need pass only the colour.
 */
const inLight = (air: string, share: number) => (colour: string) => mix(colour, air, share)

export const lights = {
  morning: {
    sky: ['#5fb0e6', '#b4def4', '#fdf0d2'],
    glow: '#fffbe6',
    isDark: false,
    on: inLight('#fff0d0', 0.1),
  },
  dusk: {
    sky: ['#3a2a66', '#c2587f', '#ffc48a'],
    glow: '#ffe3ae',
    isDark: true,
    on: inLight('#6a2c5c', 0.42),
  },
  night: {
    sky: ['#060a22', '#182a60', '#4a66a8'],
    glow: '#eaf0ff',
    isDark: true,
    on: inLight('#0c1640', 0.66),
  },
} satisfies Record<string, Light>

/** Where lamps burn, no night is dark. */
export const indoors = (light: Light): Light =>
  light.isDark ? { ...light, on: inLight('#4a1f2c', 0.3) } : light

export type Random = () => number
export type DrawPlace = (light: Light, random: Random) => string

/**
 * Expects `random` to give numbers from 0 to 1. With 0.5, the range from -60 to 80 gives 10.
 */
export const at = (random: Random, from: number, to: number) =>
  Math.round(from + random() * (to - from))

/**
 * Joined with nothing in between, so each piece of a path must begin with its own command. A count
 * of 0 gives an empty string.
 */
export const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('')

/** The sky down to a horizon, with what stands in it. */
export function sky({ glow, isDark }: Light, random: Random, [x, y]: [number, number]): string {
  const disc = `<circle cx="${x}" cy="${y}" r="260" fill="url(#glow)"/><circle cx="${x}" cy="${y}" r="46" fill="${glow}"/>`
  // Built by day as well, though shown only in the dark. This uses up the same 180 random numbers
  // at any hour; skipping it by day would move the clouds and all that is scattered after them.
  const stars = `<path d="${repeat(90, () => `M${at(random, 0, 1600)} ${at(random, 0, 420)}h0`)}" stroke="${glow}" stroke-width="3" stroke-linecap="round" opacity=".8"/>`
  return `<rect width="1600" height="900" fill="url(#sky)"/>${isDark ? stars : ''}${disc}${clouds(random, isDark ? 0.16 : 0.85)}`
}

/**
 * The three arcs rise by 0.4 of the size and fall by 0.1 and 0.3, ending level with their start,
 * so closing the path gives a flat base. It is 4.3 sizes wide, 215 for a size of 50.
 */
const clouds = (random: Random, opacity: number) =>
  `<path d="${repeat(5, (index) => {
    const [x, y, size] = [
      index * 340 + at(random, -60, 80),
      at(random, 90, 300),
      at(random, 40, 74),
    ]
    return `M${x} ${y}a${size} ${size * 0.8} 0 0 1 ${size * 1.5} -${size * 0.4}a${size} ${size} 0 0 1 ${size * 1.9} ${size * 0.1}a${size * 0.8} ${size * 0.6} 0 0 1 ${size * 0.9} ${size * 0.3}z`
  })}" fill="#fff" opacity="${opacity}"/>`

/** The sea from its horizon down, with light on it. */
export const sea = ({ on, glow }: Light, random: Random, top: number, x: number) =>
  `<path d="M0 ${top}H1600V900H0Z" fill="${on('#3f8fb4')}"/><path d="M0 ${top}H1600V${top + 60}H0Z" fill="${on('#a8dcea')}" opacity=".5"/><path d="${repeat(
    60,
    (index) => {
      const spread = 30 + index * 7
      return `M${x + at(random, -spread, spread)} ${top + 6 + index * 5}h${at(random, 14, 60)}`
    },
  )}" stroke="${glow}" stroke-width="4" stroke-linecap="round" opacity=".55"/>`

/** Light around a lamp, by day only its glass. */
export const lamp = ({ glow, isDark }: Light, x: number, y: number, r = 120) =>
  `${isDark ? `<circle cx="${x}" cy="${y}" r="${r}" fill="url(#lamp)"/>` : ''}<circle cx="${x}" cy="${y}" r="9" fill="${isDark ? '#fff2c4' : glow}"/>`
