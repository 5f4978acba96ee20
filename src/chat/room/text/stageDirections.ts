/**
 * What a role does while it speaks stands between these signs, within one line. Prices and names
 * with underscores are no stage directions.
 */
const direction =
  /\$(?!\s)([^$\n]*?)(?<!\s)\$(?!\d)|（([^\n]*?)）|\(([^\n]*?)\)|\*([^\n]*?)\*|(?<![\p{L}\p{N}])_([^\n]*?)_(?![\p{L}\p{N}])/gu

const asWritten = 'a, code, pre, style, script, textarea, .aside'

/** Sets the stage directions of a text apart from what is said. */
export function markStageDirections(text: DocumentFragment) {
  const walker = text.ownerDocument.createTreeWalker(text, NodeFilter.SHOW_TEXT)
  const found: Text[] = []
  while (walker.nextNode()) {
    const node = walker.currentNode as Text
    if (/[$（(*_]/.test(node.data) && !node.parentElement?.closest(asWritten)) found.push(node)
  }
  found.forEach(setApart)
}

function setApart(text: Text) {
  const parts: (string | Node)[] = []
  let end = 0
  for (const match of text.data.matchAll(direction)) {
    parts.push(text.data.slice(end, match.index))
    end = match.index + match[0].length
    const inner = match.slice(1).find((group) => group !== undefined)
    if (inner) parts.push(aside(text, inner))
  }
  if (end) text.replaceWith(...parts.filter((part) => part !== ''), text.data.slice(end))
}

function aside({ ownerDocument }: Text, inner: string): HTMLElement {
  const element = ownerDocument.createElement('span')
  element.className = 'aside'
  element.textContent = /^(?:\(.*\)|（.*）)$/.test(inner) ? inner : `（${inner}）`
  return element
}
