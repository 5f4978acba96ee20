import type { SelectorPlain } from 'css-tree'
import { classNode, isCombinator, rewriteSelector } from './selectors'

/** More steps than these would double the selectors too often. */
const mostSteps = 4
const wrapper = [classNode('vx-tag-renderer'), classNode('vx-tag-renderer')]

/**
 * "a > b" also means a b that lies in the wrapper around an element's children, so each such step
 * is written both ways. Twice the class keeps these selectors above the direct ones.
 */
export function overWrappers(selector: SelectorPlain): SelectorPlain[] {
  const variant = (mask: number) => {
    let step = 0
    return rewriteSelector(selector, (nodes) =>
      nodes.flatMap((node) => {
        if (!isCombinator(node, '>')) return [node]
        const isOver = step < mostSteps && mask & (1 << step)
        step++
        return isOver ? [node, ...wrapper, node] : [node]
      }),
    )
  }
  let steps = 0
  rewriteSelector(selector, (nodes) => {
    steps += nodes.filter((node) => isCombinator(node, '>')).length
    return nodes
  })
  return Array.from({ length: 2 ** Math.min(steps, mostSteps) }, (_, mask) => variant(mask))
}
