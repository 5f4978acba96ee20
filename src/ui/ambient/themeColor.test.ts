/*
 * Pins the window colour of each palette in each mode, rounding included: aurora's red by night is
 * 48 * 0.6 = 28.8, so 29, written '1d'.
 */
import { expect, test } from 'vitest'
import { windowColor } from './themeColor'

test.each([
  ['aurora', '#302148', '#1d142b', '#0e0a16'],
  ['ember', '#401e16', '#26120d', '#130907'],
  ['ocean', '#1e2848', '#12182b', '#090c16'],
  ['dusk', '#381e48', '#22122b', '#110916'],
  ['noir', '#281e48', '#18122b', '#0c0916'],
] as const)('%s colours the window by day, at night and at midnight', (palette, ...known) => {
  const modes = ['light', 'dark', 'midnight'] as const
  expect(modes.map((mode) => windowColor(palette, mode))).toEqual(known)
})
