import { withoutBlocks } from '@/chat/text'
import { withoutTags } from '@/ui/format/withoutTags'

/** A stretch of a message in one style. */
export interface Piece {
  text: string
  /** What somebody does while they speak. */
  isAside: boolean
}

export function htmlToPlainText(html: string): string {
  return withoutTags(
    html.replace(/<(style|script)\b[\s\S]*?<\/\1\s*>/gi, '').replace(/<br\s*\/?>|<\/p\s*>/gi, '\n'),
  )
    .replace(/\n\s*\n/g, '\n')
    .replace(/[ \t]+/g, ' ')
    .trim()
}

/** The beginning of a text, on one line. */
export function formatMessageText(text: string, max = 100): string {
  const line = text.trim().replace(/\s+/g, ' ')
  return line.length > max ? `${line.slice(0, max)}...` : line
}

/** A text in pieces, where its emphasis begins and ends. */
export function parseHtmlToSegments(html: string): string[] {
  const pieces = html.split(/<\/?(?:b|strong|i|em|span)(?:\s[^>]*)?>/i)
  const segments = pieces.map(htmlToPlainText).filter(Boolean)
  return segments.length ? segments : [htmlToPlainText(html)]
}

export const wordsOf = (content: string): string => htmlToPlainText(withoutBlocks(content))

const marks =
  /\*\*(.+?)\*\*|\*([^*\n]+)\*|(?<![\p{L}\p{N}_])_([^_\n]+)_(?![\p{L}\p{N}_])|^#{1,6} +|^> ?/gmu

/** Takes the signs of Markdown out of a text. */
export function piecesOf(text: string): Piece[] {
  const pieces: Piece[] = []
  let end = 0
  for (const match of text.matchAll(marks)) {
    const [whole, strong = '', ...asides] = match
    const aside = asides.find(Boolean) ?? ''
    pieces.push({ text: text.slice(end, match.index) + strong, isAside: false })
    pieces.push({ text: aside, isAside: true })
    end = match.index + whole.length
  }
  pieces.push({ text: text.slice(end), isAside: false })
  return pieces.filter((piece) => piece.text)
}

/** As one line of a list shows it. */
export const plainWordsOf = (content: string): string =>
  piecesOf(wordsOf(content))
    .map(({ text }) => text)
    .join('')

/** The first words in brackets stand below the others. */
export function splitAction(text: string): { text: string; action: string } {
  const [whole = '', action = ''] = /\(([^)]+)\)/.exec(text) ?? []
  return { text: text.replace(whole, '').trim(), action }
}

const pictographs =
  /[\u{1F300}-\u{1F9FF}]|[\u{2600}-\u{27BF}]|[\u{1F000}-\u{1F02F}]|[⭐#@]|\p{VS}/gu
const longestShareText = 200

/** The words that the service wrote, as a poster shows them. */
export function cleanShareText(text: string): string {
  const clean = text.replace(pictographs, '').trim()
  return clean.length > longestShareText ? `${clean.slice(0, longestShareText)}...` : clean
}
