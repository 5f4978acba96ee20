/*
 * Turns attribute values into the few words, numbers and addresses that styles can work with.
 * Nothing here throws: what doesn't fit gives a default or, for alignments and picture addresses,
 * an empty string, which `styleOf` would leave out. The functions made by `oneOf` compare the text
 * as written, while several others fold case and outer spaces first.
 */
import { folded, trimmed, type AttributeValue } from './value'

/** Takes a word of the list exactly as written. */
function oneOf<Token extends string>(tokens: readonly Token[], otherwise: Token) {
  // An absent value becomes the text `undefined`, which is on none of the lists, so it ends in the
  // default too.
  return (value?: AttributeValue): Token =>
    tokens.find((token) => token === String(value)) ?? otherwise
}

export const normalizeVariant = oneOf(['glass', 'solid', 'outline', 'plain'], 'glass')
export const normalizeChoiceVariant = oneOf(['soft', 'solid', 'outline', 'ghost', 'glass'], 'soft')
export const normalizeGap = oneOf(['xs', 'sm', 'md', 'lg'], 'md')
export const normalizeAlign = oneOf(['start', 'center', 'end', 'stretch'], 'start')
export const normalizeJustify = oneOf(['start', 'center', 'end', 'between', 'around'], 'start')

export function normalizeTone(value?: AttributeValue): string {
  const tone = folded(value)
  // Checks the form only, so an unknown name such as `clue` passes. `Clue` with spaces around it
  // gives `clue`; an empty value gives `neutral`.
  return /^[a-z\d-]{1,32}$/.test(tone) ? tone : 'neutral'
}

export const normalizeWrap = (value?: AttributeValue) =>
  ['true', '1', 'wrap'].includes(String(value).toLowerCase())

export function normalizeCols(value?: AttributeValue): 1 | 2 | 3 {
  return ([1, 2, 3] as const).find((count) => count === Number(value)) ?? 2
}

export function normalizeChoiceCols(value?: AttributeValue): 'auto' | 1 | 2 | 3 | 4 {
  const cols = folded(value)
  if (cols === 'auto') return cols
  return ([1, 2, 3, 4] as const).find((count) => count === Number(cols)) ?? 2
}

export const normalizeOrientation = (value?: AttributeValue) =>
  ['horizontal', 'row'].includes(folded(value)) ? 'horizontal' : 'vertical'

const alignments = new Map([
  ['start', 'flex-start'],
  ['center', 'center'],
  ['end', 'flex-end'],
  ['stretch', 'stretch'],
  ['between', 'space-between'],
  ['around', 'space-around'],
])
export const normalizeAlignment = (value?: AttributeValue) => alignments.get(folded(value)) ?? ''

const textAlignments = new Map([
  ['start', 'left'],
  ['left', 'left'],
  ['center', 'center'],
  ['end', 'right'],
  ['right', 'right'],
])
export const normalizeTextAlign = (value?: AttributeValue) =>
  textAlignments.get(folded(value)) ?? ''

/** The size of a heading, 1 the largest. */
export function normalizeLevel(value?: AttributeValue): number {
  const level = Number(value)
  // The range is checked before the fraction is cut: 2.9 gives 2, but 6.5 gives 3, as does text
  // that is no number.
  return level >= 1 && level <= 6 ? Math.trunc(level) : 3
}

export const normalizeImageFit = (value?: AttributeValue) =>
  folded(value) === 'contain' ? 'contain' : 'cover'

/** Pictures come over https or from the app's own origin; any other address gives nothing. */
export function normalizeImageSrc(value?: AttributeValue): string {
  const src = trimmed(value)
  // A second slash or a backslash after the first would lead to another host, so `/a.png` passes
  // and `//host/a.png` doesn't.
  return /^(?:https:\/\/|\/(?![/\\]))[^\s"'<>]+$/i.test(src) ? src : ''
}
