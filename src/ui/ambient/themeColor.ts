import { showThemeColor } from '@/platform/systemTheme'
import type { EffectiveMode } from '../theme'
import type { BasePalette } from './palettes'

const usualColor = '#1c1d20'

/** What the system draws around the window by day, as red, green and blue. */
const colors: Record<BasePalette, number[]> = {
  aurora: [48, 33, 72],
  ember: [64, 30, 22],
  ocean: [30, 40, 72],
  dusk: [56, 30, 72],
  noir: [40, 30, 72],
}
const brightness: Record<EffectiveMode, number> = { light: 1, dark: 0.6, midnight: 0.3 }

export const windowColor = (palette: BasePalette, mode: EffectiveMode) =>
  `#${colors[palette].map((part) => hex(part * brightness[mode])).join('')}`

const hex = (part: number) => Math.round(part).toString(16).padStart(2, '0')

let last: symbol | undefined

/** Colours the window until the returned function is called, or until the next page does. */
export function colorWindow(palette: BasePalette, mode: EffectiveMode) {
  const own = (last = Symbol(palette))
  showThemeColor(windowColor(palette, mode))
  return () => last === own && showThemeColor(usualColor)
}
