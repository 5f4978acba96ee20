import { strOmit } from './strOmit'
import { withoutStars } from './withoutStars'
import { withoutTags } from './withoutTags'

/** A text on one line, without its markup. */
export const oneLinePreview = (text = '', length?: number) =>
  oneLineText(withoutStars(withoutTags(text)), length)

export const oneLineText = (text?: string, length = 50) =>
  strOmit(text?.replace(/\s+/g, ' ').trim(), length)
