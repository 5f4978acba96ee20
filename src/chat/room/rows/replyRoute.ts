import { hasHtmlCardContent, looksLikeV3Content, shouldRouteToV3 } from '@/cards'

interface Reply {
  isV3?: boolean
  isLive: boolean
  hasActiveV3Theme: boolean
}

/** "open": the first characters don't tell yet. */
export type ReplyRoute = 'card' | 'html' | 'text' | 'open'

/** A first tag that isn't complete yet can still become any other. */
const openTag = /^\s*<[^\s>/]*$/

/** How a reply is drawn. */
export function routeOf(text: string, reply: Reply): ReplyRoute {
  if (!reply.isLive) {
    if (shouldRouteToV3(text, reply)) return 'card'
    return hasHtmlCardContent(text) ? 'html' : 'text'
  }
  if (openTag.test(text)) return 'open'
  if (hasHtmlCardContent(text.slice(0, 500))) return 'html'
  const isCard =
    reply.isV3 ||
    reply.hasActiveV3Theme ||
    looksLikeV3Content(text.slice(0, 200)) ||
    text.trimStart().startsWith('<')
  return isCard ? 'card' : 'text'
}
