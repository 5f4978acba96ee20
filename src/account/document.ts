import DOMPurify from 'dompurify'
import MarkdownIt from 'markdown-it'

/** A document as HTML. Its links lead nowhere: the page is for reading. */
export function renderDocument(markdown: string): string {
  const html = new MarkdownIt().render(markdown)
  return DOMPurify.sanitize(html, { FORBID_ATTR: ['href', 'style'] })
}
