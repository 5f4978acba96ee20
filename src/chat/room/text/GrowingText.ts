import { blocksOf, drawBlock } from './blocks'
import { patch } from './patch'

/**
 * Draws a Markdown text that may grow. Finished blocks are never touched again, so a frame costs the
 * same however long the text has become.
 */
export class GrowingText {
  private finished = ''
  private lastFinished: ChildNode | null = null

  constructor(
    private readonly root: HTMLElement,
    /** A class of the root, below which the text's own styles apply. */
    private readonly scope: string,
    /** Changes what is shown, and keeps the lines as they are. */
    private readonly prepare = (text: string) => text,
  ) {}

  draw(text: string) {
    if (!text.startsWith(this.finished)) this.startOver()
    const rest = text.slice(this.finished.length)
    const blocks = blocksOf(this.prepare(rest))
    if (!blocks.length) patch(this.root, this.firstOpen(), null)
    for (const [index, block] of blocks.entries()) {
      patch(this.root, this.firstOpen(), drawBlock(block, this.scope).firstChild)
      if (index < blocks.length - 1) this.lastFinished = this.root.lastChild
    }
    this.finished += rest.slice(0, startOfLine(rest, blocks.at(-1)?.line ?? 0))
  }

  /** The next drawing looks at the whole text again. */
  startOver() {
    this.finished = ''
    this.lastFinished = null
  }

  private firstOpen(): ChildNode | null {
    return this.lastFinished ? this.lastFinished.nextSibling : this.root.firstChild
  }
}

function startOfLine(text: string, line: number): number {
  let start = 0
  for (let at = 0; at < line; at++) start = text.indexOf('\n', start) + 1
  return start
}
