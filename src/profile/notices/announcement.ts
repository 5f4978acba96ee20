import DOMPurify from 'dompurify'
import MarkdownIt from 'markdown-it'
import cjkFriendly from 'markdown-it-cjk-friendly'
import { sharedPicture } from '@/api/sharedPicture'
import { tify } from '@/i18n'
import { SITE_ORIGIN } from '@/platform/settings'

const markdown = () =>
  new MarkdownIt({ html: true, linkify: true, typographer: true }).use(cjkFriendly)

const isHtml = (text: string) => text.trimStart().startsWith('<') && text.includes('>')

/** Whoever wrote it learns nothing of those who read it. */
function isQuiet(attribute: string, value: string): boolean {
  if (attribute === 'style') return !/url|image|src|\\/i.test(value)
  return attribute !== 'src' || !!sharedPicture(new URL(value, `${SITE_ORIGIN}/`).href)
}

function createPurifier() {
  const purifier = DOMPurify()
  purifier.addHook('uponSanitizeAttribute', (_, data) => {
    try {
      data.keepAttr = isQuiet(data.attrName, data.attrValue)
    } catch {
      data.keepAttr = false
    }
  })
  return purifier
}
let purifier: ReturnType<typeof createPurifier> | undefined

/**
 * An announcement as HTML. Its text comes from the address, so anybody may have written it: it can
 * tell something and link to something, but neither ask for anything nor look like the app.
 */
export function renderAnnouncement(text: string): string {
  const html = isHtml(text) ? text : markdown().render(text)
  purifier ??= createPurifier()
  const clean = purifier.sanitize(html, {
    USE_PROFILES: { html: true },
    FORBID_TAGS: [
      ...['form', 'input', 'textarea', 'select', 'option', 'button', 'label', 'fieldset'],
      ...['style', 'dialog', 'audio', 'video', 'picture', 'source', 'track'],
    ],
    FORBID_ATTR: [
      ...['class', 'id', 'name', 'popover', 'contenteditable'],
      ...['srcset', 'background', 'poster'],
    ],
  })
  // What stands in a tag may be an address.
  return clean.replace(/(?<=^|>)[^<]+/g, tify)
}
