import { normalizeContentRating, type ContentRating } from './contentRating'

interface Rated {
  textContentRating?: string
  imageContentRating?: string
}

/** AI's ratings, else those of an earlier review, else what the author declared. */
export function initialRatings(
  ai: Rated | undefined,
  saved: Rated,
  isR18 = false,
): { text: ContentRating; image: ContentRating } {
  const first = (field: 'textContentRating' | 'imageContentRating') =>
    normalizeContentRating(ai?.[field]) ||
    normalizeContentRating(saved[field]) ||
    (isR18 ? 'R18' : 'G')
  return { text: first('textContentRating'), image: first('imageContentRating') }
}
