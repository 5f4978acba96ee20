import type { SelectorPlain } from 'css-tree'
import { renameOwn } from './css/ownNames'
import { splitRootRules } from './css/rootRules'
import { cleanSheet } from './css/sanitizeCSS'
import { scopeRules } from './css/scopeRules'
import { isCombinator, selectorOf } from './css/selectors'
import { mapStyleRules, writeSheet } from './css/sheet'
import { getThemeContainerClass } from './roleTheme'

/** How the HTML cards of a role look, as the service answers it. */
export interface HtmlThemeRecord {
  themeId: string
  style?: string
  componentLibs?: readonly { libId: string; css?: string }[]
}

const rootSelector = selectorOf([{ type: 'PseudoClassSelector', name: 'root', children: null }])

/** `[data-theme-id="…"]` is the timeline, of which a theme reaches the replies. */
function withoutThemeId(selector: SelectorPlain): SelectorPlain {
  const [first, next, ...inner] = selector.children
  if (first?.type !== 'AttributeSelector' || first.name.name !== 'data-theme-id') return selector
  return isCombinator(next, ' ') ? selectorOf(inner) : rootSelector
}

/** The theme's style sheets by the ids of their elements, confined to the role's replies. */
export function scopeHtmlTheme(scopeId: string, theme: HtmlThemeRecord): Map<string, string> {
  const { themeId, style = '', componentLibs = [] } = theme
  const scope = getThemeContainerClass(scopeId)
  const confine = (css: string) => {
    const { rules, warnings } = cleanSheet(css)
    const own = mapStyleRules(rules, (rule) => [
      { ...rule, selectors: rule.selectors.map(withoutThemeId) },
    ])
    return writeSheet(scopeRules(renameOwn(splitRootRules(own, warnings), scope), scope))
  }
  const sheets = componentLibs.map(({ libId, css = '' }) => [`hcx-lib-${libId}`, css] as const)
  return new Map(
    [...sheets, [`hc-theme-${themeId}`, style] as const]
      .filter(([, css]) => css)
      .map(([id, css]) => [id, confine(css)]),
  )
}
