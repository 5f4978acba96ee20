const within = (levels: number) => ' > *'.repeat(levels)

/**
 * Models forget to close their tags, and browsers crash on some hundred elements within one another.
 * What lies deeper than 32 goes on behind those that hold it, in the order in which it was written.
 * The innermost 24 stay together: a form keeps its fields, and tabs what they hold.
 */
export function keepShallow(page: Element) {
  const tall = new Set<Node>(page.querySelectorAll(`:has(${within(24)})`))
  for (const lowest of page.querySelectorAll(`:scope${within(8)}`)) {
    const nodes = page.ownerDocument.createTreeWalker(lowest)
    const leaving = new Set<Node | null>()
    for (let node = nodes.nextNode(); node; node = nodes.nextNode())
      if (tall.has(node) || leaving.has(node.previousSibling)) leaving.add(node)
    // A field may hide the method of its form behind its name.
    for (const node of [...leaving].reverse()) Element.prototype.after.call(lowest, node!)
  }
}
