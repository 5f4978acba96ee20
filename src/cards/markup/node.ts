/**
 * A piece of a reply. Nodes are never changed in place: a growing reply replaces the ones that
 * changed, keeps all others, and an id stays with its node for good.
 */
export type CardNode = TagNode | TextNode

export interface TagNode {
  readonly type: 'tag'
  readonly id: string
  /** As written, capitals included. */
  readonly tag: string
  readonly attrs: Readonly<Record<string, string>>
  readonly children: readonly CardNode[]
  /** Set on instances of role templates beyond the number that a reply may expand. */
  vxTemplateOverCap?: boolean
}

export interface TextNode {
  readonly type: 'text'
  readonly id: string
  readonly text: string
}

/** All tags at any depth, in order. */
export function* tagsIn(nodes: readonly CardNode[]): Generator<TagNode> {
  // A reply may nest deeper than functions can.
  const waiting = [...nodes].reverse()
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (node.type === 'text') continue
    yield node
    for (let i = node.children.length - 1; i >= 0; i--) waiting.push(node.children[i]!)
  }
}

/** All texts at any depth, in order. */
export function extractPlainText(nodes: readonly CardNode[] = []): string {
  let text = ''
  // A reply may nest deeper than functions can.
  const waiting = [...nodes].reverse()
  for (let node = waiting.pop(); node; node = waiting.pop()) {
    if (node.type === 'text') text += node.text
    else for (let i = node.children.length - 1; i >= 0; i--) waiting.push(node.children[i]!)
  }
  return text
}

/** The texts that stand in the tag itself, without those of nested tags. */
export function directTextContent(node: CardNode): string {
  if (node.type === 'text') return ''
  return node.children.map((child) => (child.type === 'text' ? child.text : '')).join('')
}
