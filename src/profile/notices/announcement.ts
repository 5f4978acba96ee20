import DOMPurify from 'dompurify'
import MarkdownIt from 'markdown-it'
import cjkFriendly from 'markdown-it-cjk-friendly'
import { tify } from '@/i18n'

const markdown = () =>
  new MarkdownIt({ html: true, linkify: true, typographer: true }).use(cjkFriendly)

const isHtml = (text: string) => text.trimStart().startsWith('<') && text.includes('>')

/**
 * An announcement as HTML. Its text comes from the address, so anybody may have written it: it can
 * tell something and link to something, but neither ask for anything nor look like the app.
 */
export function renderAnnouncement(text: string): string {
  const html = isHtml(text) ? text : markdown().render(text)
  const clean = DOMPurify.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: [
      ...['form', 'input', 'textarea', 'select', 'option', 'button', 'label', 'fieldset'],
      ...['style', 'dialog', 'audio', 'video'],
    ],
    FORBID_ATTR: ['class', 'id', 'name', 'popover', 'contenteditable'],
  })
  // What stands in a tag may be an address.
  return clean.replace(/(?<=^|>)[^<]+/g, tify)
}
