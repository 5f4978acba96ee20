/** The words that a preview document may use. Anything else gets the default. */
export const COLOR_PALETTE = {
  gold: '#F5C542',
  rose: '#FF8FA3',
  violet: '#B79CFF',
  mint: '#6FE3A3',
  sky: '#7EC8FF',
  amber: '#FFC067',
  silver: '#C7CDD6',
}
/**
 * The same colours as in `COLOR_PALETTE` at an opacity of 0.32: `#F5C542` is 245, 197, 66. A
 * change to one table needs the same change in the other.
 */
export const HIGHLIGHT_TONE = {
  gold: 'rgba(245,197,66,0.32)',
  rose: 'rgba(255,143,163,0.32)',
  violet: 'rgba(183,156,255,0.32)',
}
/**
 * `as const` keeps the exact words, from which the render tree derives its unions.
 */
export const METER_TONES = ['gold', 'rose', 'violet'] as const
export const PANEL_TONES = [...METER_TONES, 'sky', 'mint', 'amber', 'silver', 'ink'] as const
export const HEADING_ARTS = ['none', 'bubble', 'neon', 'outline', 'glitch', 'ink', 'serif'] as const
export const IMAGE_FRAMES = ['default', 'none', 'polaroid', 'tape'] as const
export const IMAGE_WIDTHS = [25, 33, 50, 66, 100] as const
export const DIALOGUE_SIDES = ['left', 'right'] as const
export const SKIN_IDS = [
  'indigo-night',
  'sakura-mist',
  'azure-dawn',
  'jade-bamboo',
  'crimson-flame',
  'silver-ash',
  'dark-violet',
] as const
export const MONOGRAM_HUES = [350, 20, 45, 150, 190, 220, 260, 300] as const

export type Attrs = Readonly<Record<string, unknown>>

/** A node of a document as its author's editor stored it. */
export interface DocNode {
  type: string
  attrs?: Attrs
  content?: DocNode[]
  text?: string
  /**
   * Typed as the editor should store them, but not checked: readers must still test that this is a
   * list.
   */
  marks?: { type: string; attrs?: Attrs }[]
}

/** The value when it is one of the known ones, else the default. */
export const oneOf = <Known>(known: readonly Known[], value: unknown, otherwise: Known): Known =>
  known.find((one) => one === value) ?? otherwise

/**
 * Matching is strict, so the string "50" is not the number 50 and gives 33.
 */
export const normGalleryWidth = ({ width }: Attrs) => oneOf(IMAGE_WIDTHS, width, 33)
export const normSide = ({ side }: Attrs) => oneOf(DIALOGUE_SIDES, side, 'left')
export const normTone = ({ tone }: Attrs) => oneOf(METER_TONES, tone, 'gold')
export const normPanelTone = ({ tone }: Attrs) => oneOf(PANEL_TONES, tone, 'gold')
export const normArt = ({ art }: Attrs) => oneOf(HEADING_ARTS, art, 'none')
export const normFrame = ({ frame }: Attrs) => oneOf(IMAGE_FRAMES, frame, 'default')
/**
 * Returns an empty string for an unknown id, where the functions above fall back to a listed word.
 */
export const normSkinId = (id: unknown) => SKIN_IDS.find((known) => known === id) ?? ''

export function normMeterValue({ value }: Attrs): number {
  // NaN, infinity and numbers written as text all count as 0. The rest is rounded and held between
  // 0 and 100, so 120 gives 100.
  if (typeof value !== 'number' || !Number.isFinite(value)) return 0
  return Math.min(Math.max(Math.round(value), 0), 100)
}

/** A colour of its own for each name. */
export function monogramHue(name: string): number {
  const letters = [...name.trim()]
  // The remainder keeps the sum small however long the name is. For "Mira" it is 77 + 105 + 114 +
  // 97 = 393, and 393 % 8 = 1 picks hue 20. With eight hues, different names can share one.
  const sum = letters.reduce((total, letter) => (total + letter.codePointAt(0)!) % 100003, 0)
  return MONOGRAM_HUES[sum % MONOGRAM_HUES.length]!
}

/**
 * Spreading splits by code point, so an emoji outside the basic plane is not cut in half. A blank
 * name gives the dot.
 */
export const monogramLetter = (name: string) => [...name.trim()][0] ?? '·'
