import { cleanReplyHtml } from '@/cards'
import { isHeavyHtml, unwrapSingleHtmlFence } from './htmlText'
import { markdown } from './markdown'

const box = (isTicked: boolean) =>
  `<li class="task-list-item"><input type="checkbox" disabled${isTicked ? ' checked' : ''}> `

/** Items that begin with "[ ]" or "[x]" get a box. */
export function renderTaskLists(html: string): string {
  return html.replace(/<li>\[\s\]\s*/g, () => box(false)).replace(/<li>\[x\]\s*/gi, () => box(true))
}

let scopes = 0

/** The text of a role, Markdown or HTML, as HTML that is safe to insert. */
export function renderRichText(text: string): string {
  if (!text) return ''
  const html = isHeavyHtml(text)
    ? unwrapSingleHtmlFence(text)
    : renderTaskLists(markdown().render(text))
  if (!/<style/i.test(html)) return cleanReplyHtml(html, '').trim()
  const scope = `rich-text-${++scopes}`
  return `<div class="${scope}">${cleanReplyHtml(html, scope).trim()}</div>`
}
