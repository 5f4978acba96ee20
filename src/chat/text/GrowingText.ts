import { blocksOf, drawBlock } from './blocks'
import { patch } from './patch'

/** Blocks that stand in one element. A browser looks at all its children when one of them grows. */
const partSize = 16

/**
 * Draws a Markdown text that may grow. Finished blocks are never touched again, so a frame costs the
 * same however long the text has become.
 */
export class GrowingText {
  private finished = ''
  private lastFinished: ChildNode | null = null
  /** Where blocks are put now: the root at first, then one element after the other inside it. */
  private part: HTMLElement
  private finishedInPart = 0

  constructor(
    private readonly root: HTMLElement,
    /** A class of the root, below which the text's own styles apply. */
    private readonly scope: string,
    /** Changes what is shown, and keeps the lines as they are. */
    private readonly prepare = (text: string) => text,
  ) {
    this.part = root
  }

  draw(text: string) {
    if (!text.startsWith(this.finished)) this.startOver()
    const rest = text.slice(this.finished.length)
    const blocks = blocksOf(this.prepare(rest))
    if (!blocks.length) patch(this.part, this.firstOpen(), null)
    for (const [index, block] of blocks.entries()) {
      patch(this.part, this.firstOpen(), drawBlock(block, this.scope).firstChild)
      if (index < blocks.length - 1) this.finishBlock()
    }
    this.finished += rest.slice(0, startOfLine(rest, blocks.at(-1)?.line ?? 0))
  }

  /** The next drawing looks at the whole text again. */
  startOver() {
    this.finished = ''
    this.lastFinished = null
    this.part = this.root
    this.finishedInPart = 0
  }

  private finishBlock() {
    this.lastFinished = this.part.lastChild
    if (++this.finishedInPart < partSize) return
    this.finishedInPart = 0
    // What was drawn below belongs to a text that is drawn anew.
    patch(this.part, this.firstOpen(), null)
    this.part = this.root.appendChild(this.root.ownerDocument.createElement('div'))
    this.part.className = 'rich-part'
    this.lastFinished = null
  }

  private firstOpen(): ChildNode | null {
    return this.lastFinished ? this.lastFinished.nextSibling : this.part.firstChild
  }
}

function startOfLine(text: string, line: number): number {
  let start = 0
  for (let at = 0; at < line; at++) start = text.indexOf('\n', start) + 1
  return start
}
