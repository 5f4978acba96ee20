import DOMPurify from 'dompurify'
import { isImageHost } from '@/api/images'
import { linkToPlace } from '@/platform/pages'
import { SITE_ORIGIN } from '@/platform/settings'
import { normalizeImageSrc } from '../style/tokens'
import { renameOwn } from '../theme/css/ownNames'
import { replyClass } from '../theme/css/replyClasses'
import { splitRootRules } from '../theme/css/rootRules'
import { cleanSheet, sanitizeCSSDeclarations } from '../theme/css/sanitizeCSS'
import { scopeRules } from '../theme/css/scopeRules'
import { writeSheet } from '../theme/css/sheet'
import { keepShallow } from './keepShallow'

/** What loads, leaves the page, leaves the reply or takes the focus. Contents stay. */
const forbiddenTags = 'form template dialog audio video source track picture area'.split(' ')
const forbiddenAttributes = [
  'action formaction method target ping background poster srcset usemap download autofocus',
  'accesskey popover popovertarget popovertargetaction',
].flatMap((line) => line.split(' '))

const cardAttributes =
  /^(?:bg|btn|c|color|copy|icon|label|max|name|open|options|placeholder|send|title|txt-color|type|value|w)$/

/** A link may lead to a place in the app, or to one of the product's own sites. */
function isOwnLink(address: string): boolean {
  if (/\s/.test(address)) return false
  // A service may run anywhere, and what people copy there begins with its address.
  if (address.startsWith(`${SITE_ORIGIN}/`)) return true
  const [, host] = /^(?:https?:)?\/\/([\w.-]+)(?::\d+)?(?:[/?#]|$)/i.exec(address) ?? []
  return host ? isImageHost(host) : /^(?:#|\/(?![/\\]))/.test(address)
}

function isAllowedAddress(element: Element, attribute: string, address: string): boolean {
  if (attribute === 'src') return element.localName === 'img' && !!normalizeImageSrc(address)
  return element.localName === 'a' ? isOwnLink(address) : address.startsWith('#')
}

/** Attributes of drawings may be CSS, and so name pictures and filters elsewhere. */
const isLocalPaint = (value: string) =>
  !/url|image|src|\\/i.test(value) || /^\s*url\(#[\w-]+\)\s*$/i.test(value)

/** A link to elsewhere keeps its words and does nothing. */
function markBlocked(link: Element, address: string) {
  link.classList.add('link-blocked')
  link.setAttribute('title', `外部連結已阻擋：${address}`)
}

/** To a model `body` is its reply: it may be coloured and set in type, but neither hidden nor moved. */
const mayStayOnReply = (property: string) =>
  /^(?:--|color$|background|font|line-height$|letter-spacing$|text-align$|padding)/.test(property)

function cleanStyles(css: string, scope: string): string {
  const own = splitRootRules(cleanSheet(css).rules, [], mayStayOnReply)
  return writeSheet(scopeRules(renameOwn(own, scope), scope))
}

const config = {
  USE_PROFILES: { html: true, svg: true },
  // Otherwise a style element at the very beginning would be lost.
  FORCE_BODY: true,
  FORBID_TAGS: forbiddenTags,
  FORBID_ATTR: forbiddenAttributes,
  CUSTOM_ELEMENT_HANDLING: {
    tagNameCheck: /^hc-[a-z]+$/,
    attributeNameCheck: cardAttributes,
  },
}

/** A purifier of its own: the rules below are for replies only. */
function createPurifier() {
  const purifier = DOMPurify()
  let scope = ''
  purifier.addHook('uponSanitizeElement', (node, { tagName }) => {
    if (tagName === 'style') node.textContent = cleanStyles(node.textContent ?? '', scope)
    // It comes first, and holds all others.
    else if (tagName === 'body') keepShallow(node as Element)
  })
  purifier.addHook('uponSanitizeAttribute', (element, data) => {
    const { attrName, attrValue } = data
    // The purifier fears for `document.title`, which the name of a field here can't replace.
    if (attrName === 'name' && element.localName.startsWith('hc-')) data.forceKeepAttr = true
    else if (attrName === 'class') data.attrValue = attrValue.replace(/\S+/g, replyClass)
    else if (attrName === 'style') data.attrValue = sanitizeCSSDeclarations(attrValue).css
    else if (/^(?:src|href|xlink:href)$/.test(attrName)) {
      data.keepAttr = isAllowedAddress(element, attrName, attrValue.trim())
      if (element.localName !== 'a') return
      // Browsers open it in a new tab by themselves.
      if (data.keepAttr) data.attrValue = linkToPlace(attrValue)
      else markBlocked(element, attrValue)
    } else if (element.namespaceURI?.endsWith('svg')) data.keepAttr = isLocalPaint(attrValue)
  })
  return (html: string, scopeClass: string) => {
    scope = scopeClass
    return purifier.sanitize(html, config)
  }
}

let purify: ReturnType<typeof createPurifier> | undefined

/**
 * The HTML of a reply without anything that runs, loads or reaches beyond it. Its own styles apply
 * below the element that bears the scope class.
 */
export function cleanReplyHtml(html: string, scopeClass: string): string {
  purify ??= createPurifier()
  return purify(html, scopeClass)
}
