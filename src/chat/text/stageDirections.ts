/**
 * What a role does while it speaks stands between these signs, within one line. Prices and names
 * with underscores are no stage directions.
 */
const direction =
  /\$(?!\s)([^$\n]*?)(?<!\s)\$(?!\d)|（([^\n]*?)）|\(([^\n]*?)\)|\*([^\n]*?)\*|(?<![\p{L}\p{N}])_([^\n]*?)_(?![\p{L}\p{N}])/gu

const asWritten = 'a, code, pre, style, script, textarea, .aside'

/** The texts that are read as words, not as code. */
export function spokenTexts(drawn: HTMLElement): Text[] {
  const walker = drawn.ownerDocument.createTreeWalker(drawn, NodeFilter.SHOW_TEXT)
  const texts: Text[] = []
  while (walker.nextNode()) texts.push(walker.currentNode as Text)
  return texts.filter(({ parentElement }) => !parentElement?.closest(asWritten))
}

/** Sets the stage directions of a text apart from what is said. */
export function markStageDirections(drawn: HTMLElement) {
  if (/[$（(*_]/.test(drawn.textContent)) spokenTexts(drawn).forEach(setApart)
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
  element.className = /\p{Lo}/u.test(inner) ? 'aside' : 'aside latin'
  element.textContent = /^(?:\(.*\)|（.*）)$/.test(inner) ? inner : `（${inner}）`
  return element
}
