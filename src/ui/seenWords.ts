/** What a reader sees of an element's words, each line on its own. */
export const seenWords = (element: Element): string =>
  wordsIn(element)
    .replace(/ +/g, ' ')
    .replace(/ ?\n[\n ]*/g, '\n')
    .trim()

function wordsIn(node: Node): string {
  if (node instanceof Text) return node.data.replace(/\s/g, ' ')
  if (!(node instanceof Element) || node.ariaHidden === 'true') return ''
  const { display, visibility, float } = getComputedStyle(node)
  if (display === 'none' || visibility === 'hidden') return ''
  const words = childrenOf(node).map(wordsIn).join('')
  // A large first letter floats, and belongs to its word.
  const isInLine =
    node.localName !== 'br' && (/^(?:inline|contents)$/.test(display) || float !== 'none')
  return isInLine ? words : `\n${words}\n`
}

function childrenOf(element: Element): Node[] {
  if (element.matches('details:not([open])'))
    return [...element.querySelectorAll(':scope > summary')]
  const written = element instanceof HTMLSlotElement ? element.assignedNodes() : []
  // Elements of HTML cards draw words of their own around what the reply wrote into them.
  return written.length ? written : [...(element.shadowRoot ?? element).childNodes]
}
