/*
 * Checks how a page's palette is chosen, how a cross-fade picks the next one and what motion a
 * draw gives. The storage is replaced by the one variable `stored`, which the mock and the tests
 * share, so it is set anew before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { generateVariance } from './motion'
import { pickNextCrossfade, resolvePaletteKey, withMode } from './palettes'

let stored: unknown
vi.mock('@/platform/storage', () => ({
  storage: { get: () => stored, set: (_: string, value: unknown) => (stored = value) },
}))
beforeEach(() => (stored = 'ocean-night'))

// The seed 'abc' hashes to 96354, and 96354 % 5 = 4 gives 'noir'. The seed 0 counts as none, so
// the stored 'ocean-night' decides.
test.each([
  [{ palette: 'noir-night', tab: 'featured' }, 'noir'],
  [{ palette: 'nothing', tab: 'featured' }, 'aurora'],
  [{ tab: 'unknown', seed: 'abc' }, 'noir'],
  [{ seed: 12345 }, 'aurora'],
  [{ seed: 0 }, 'ocean'],
  [undefined, 'ocean'],
] as const)('%o is drawn in %s', (choice, palette) => {
  expect(resolvePaletteKey(choice)).toBe(palette)
})

test('a device draws its own palette once', () => {
  stored = 'no palette'
  const drawn = resolvePaletteKey()
  expect(stored).toBe(drawn)
  expect(resolvePaletteKey()).toBe(drawn)
})

test('the cross-fade never stays on the palette that shows', () => {
  // If 'dusk' could be drawn, fifty draws would miss it only about once in 70,000 runs.
  const drawn = Array.from({ length: 50 }, () => pickNextCrossfade('dusk-night'))
  expect(drawn).not.toContain('dusk')
  expect(withMode('dusk', 'light')).toBe('dusk')
})

test.each([
  [0, ['-20deg', '40s', '28s', '0s', '0s', '0.55', '-12%', '-12%', '0.850']],
  [0.5, ['0deg', '50s', '38s', '-25s', '-19s', '0.75', '0%', '0%', '1.000']],
])('a draw of %d gives the motion %o', (draw, motion) => {
  expect(Object.values(generateVariance(() => draw).aurora)).toEqual(motion)
})
