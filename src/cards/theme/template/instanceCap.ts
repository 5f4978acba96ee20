import { tagsIn, type CardNode } from '../../markup/node'

export const TEMPLATE_INSTANCE_SOFT_CAP = 32

/** Marks the instances of templates beyond the number that one reply may have drawn in full. */
export function annotateTemplateInstanceCap(
  tree: readonly CardNode[],
  templateTags: ReadonlySet<string>,
  cap = TEMPLATE_INSTANCE_SOFT_CAP,
): readonly CardNode[] {
  if (!templateTags.size) return tree
  let count = 0
  for (const node of tagsIn(tree))
    if (templateTags.has(node.tag) && ++count > cap) node.vxTemplateOverCap = true
  return tree
}
