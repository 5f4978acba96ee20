import { strOmit } from './strOmit'
import { withoutTags } from './withoutTags'

/** Stars around words, which make them bold or slanted. */
const emphasis = /(\*{1,3})(?=\S)([^*]*[^*\s])\1/g

/** A text on one line, without its markup. */
export const oneLinePreview = (text = '', length?: number) =>
  oneLineText(withoutTags(text).replace(emphasis, '$2'), length)

export const oneLineText = (text?: string, length = 50) =>
  strOmit(text?.replace(/\s+/g, ' ').trim(), length)
