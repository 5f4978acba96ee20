import type { CssNodePlain, SelectorPlain } from 'css-tree'
import { inReplies } from './replyClasses'
import {
  classNode,
  descendant,
  isCombinator,
  isElement,
  rewriteSelector,
  selectorOf,
  type SelectorNodes,
} from './selectors'
import { mapStyleRules, type SheetRule } from './sheet'

type Rename = (node: CssNodePlain) => CssNodePlain

/** Whether the selector begins at the page itself, which for a theme is its scope. */
export function startsAtRoot({ children: [first] }: SelectorPlain): boolean {
  const isRoot = first?.type === 'PseudoClassSelector' && first.name.toLowerCase() === 'root'
  return isRoot || isElement(first, 'html', 'body')
}

/** The selector below the scope; nothing for one that steps from the scope to its neighbours. */
function scopeSelector(
  selector: SelectorPlain,
  scope: SelectorNodes,
  rename: Rename,
): SelectorPlain[] {
  const isRoot = startsAtRoot(selector)
  const inner = isRoot ? selector.children.slice(1) : selector.children
  const isLinked = isRoot || isCombinator(inner[0])
  const firstStep = inner.find((node) => isCombinator(node))
  if (isLinked && isCombinator(firstStep, '+', '~')) return []
  const own = rewriteSelector(selectorOf(inner), (nodes) => nodes.map(rename))
  return [selectorOf([...scope, ...(isLinked ? [] : [descendant]), ...own.children])]
}

/** Confines the rules to the elements of a class. Twice the class outweighs its defaults. */
export function scopeRules(
  rules: readonly SheetRule[],
  className: string,
  rename: Rename = inReplies,
): SheetRule[] {
  const scope = [classNode(className), classNode(className)]
  return mapStyleRules(rules, (rule) => {
    const selectors = rule.selectors.flatMap((selector) => scopeSelector(selector, scope, rename))
    return selectors.length ? [{ ...rule, selectors }] : []
  })
}
