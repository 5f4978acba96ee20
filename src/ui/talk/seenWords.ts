/** So long a long reply may hold up the page before it lets others have their turn; in milliseconds. */
const longest = 8

/** What a reader sees of an element's words, each line on its own. */
export async function seenWords(element: Element): Promise<string> {
  let words = ''
  let start = performance.now()
  for (const piece of wordsIn(element)) {
    words += piece
    if (performance.now() - start < longest) continue
    await new Promise((rested) => setTimeout(rested))
    start = performance.now()
  }
  return words
    .replace(/ +/g, ' ')
    .replace(/ ?\n[\n ]*/g, '\n')
    .trim()
}

function* wordsIn(node: Node): Generator<string> {
  if (node instanceof Text) yield node.data.replace(/\s/g, ' ')
  if (!(node instanceof Element) || node.ariaHidden === 'true') return
  const { display, visibility, float } = getComputedStyle(node)
  if (display === 'none' || visibility === 'hidden') return
  // A large first letter floats, and belongs to its word.
  const isInLine = /^(?:inline|contents)$/.test(display) || float !== 'none'
  const edge = isInLine && node.localName !== 'br' ? '' : '\n'
  yield edge
  for (const child of childrenOf(node)) yield* wordsIn(child)
  yield edge
}

function childrenOf(element: Element): Iterable<Node> {
  if (element.matches('details:not([open])')) return element.querySelectorAll(':scope > summary')
  const written = element instanceof HTMLSlotElement ? element.assignedNodes() : []
  // Elements of HTML cards draw words of their own around what the reply wrote into them.
  return written.length ? written : (element.shadowRoot ?? element).childNodes
}
