import { PALETTE_KEYS_DAY, type BasePalette } from './palettes'

/** How the rings of a palette move and lie, as the style properties that the drawing reads. */
export interface Motion {
  '--vx-hue': string
  '--vx-dur1': string
  '--vx-dur2': string
  '--vx-delay1': string
  '--vx-delay2': string
  '--vx-swirl2-op': string
  '--vx-swirl2-x': string
  '--vx-swirl2-y': string
  '--vx-swirl2-scale': string
}

/** The motion of each palette, the same in all its forms. */
export type AmbientVariance = Readonly<Record<BasePalette, Motion>>

export function generateVariance(random = Math.random): AmbientVariance {
  return Object.fromEntries(
    PALETTE_KEYS_DAY.map((base) => [base, generateMotion(random)]),
  ) as Record<BasePalette, Motion>
}

function generateMotion(random: () => number): Motion {
  const hue = Math.round(40 * (random() - 0.5))
  const outer = 40 + Math.round(20 * random())
  const inner = 28 + Math.round(20 * random())
  return {
    '--vx-hue': `${whole(hue)}deg`,
    '--vx-dur1': `${outer}s`,
    '--vx-dur2': `${inner}s`,
    '--vx-delay1': `${whole(-Math.round(random() * outer))}s`,
    '--vx-delay2': `${whole(-Math.round(random() * inner))}s`,
    '--vx-swirl2-op': (0.55 + 0.4 * random()).toFixed(2),
    '--vx-swirl2-x': `${whole(Math.round(24 * (random() - 0.5)))}%`,
    '--vx-swirl2-y': `${whole(Math.round(24 * (random() - 0.5)))}%`,
    '--vx-swirl2-scale': (0.85 + 0.3 * random()).toFixed(3),
  }
}

/** Minus zero would be written with its sign. */
const whole = (value: number) => value + 0
