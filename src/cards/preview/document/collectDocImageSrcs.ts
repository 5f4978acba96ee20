/*
 * Walks a document depth first and gathers the picture addresses that `sources` finds in each
 * node's attributes; the set drops repeats and keeps the order of first sight.
 */
import { isNode } from './mapDoc'
import type { Attrs } from './vocabulary'

/** Where a node names its pictures. */
const sources: Record<string, (attrs: Attrs) => unknown[]> = {
  image: ({ src }) => [src],
  gallery: ({ items }) =>
    Array.isArray(items) ? items.map((item) => (item as Attrs | null)?.src) : [],
  profileCard: ({ avatarSrc, bgSrc }) => [avatarSrc, bgSrc],
}

/** Every picture of a document once, in its order. */
export function collectDocImageSrcs(doc: unknown): string[] {
  const found = new Set<string>()
  function visit(node: unknown) {
    if (!isNode(node)) return
    // Own keys only, so a type such as `toString` does not pick up an inherited function.
    const own = Object.hasOwn(sources, node.type) ? sources[node.type]!(node.attrs ?? {}) : []
    for (const src of own) if (typeof src === 'string' && src) found.add(src)
    if (Array.isArray(node.content)) node.content.forEach(visit)
  }
  visit(doc)
  return [...found]
}
