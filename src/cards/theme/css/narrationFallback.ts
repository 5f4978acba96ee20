/*
 * Where no selector of a sheet names `vx-n`, each rule with plain `vx-quote` selectors gets a
 * second rule behind it, with the class swapped and only the typographic declarations kept. So
 * `.vx-quote, .vx-d { color: red; margin: 0 }` gains `.vx-n { color: red }`.
 */
import type { SelectorPlain } from 'css-tree'
import { classNode, isClass, rewriteSelector } from './selectors'
import { mapStyleRules, nodesIn, styleRulesIn, type SheetRule } from './sheet'

const typography = [
  'color',
  'font-family',
  'font-size',
  'font-style',
  'font-weight',
  'letter-spacing',
  'line-height',
  'opacity',
  'text-shadow',
]

const names = (selector: SelectorPlain, className: string) =>
  nodesIn(selector).some((node) => isClass(node, className))

/** Quotes that only say how the quote itself looks, not what stands before or inside it. */
const isPlainQuote = (selector: SelectorPlain) =>
  names(selector, 'vx-quote') &&
  !nodesIn(selector).some(
    (node) =>
      node.type === 'PseudoElementSelector' ||
      (node.type === 'PseudoClassSelector' && /^(?:before|after|has)$/i.test(node.name)),
  )

/** A theme that forgot narration has it written like its quotes. */
export function lendQuotesToNarration(rules: readonly SheetRule[]): SheetRule[] {
  const selectors = styleRulesIn(rules).flatMap((rule) => rule.selectors)
  // One mention is enough to lend nothing, even if it stands under a condition or inside `:is()`.
  if (selectors.some((selector) => names(selector, 'vx-n'))) return [...rules]
  return mapStyleRules(rules, (rule) => {
    const selectors = rule.selectors
      .filter(isPlainQuote)
      .map((selector) =>
        rewriteSelector(selector, (nodes) =>
          nodes.map((node) => (isClass(node, 'vx-quote') ? classNode('vx-n') : node)),
        ),
      )
    const declarations = rule.declarations.filter(({ property }) =>
      typography.includes(property.toLowerCase()),
    )
    // The source rule stays whole. Its copy comes right behind it, under the same condition, so
    // the copies keep the order of the quote rules.
    return selectors.length && declarations.length
      ? [rule, { type: 'style', selectors, declarations }]
      : [rule]
  })
}
