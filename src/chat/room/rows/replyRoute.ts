import { hasHtmlCardContent, looksLikeV3Content, shouldRouteToV3 } from '@/cards'

interface Reply {
  isV3?: boolean
  isLive: boolean
  hasActiveV3Theme: boolean
}

/** A first tag that isn't complete yet can still become any other. */
const openTag = /^\s*<[^\s>/]*$/

/** How a reply is drawn. "open": its first characters don't tell yet. */
export function routeOf(text: string, reply: Reply): 'card' | 'text' | 'open' {
  if (!reply.isLive) return shouldRouteToV3(text, reply) ? 'card' : 'text'
  if (openTag.test(text)) return 'open'
  if (hasHtmlCardContent(text.slice(0, 500))) return 'text'
  const isCard =
    reply.hasActiveV3Theme ||
    looksLikeV3Content(text.slice(0, 200)) ||
    text.trimStart().startsWith('<')
  return isCard ? 'card' : 'text'
}
