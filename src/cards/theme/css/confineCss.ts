import { splitRootRules } from './rootRules'
import { cleanSheet, type CleanCss } from './sanitizeCSS'
import { scopeRules } from './scopeRules'
import { writeSheet } from './sheet'

/** A stranger's rules, cleaned, for what lies below the element that bears the class. */
export function confineCss(css: string, className: string): CleanCss {
  const { rules, warnings } = cleanSheet(css)
  const own = splitRootRules(rules, warnings)
  return { css: writeSheet(scopeRules(own, className, (node) => node)), warnings }
}
