import type { CardNode, TagNode } from './node'
import { XMLStreamParser, type MarkupEvent } from './parser'

type OpenTag = TagNode & { children: CardNode[] }

/**
 * Folds the parser's events into a growing tree. Closed tags are final; each snapshot renews only
 * the tags that are still open, so that whoever draws it may skip every node it knows.
 */
export class ASTBuilder {
  private root: CardNode[] = []
  private open: OpenTag[] = []
  private idCounter = 0

  apply(events: readonly MarkupEvent[]) {
    for (const event of events) {
      if (event.type === 'tag_start') this.openTag(event.name, event.attrs)
      else if (event.type === 'tag_end') this.closeTag(event.name)
      else if (event.text) this.appendText(event.text)
    }
  }

  /** The tree as it stands. Later events leave it unchanged. */
  getAST(): CardNode[] {
    let inner: CardNode | undefined
    const withInner = (nodes: CardNode[]) => (inner ? [...nodes, inner] : [...nodes])
    for (const tag of [...this.open].reverse())
      inner = { ...tag, children: withInner(tag.children) }
    return withInner(this.root)
  }

  reset() {
    this.root = []
    this.open = []
    this.idCounter = 0
  }

  private nextId = () => `n${++this.idCounter}`
  private siblings = () => this.open.at(-1)?.children ?? this.root

  private openTag(tag: string, attrs: Record<string, string>) {
    this.open.push({ type: 'tag', id: this.nextId(), tag, attrs, children: [] })
  }

  /** Closes the innermost tag of this name together with all that it holds. */
  private closeTag(name: string) {
    const index = this.open.findLastIndex(({ tag }) => tag === name)
    if (index < 0) return
    while (this.open.length > index) {
      const closed = this.open.pop()!
      this.siblings().push(closed)
    }
  }

  private appendText(text: string) {
    const siblings = this.siblings()
    const last = siblings.at(-1)
    if (last?.type === 'text') siblings[siblings.length - 1] = { ...last, text: last.text + text }
    else siblings.push({ type: 'text', id: this.nextId(), text })
  }
}

/** The tree of a reply that is complete. */
export function parseMarkup(text: string): CardNode[] {
  const parser = new XMLStreamParser()
  const builder = new ASTBuilder()
  builder.apply(parser.feed(text))
  builder.apply(parser.flush())
  return builder.getAST()
}
