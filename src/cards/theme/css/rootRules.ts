/*
 * Splits each rule whose selectors begin partly or wholly at the root. `:root, .a { --x: 1; color:
 * red }` becomes `.a` with both declarations, then `:root` with `--x` alone, and a warning names
 * `color`. Other rules pass unchanged.
 */
import { startsAtRoot } from './scopeRules'
import { mapStyleRules, type SheetRule } from './sheet'

const isVariable = (property: string) => property.startsWith('--')

/** The scope itself lies in the app's layout: a theme may set variables on it, but not paint it. */
export function splitRootRules(
  rules: readonly SheetRule[],
  warnings: string[],
  mayStay = isVariable,
): SheetRule[] {
  return mapStyleRules(rules, (rule) => {
    const root = rule.selectors.filter(startsAtRoot)
    if (!root.length) return [rule]
    // Compares by identity, which holds because `filter` hands on the same objects.
    const others = rule.selectors.filter((selector) => !root.includes(selector))
    const kept = rule.declarations.filter(({ property }) => mayStay(property.toLowerCase()))
    const dropped = rule.declarations.filter((declaration) => !kept.includes(declaration))
    if (dropped.length)
      warnings.push(`dropped on the root: ${dropped.map(({ property }) => property).join(', ')}`)
    return [
      ...(others.length ? [{ ...rule, selectors: others }] : []),
      { ...rule, selectors: root, declarations: kept },
    ]
  })
}
