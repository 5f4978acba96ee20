import { cardTags } from '../tags'

/** An element of an HTML card, anywhere in a reply. */
export const HC_TAG_RE = /<hc-[a-z][a-z\d-]*[\s>/]/i

const htmlBlocks = [
  '!DOCTYPE div section article header footer nav main aside h[1-6] p ul ol li dl dt dd',
  'table thead tbody tr td th fieldset figure hr body html pre blockquote code details summary',
  'audio video canvas iframe',
].flatMap((line) => line.split(' '))

/** A reply that begins with a card tag. */
export const V3_TAG_RE = new RegExp(`^\\s*<(?:${Object.keys(cardTags).join('|')})\\b`, 'i')
const htmlBlock = new RegExp(`^\\s*<(?:${htmlBlocks.join('|')})[\\s>/]`, 'i')

/** HTML is drawn as it is. An HTML card element wins over all card markup around it. */
export function hasHtmlCardContent(text: string | undefined): boolean {
  return !!text && (HC_TAG_RE.test(text) || (!V3_TAG_RE.test(text) && htmlBlock.test(text)))
}

export function looksLikeV3Content(text: string | undefined): boolean {
  return !!text && V3_TAG_RE.test(text)
}

interface RouteOptions {
  /** The server's own word on this message. */
  isV3?: boolean
  /** A role with a theme has its plain replies drawn as cards too. */
  hasActiveV3Theme?: boolean
}

/** Whether a reply is drawn as a card. */
export function shouldRouteToV3(text: string | undefined, options: RouteOptions = {}): boolean {
  if (!text || hasHtmlCardContent(text)) return false
  return !!options.isV3 || looksLikeV3Content(text) || !!options.hasActiveV3Theme
}
