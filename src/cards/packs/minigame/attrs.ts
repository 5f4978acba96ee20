import { extractPlainText, type CardNode } from '../../markup/node'

type Attrs = Readonly<Record<string, string>>

export const gold = '#F5C542'

const finite = (text: string | undefined) => {
  const number = Number(text?.trim() || NaN)
  return Number.isFinite(number) ? number : undefined
}

export function readBarAttrs(attrs: Attrs) {
  const value = finite(attrs.value) ?? 0
  const most = finite(attrs.max) ?? 0
  const max = most > 0 ? most : 100
  return { label: attrs.label ?? '', value, max, ratio: Math.min(Math.max(value / max, 0), 1) }
}

/** Black or white, whichever can be read on a hex colour; black on anything else. */
export function pickContrastTextColor(colour: string): '#000000' | '#FFFFFF' {
  const hex = colour.trim().replace('#', '')
  const digits = hex.length === 3 ? hex.replace(/./g, '$&$&') : hex
  if (!/^[\da-f]{6}$/i.test(digits)) return '#000000'
  const [red = 0, green = 0, blue = 0] = digits.match(/../g)!.map((pair) => parseInt(pair, 16))
  // Whole numbers, since a tenth more or less decides at the border.
  return 299 * red + 587 * green + 114 * blue > 600 * 255 ? '#000000' : '#FFFFFF'
}

export const isWrittenOpen = ({ open = '' }: Attrs) =>
  ['true', '1', 'open'].includes(open.toLowerCase())

const themes = ['dark', 'light', 'purple', 'red', 'blue', 'green', 'gold']

export const readResultCardTheme = (name: string | undefined) =>
  themes.find((theme) => theme === name) ?? 'dark'

/** What a share text copies: all its words on one line. */
export const flattenShareTextChildren = (nodes: readonly CardNode[]) =>
  extractPlainText(nodes).replace(/\s+/g, ' ').trim()
