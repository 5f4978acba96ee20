import { readAttributes } from './attributes'
import { isSkipped, UnitScan } from './unitScan'

export type MarkupEvent =
  | { type: 'tag_start'; name: string; attrs: Record<string, string> }
  | { type: 'tag_end'; name: string }
  | { type: 'char_data'; text: string }
  /** An unfinished construct at the end of a reply, with all that follows it. */
  | { type: 'raw'; text: string }

/** What may follow "<" in a tag. Anything else is text, as in "I <3 you". */
const afterOpening = /[\p{L}_/!?>\s]/u

/**
 * Reads card markup while it arrives. Text is released at once; a construct that isn't complete
 * holds back what follows it. Nothing is refused: what can't be read as markup stays text.
 */
export class XMLStreamParser {
  /** What has arrived of a construct whose end hasn't. */
  private pending = ''
  private scan = new UnitScan()
  private readonly stack: string[] = []
  private afterRootText = false
  private events: MarkupEvent[] = []

  feed(text: string): MarkupEvent[] {
    // A lone "<" needs its next character to be known as a tag.
    const piece = this.pending === '<' ? this.pending + text : text
    if (this.pending === '<') this.pending = ''
    let at = 0
    while (at < piece.length)
      at = this.pending ? this.readUnit(piece, at) : this.readText(piece, at)
    return this.takeEvents()
  }

  flush(): MarkupEvent[] {
    if (this.pending) this.events.push({ type: 'raw', text: this.pending })
    this.pending = ''
    this.afterRootText = false
    while (this.stack.length) this.events.push({ type: 'tag_end', name: this.stack.pop()! })
    return this.takeEvents()
  }

  private takeEvents(): MarkupEvent[] {
    const events = this.events
    this.events = []
    return events
  }

  /** Releases the text up to the next construct, which it opens. */
  private readText(piece: string, from: number): number {
    let at = piece.indexOf('<', from)
    while (at >= 0 && at + 1 < piece.length && !afterOpening.test(piece[at + 1]!))
      at = piece.indexOf('<', at + 1)
    const end = at < 0 ? piece.length : at
    if (end > from) this.emitText(piece.slice(from, end))
    if (at < 0) return end
    this.pending = '<'
    this.scan = new UnitScan()
    return at + 1
  }

  /** Blanks between top-level tags are layout of the source; those behind a text belong to it. */
  private emitText(text: string) {
    const atRoot = this.stack.length === 0
    if (atRoot && !this.afterRootText && !text.trim()) return
    this.afterRootText = atRoot
    this.events.push({ type: 'char_data', text })
  }

  private readUnit(piece: string, from: number): number {
    const end = this.scan.findEnd(piece, from)
    if (end < 0) {
      this.pending += piece.slice(from)
      return piece.length
    }
    const unit = this.pending + piece.slice(from, end)
    this.pending = ''
    if (!isSkipped(unit)) this.readTag(unit.slice(1, -1).trim())
    return end
  }

  private readTag(inner: string) {
    if (inner.startsWith('/')) {
      const name = inner.slice(1).trim().split(/\s/, 1)[0]!
      const open = this.stack.lastIndexOf(name)
      if (open >= 0) this.stack.length = open
      this.events.push({ type: 'tag_end', name })
      return
    }
    const closesItself = inner.endsWith('/')
    const [name = '', ...words] = (closesItself ? inner.slice(0, -1).trim() : inner).split(/\s+/)
    this.afterRootText = false
    this.events.push({ type: 'tag_start', name, attrs: readAttributes(words.join(' ')) })
    if (closesItself) this.events.push({ type: 'tag_end', name })
    else this.stack.push(name)
  }
}
