import { renameOwn } from './css/ownNames'
import { splitRootRules } from './css/rootRules'
import { cleanSheet } from './css/sanitizeCSS'
import { scopeRules } from './css/scopeRules'
import { writeSheet } from './css/sheet'
import { getThemeContainerClass } from './roleTheme'

/** How the HTML cards of a role look, as the service answers it. */
export interface HtmlThemeRecord {
  themeId: string
  style?: string
  componentLibs?: readonly { libId: string; css?: string }[]
}

/** The theme's style sheets by the ids of their elements, confined to the role's replies. */
export function scopeHtmlTheme(scopeId: string, theme: HtmlThemeRecord): Map<string, string> {
  const { themeId, style = '', componentLibs = [] } = theme
  const scope = getThemeContainerClass(scopeId)
  const confine = (css: string) => {
    const { rules, warnings } = cleanSheet(css)
    return writeSheet(scopeRules(renameOwn(splitRootRules(rules, warnings), scope), scope))
  }
  const sheets = componentLibs.map(({ libId, css = '' }) => [`hcx-lib-${libId}`, css] as const)
  return new Map(
    [...sheets, [`hc-theme-${themeId}`, style] as const]
      .filter(([, css]) => css)
      .map(([id, css]) => [id, confine(css)]),
  )
}
