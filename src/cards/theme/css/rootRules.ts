import { startsAtRoot } from './scopeRules'
import { mapStyleRules, type SheetRule } from './sheet'

/** The scope itself lies in the app's layout: a theme may set variables on it, but not paint it. */
export function splitRootRules(rules: readonly SheetRule[], warnings: string[]): SheetRule[] {
  return mapStyleRules(rules, (rule) => {
    const root = rule.selectors.filter(startsAtRoot)
    if (!root.length) return [rule]
    const others = rule.selectors.filter((selector) => !root.includes(selector))
    const variables = rule.declarations.filter(({ property }) => property.startsWith('--'))
    const dropped = rule.declarations.filter((declaration) => !variables.includes(declaration))
    if (dropped.length)
      warnings.push(
        `only custom properties remain on the root: ${dropped.map(({ property }) => property).join(', ')}`,
      )
    return [
      ...(others.length ? [{ ...rule, selectors: others }] : []),
      { ...rule, selectors: root, declarations: variables },
    ]
  })
}
