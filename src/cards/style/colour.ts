/*
 * Decides which colours and backgrounds from attributes may enter a style, by listing what is
 * allowed. A match is returned trimmed but otherwise as written, and the rest becomes an empty
 * string.
 */
import { trimmed, type AttributeValue } from './value'

const alpha = String.raw`(?:\s*,\s*(?:0|1|0?\.\d+))?\s*`
const part = String.raw`\s*\d{1,3}`
/**
 * Each form gets its own anchors, since | binds more loosely than ^ and $.
 */
const colours = new RegExp(
  [
    String.raw`#[\da-f]{3,8}`,
    String.raw`rgba?\(${part}\s*,${part}\s*,${part}${alpha}\)`,
    String.raw`hsla?\(${part}(?:deg)?\s*,${part}%\s*,${part}%${alpha}\)`,
    String.raw`var\(--vx-[a-z\d-]+\)`,
  ]
    .map((form) => `^${form}$`)
    .join('|'),
  'i',
)

export function normalizeColor(value?: AttributeValue): string {
  const colour = trimmed(value)
  return colours.test(colour) ? colour : ''
}

const colourFunction =
  /^(?:(?:repeating-)?(?:linear|radial|conic)-gradient|rgba?|hsla?|hwb|(?:ok)?(?:lab|lch)|color(?:-mix)?|calc|var)$/i

const longestBackground = 2000

/** A background of colours and gradients as written, unless it could load or declare anything. */
export function normalizeBackground(value?: AttributeValue): string {
  // The pattern also finds an empty name between each function's name and its bracket, hence the
  // !name below. Colons, semicolons, quotes and backslashes already fail the character test.
  const background = trimmed(value)
  if (background.length > longestBackground) return ''
  const functions = background.match(/[\w-]*(?=\()/g) ?? []
  const isHarmless =
    /^[\w\s#%.,/()+*-]*$/.test(background) &&
    functions.every((name) => !name || colourFunction.test(name))
  return isHarmless ? background : ''
}

const attributes = [
  'bg background border color text-color txt-color title-color subtitle-color label-color',
  'value-color field-bg field-border option-bg option-active-bg accent submit-bg submit-color',
  'submit-txt-color track-bg radius padding',
]
/**
 * The leading blank keeps title-color from counting as color too.
 */
const presentation = new RegExp(
  String.raw`\s(?:${attributes.join(' ').replaceAll(' ', '|')})\s*=`,
  'gi',
)

/** How often a markup text sets a look of its own. */
export const countPresentationAttrs = (markup: string) => markup.match(presentation)?.length ?? 0
