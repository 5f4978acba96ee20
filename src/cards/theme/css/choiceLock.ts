/*
 * Puts a lock condition behind each `vx-choice` class or `button` element of a selector, so that
 * its rule passes over elements marked as locked: `button:hover` becomes
 * `button:not([data-theme-locked='true']):hover`. Selectors inside `:not()` stay as they are,
 * since a lock in there would have its meaning turned round.
 */
import type { CssNodePlain, SelectorPlain } from 'css-tree'
import { isClass, isCombinator, isElement, rewriteSelector, type SelectorNodes } from './selectors'

/** `:not([data-theme-locked='true'])` */
const lock: CssNodePlain = {
  type: 'PseudoClassSelector',
  name: 'not',
  children: [
    {
      type: 'AttributeSelector',
      name: { type: 'Identifier', name: 'data-theme-locked' },
      matcher: '=',
      value: { type: 'String', value: 'true' },
      flags: null,
    },
  ],
}

const namesTone = (node: CssNodePlain) =>
  node.type === 'AttributeSelector' && node.name.name.toLowerCase() === 'data-tone'

function lockCompounds(nodes: SelectorNodes): SelectorNodes {
  return nodes.flatMap((node, at) => {
    if (!isClass(node, 'vx-choice') && !isElement(node, 'button')) return [node]
    const end = nodes.findIndex((later, index) => index > at && isCombinator(later))
    // In the last compound no combinator follows, `end` is -1, and the slice runs to the end of
    // the selector.
    return nodes.slice(at, end < 0 ? undefined : end).some(namesTone) ? [node] : [node, lock]
  })
}

/** Choices with colours of their own keep them, unless the theme asks for a tone by name. */
export const lockChoices = (selector: SelectorPlain) =>
  rewriteSelector(selector, lockCompounds, 'not')
