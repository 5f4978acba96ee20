/**
 * Makes the siblings from `drawn` on equal to those from `fresh` on, and touches only what differs:
 * a paragraph that grows keeps its elements and gets more text.
 */
export function patch(parent: Node, drawn: ChildNode | null, fresh: ChildNode | null) {
  while (drawn && fresh) {
    const [nextDrawn, nextFresh] = [drawn.nextSibling, fresh.nextSibling]
    if (drawn instanceof Text && fresh instanceof Text) patchText(drawn, fresh.data)
    else if (isSameElement(drawn, fresh)) patch(drawn, drawn.firstChild, fresh.firstChild)
    else drawn.replaceWith(fresh)
    ;[drawn, fresh] = [nextDrawn, nextFresh]
  }
  while (fresh) {
    const next: ChildNode | null = fresh.nextSibling
    parent.appendChild(fresh)
    fresh = next
  }
  while (drawn) {
    const next: ChildNode | null = drawn.nextSibling
    drawn.remove()
    drawn = next
  }
}

function patchText(drawn: Text, text: string) {
  if (drawn.data === text) return
  if (text.startsWith(drawn.data)) drawn.appendData(text.slice(drawn.length))
  else drawn.data = text
}

/** Elements of HTML cards draw themselves, so they are never changed from outside. */
function isSameElement(drawn: ChildNode, fresh: ChildNode): boolean {
  if (!(drawn instanceof Element && fresh instanceof Element)) return false
  return (
    drawn.localName === fresh.localName &&
    !drawn.localName.includes('-') &&
    drawn.attributes.length === fresh.attributes.length &&
    [...fresh.attributes].every(({ name, value }) => drawn.getAttribute(name) === value)
  )
}
