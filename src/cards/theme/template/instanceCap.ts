import type { CardNode } from '../../markup/node'

export const TEMPLATE_INSTANCE_SOFT_CAP = 32

/** Marks the instances of templates beyond the number that one reply may have drawn in full. */
export function annotateTemplateInstanceCap(
  tree: readonly CardNode[],
  templateTags: ReadonlySet<string>,
  cap = TEMPLATE_INSTANCE_SOFT_CAP,
): readonly CardNode[] {
  if (!templateTags.size) return tree
  let count = 0
  // A reply may nest deeper than functions can.
  const waiting = [...tree].reverse()
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (node.type === 'text') continue
    if (templateTags.has(node.tag) && ++count > cap) node.vxTemplateOverCap = true
    for (let i = node.children.length - 1; i >= 0; i--) waiting.push(node.children[i]!)
  }
  return tree
}
