import { lazyPart } from '@/ui/lazy/lazyPart'

export { default as CardReply } from './CardReply.vue'
export { provideChatRoomCallbacks, useChatRoomCallbacks } from './callbacks'
export type { ChatRoomCallbacks } from './callbacks'
export { cleanReplyHtml } from './html/cleanReplyHtml'
export { keepShallow } from './html/keepShallow'
export { keepTapInReply } from './html/keepTapInReply'
export { partsOfText } from './markup/deeds'
export { directTextContent, extractPlainText } from './markup/node'
export type { CardNode } from './markup/node'
export { XMLStreamParser } from './markup/parser'
export { hasHtmlCardContent, looksLikeV3Content, shouldRouteToV3 } from './markup/routing'
export { extractLastStateBlock, hasStateBlock, withoutStateBlocks } from './markup/stateBlock'
export type { CardState } from './markup/stateBlock'
export { ASTBuilder, parseMarkup } from './markup/tree'
export { collectDocImageSrcs } from './preview/document/collectDocImageSrcs'
export { normSkinId } from './preview/document/vocabulary'
export { confineCss } from './theme/css/confineCss'
export { sanitizeCSS, sanitizeCSSDeclarations } from './theme/css/sanitizeCSS'
export { default as HtmlTheme } from './theme/HtmlTheme.vue'
export type { HtmlThemeRecord } from './theme/htmlTheme'
export { default as RoleTheme } from './theme/RoleTheme.vue'
export { getThemeContainerClass, type RoleTheme as RoleThemeRecord } from './theme/roleTheme'

export { useCalmly } from './html/useCalmly'

/** Makes the elements of HTML cards known, for pages that use them outside such a reply. */
export const loadHtmlCardComponents = async () =>
  (await import('./html/registerHtmlCardComponents')).registerHtmlCardComponents()

/** Its elements are loaded with the first HTML reply. */
export const HtmlReply = /* @__PURE__ */ lazyPart(() => import('./html/HtmlReply.vue'))

/** The panel of what `extractLastStateBlock` finds. */
export const StatusBar = /* @__PURE__ */ lazyPart(() => import('./status/StatusBar.vue'))

/** The page that an author made for a role; loaded where one is shown. */
export const PreviewDocRenderer = /* @__PURE__ */ lazyPart(
  () => import('./preview/document/PreviewDocRenderer.vue'),
)
