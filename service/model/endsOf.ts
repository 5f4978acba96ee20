import { tokensIn } from './tokens'

/** Where a text may be cut. */
const borders = {
  line: /\n(?!\n)/g,
  sentence: /[.!?…]["”’)*]*\s+|[。！？][」』”）]*|\n(?!\n)/g,
}
const gap = '\n[…]\n'

/** What is too long is told by its beginning and its end, with whole sentences where it has any. */
export function endsOf(
  text: string,
  tokens: number,
  border: keyof typeof borders = 'sentence',
): string {
  if (tokensIn(text) <= tokens) return text
  const half = Math.floor((tokens - tokensIn(gap)) / 2)
  if (half <= 0) return ''
  const most = lengthOf(text, half, (length) => text.slice(0, length))
  const least = text.length - lengthOf(text, half, (length) => text.slice(text.length - length))
  const places = [...text.matchAll(borders[border])].map((one) => one.index + one[0].length)
  const begin = places.findLast((place) => place <= most) ?? most
  const end = places.find((place) => place >= least && place < text.length) ?? least
  // Servers refuse a question that holds half a sign.
  const beginning = text.slice(0, begin).replace(/[\ud800-\udbff]$/, '')
  return beginning.trimEnd() + gap + text.slice(end).replace(/^[\udc00-\udfff]/, '')
}

/** How many letters of one side of a text are no more than these tokens. */
function lengthOf(text: string, tokens: number, side: (length: number) => string): number {
  let length = Math.floor((text.length * tokens) / tokensIn(text))
  while (tokensIn(side(length)) > tokens) length = Math.floor(length * 0.9)
  return length
}
