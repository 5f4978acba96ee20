/*
 * Runs paletteOf over 125 grounds, 125 key colours and both modes, 31250 palettes in all, and
 * measures the contrast of the colours it returns.
 */
import { expect, test } from 'vitest'
import { contrast, paletteOf } from './cardLook'

const channels = ['00', '33', '80', 'b0', 'ff']
const colours = channels.flatMap((red) =>
  channels.flatMap((green) => channels.map((blue) => `#${red}${green}${blue}`)),
)

test('a card can be read, whatever colours a model chooses', () => {
  const parts = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16))
  for (const chosen of colours)
    for (const shining of colours)
      for (const isDark of [false, true]) {
        const { ground, key, ink } = paletteOf({ ground: chosen, key: shining }, isDark)
        const found = [ink, key].map((one) => contrast(parts(one), parts(ground)))
        const [text = 0, name = 0] = found
        // The bounds lie just under the 10 and 5 that paletteOf aims at, as rounding to whole
        // channels costs a little. A miss prints its colours.
        if (text < 9.5 || name < 4.5) expect([chosen, shining, isDark, ...found]).toBe('readable')
      }
  expect(paletteOf({ ground: '#17212b', key: '#ffcc66' })).toMatchObject({ ground: '#17212b' })
})
