/*
 * Builds, tests and rewrites the nodes of parsed selectors. The tests accept `undefined`, so
 * callers may pass the first node of an empty list. The rewriting works on a copy, and the
 * caller's selector stays as it was.
 */
import type { CssNodePlain, SelectorPlain } from 'css-tree'
import { ident } from 'css-tree/utils'
import walk from 'css-tree/walker'

export type SelectorNodes = readonly CssNodePlain[]

export const classNode = (name: string): CssNodePlain => ({
  type: 'ClassSelector',
  name: ident.encode(name),
})

export const descendant: CssNodePlain = { type: 'Combinator', name: ' ' }

/**
 * Without names, any combinator will do.
 */
export const isCombinator = (node: CssNodePlain | undefined, ...names: string[]) =>
  node?.type === 'Combinator' && (!names.length || names.includes(node.name))

export const isClass = (node: CssNodePlain | undefined, name: string) =>
  node?.type === 'ClassSelector' && node.name === name

export const isElement = (node: CssNodePlain | undefined, ...names: string[]) =>
  node?.type === 'TypeSelector' && names.includes(node.name.toLowerCase())

export const selectorOf = (nodes: SelectorNodes): SelectorPlain => ({
  type: 'Selector',
  children: [...nodes],
})

/** Rewrites a selector and those inside it, as in `:is(d, n)`, outer ones first. */
export function rewriteSelector(
  selector: SelectorPlain,
  rewrite: (nodes: SelectorNodes) => SelectorNodes,
  /** A pseudo-class whose selectors stay as they are. */
  except?: string,
): SelectorPlain {
  const copy = structuredClone(selector)
  walk(copy, (node) => {
    if (node.type === 'PseudoClassSelector' && node.name.toLowerCase() === except) return walk.skip
    // The walk goes on into the new children, so selectors inside nodes that `rewrite` has just
    // put in are rewritten as well, unless `except` holds them back.
    if (node.type === 'Selector') node.children = [...rewrite(node.children)]
  })
  return copy
}
