import { tify } from '@/i18n'
import { isHeavyHtml, unwrapSingleHtmlFence, withClosedElements } from './htmlText'
import { markdown } from './markdown'
import { parseQuietly } from './parseQuietly'
import { markStageDirections, spokenTexts } from './stageDirections'
import { renderTaskLists } from './renderRichText'

const inline = /^(?:span|b|i|em|strong|u|s|sub|sup|font|code|small|mark|cite|q|abbr|a)$/

/** A reply with elements of HTML cards, as HTML that has yet to be cleaned. */
export function htmlOfReply(text: string): string {
  if (!isHeavyHtml(text))
    return `<div class="rich-text">${drawn(renderTaskLists(markdown().render(text)))}</div>`
  // Some cards arrive escaped.
  const html = unwrapSingleHtmlFence(text).replaceAll(/&lt;/gi, '<').replaceAll(/&gt;/gi, '>')
  return drawn(html, breakLines)
}

function drawn(html: string, change?: (text: Text) => void): string {
  const page = parseQuietly(withClosedElements(html))
  for (const text of spokenTexts(page)) {
    text.data = tify(text.data)
    change?.(text)
  }
  markStageDirections(page)
  return page.innerHTML
}

/** In a card the lines of a text count, beside those between its elements. */
function breakLines(text: Text) {
  if (!text.data.trim()) return
  const written = text.data.replaceAll('\\n', '\n')
  const follows = inline.test((text.previousSibling as Element | null)?.localName ?? '')
  const [first = '', ...lines] = (follows ? written : written.trimStart()).split('\n')
  const breaks = lines.flatMap((line) => [text.ownerDocument.createElement('br'), line])
  text.replaceWith(first, ...breaks)
}
