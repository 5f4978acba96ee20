let characters: Intl.Segmenter | undefined

/** A text of at most `length` units, then "…". A character that is only half inside is left out. */
export function strOmit(text: string | null | undefined, length: number): string {
  if (!text || text.length <= length) return text ?? ''
  characters ??= new Intl.Segmenter()
  const end = characters.segment(text).containing(length)?.index
  return `${text.slice(0, end)}…`
}
