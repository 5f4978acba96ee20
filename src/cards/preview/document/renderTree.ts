/*
 * Describes the checked tree that `mapDoc` returns, with `kind` telling the blocks apart. Blocks
 * nest through `Block[]`, while running text ends in `Inline` pieces. The unions of tones, frames
 * and widths are taken from the lists in the vocabulary, so a word added there widens the type
 * here as well.
 */
import type {
  DIALOGUE_SIDES,
  HEADING_ARTS,
  IMAGE_FRAMES,
  IMAGE_WIDTHS,
  METER_TONES,
  PANEL_TONES,
} from './vocabulary'

export type Align = 'left' | 'center' | 'right'
type Width = (typeof IMAGE_WIDTHS)[number]

/** How a text is set; at most one colour and one highlight count. */
export interface TextLook {
  isBold: boolean
  isItalic: boolean
  isUnderlined: boolean
  isStruck: boolean
  /**
   * A CSS value from the palette, not the name that the document used; absent when that name is
   * unknown.
   */
  color?: string
  highlight?: string
}

export type Inline = { kind: 'hardBreak' } | { kind: 'text'; text: string; look: TextLook }

export interface Profile {
  name: string
  subtitle: string
  desc: string
  /**
   * Falls back to `bgSrc`, and is empty when neither is given.
   */
  avatarSrc: string
  bgSrc: string
  tags: string[]
  hue: number
}

/** A block of a document with every value checked, ready to be drawn. */
export type Block =
  | {
      kind: 'heading'
      /**
       * Anything other than the number 3 is stored as 2.
       */
      level: 2 | 3
      align: Align
      art: (typeof HEADING_ARTS)[number]
      content: Inline[]
    }
  | { kind: 'paragraph'; align: Align; content: Inline[] }
  | { kind: 'blockquote'; content: Block[] }
  | { kind: 'bulletList' | 'orderedList'; items: Block[][] }
  | {
      kind: 'dialogueBubble'
      name: string
      side: (typeof DIALOGUE_SIDES)[number]
      /**
       * One of `MONOGRAM_HUES`, worked out from the name, so a speaker keeps the same colour in
       * every bubble.
       */
      hue: number
      content: Inline[]
    }
  | { kind: 'statCard'; title: string; rows: { k: string; v: string }[] }
  | { kind: 'spoiler'; title: string; content: Block[] }
  | { kind: 'divider' }
  | { kind: 'image'; src: string; width: Width; frame: (typeof IMAGE_FRAMES)[number] }
  | { kind: 'panel'; tone: (typeof PANEL_TONES)[number]; content: Block[] }
  | { kind: 'columns'; columns: Block[][] }
  | ({ kind: 'profileCard' } & Profile)
  | { kind: 'gallery'; items: { src: string }[]; width: Width }
  | { kind: 'meter'; label: string; value: number; tone: (typeof METER_TONES)[number] }
