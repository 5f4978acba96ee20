import { refuse } from './json'

/** The marks of a list. The numbers of "10.30 tonight" and "42." belong to the text. */
const marked = /^(?:[-*•–—]\s+|\d+[.)、](?!\d|$)\s*)+/
const quoted = /^["“「『]([^"”」』]+)["”」』]$/

/**
 * The lines of an answer that was to be a list, each behind a "- ". Small models keep to that where
 * they lose the form of JSON. A single line without a mark says why there is no list.
 */
export function listedLines(answer: string): string[] {
  const lines = answer
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => /\p{L}|^[-*•–—]\s.*\d/u.test(line))
  const listed = lines.filter((line) => marked.test(line))
  if (!listed.length && lines.length < 2) return refuse(answer)
  // Bared twice, since some models put quotation marks around a line with its mark.
  return [...new Set((listed.length ? listed : lines).map((line) => bare(bare(line))))]
}

const bare = (line: string) => line.replace(marked, '').replace(quoted, '$1').trim()
