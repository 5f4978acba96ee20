import { confineCss } from '@/cards'

interface ConfinedStyles {
  css: string
  containerClass: string
  warnings: string[]
}

/** Cleaning takes a slow phone a while, and many cards share their styles. Oldest first. */
const known = new Map<string, ConfinedStyles>()
const mostKnown = 200
let ownClasses = 0

/**
 * The styles of a template for the inside of its card. Those that were filled with values of one
 * card get a class of their own: the next card has other values.
 */
export function confinedStyles(css: string, modClass: string, isFilled: boolean): ConfinedStyles {
  const key = `${modClass} ${css}`
  const before = known.get(key)
  if (before) return before
  const plain = css.replace(/\/\*[\s\S]*?\*\//g, '')
  refuseOtherForms(plain)
  const containerClass = isFilled ? `${modClass}-${++ownClasses}` : modClass
  const confined = { ...confineCss(plain, containerClass), containerClass }
  known.set(key, confined)
  if (known.size > mostKnown) known.delete(known.keys().next().value!)
  return confined
}

/**
 * Only plain rules, one after the other. Cleaning would mend anything else in silence, at the cost
 * of a rule that its author misses.
 */
function refuseOtherForms(css: string) {
  const rules = css.replace(/@import\b[^;{}]*(?:;|$)/gi, '')
  const rule = /([^{}]*)\{[^{}]*\}\s*/y
  let end = 0
  for (let found = rule.exec(rules); found; found = rule.exec(rules)) {
    const selectors = found[1]!.trim()
    if (!selectors || selectors.startsWith('@')) throw new Error('unsupported_css_at_rule')
    if (!selectors.replace(/[\s,]/g, '')) throw new Error('malformed_css_selector')
    end = rule.lastIndex
  }
  if (rules.slice(end).trim()) throw new Error('malformed_css')
}
