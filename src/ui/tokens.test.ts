/*
 * Checks that the text colours in tokens.css stand out enough from the grounds, theme by theme.
 * The stylesheet is read as plain text: token() takes one colour out of a theme's block, and
 * contrast() blends it with the ground before it compares their luminances.
 */
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'

const css = readFileSync(new URL('./tokens.css', import.meta.url), 'utf8')

type Colour = [red: number, green: number, blue: number, alpha: number]

function token(theme: string, name: string): Colour {
  // The selector must be spelled exactly like this in the stylesheet, and the block ends at the
  // first closing brace.
  const block = css.split(`:root[data-theme='${theme}'] {`)[1]!.split('}')[0]!
  const value = block.match(new RegExp(`--${name}: ([^;]+);`))![1]!
  if (!value.startsWith('#')) {
    const [red, green, blue, alpha] = value.match(/[\d.]+/g)!.map(Number)
    return [red!, green!, blue!, alpha!]
  }
  // Six hex digits make three pairs: #1b1f29 becomes 27, 31, 41.
  const [red, green, blue] = value.match(/\w\w/g)!.map((pair) => parseInt(pair, 16))
  return [red!, green!, blue!, 1]
}

function luminance(colour: number[]): number {
  const [red, green, blue] = colour
    .map((part) => part / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4))
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!
}

function contrast([red, green, blue, alpha]: Colour, ground: Colour): number {
  // A translucent ink mixes with what lies behind it: 255 at alpha 0.5 over 0 is seen as 127.5.
  const seen = [red, green, blue].map((part, i) => part * alpha + ground[i]! * (1 - alpha))
  const [darker, lighter] = [luminance(seen), luminance(ground.slice(0, 3))].sort((a, b) => a - b)
  return (lighter! + 0.05) / (darker! + 0.05)
}

test.each(['dark', 'midnight', 'light'])('every text can be read in %s', (theme) => {
  const inks = ['text', 'text-soft', 'text-faint', 'gold', 'danger', 'success']
  const grounds = ['page', 'surface', 'surface-raised']
  const weak = inks.flatMap((ink) =>
    grounds
      .map((ground) => [ink, ground, contrast(token(theme, ink), token(theme, ground))] as const)
      .filter(([, , ratio]) => ratio < 4.5),
  )
  expect(weak).toEqual([])
})
