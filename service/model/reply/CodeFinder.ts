const fence = /^ {0,3}(`{3,}|~{3,})/
/** As much of a line as tells whether it is a fence. */
const lengthOfFence = 16

/** Tells, while a text grows, whether what comes next is code. */
export class CodeFinder {
  #line = ''
  #ticks = 0
  #fence = ''

  read(text: string) {
    for (const part of text.split(/(\n)/)) {
      if (part === '\n') this.#endLine()
      else {
        this.#line += part.slice(0, Math.max(0, lengthOfFence - this.#line.length))
        this.#ticks += part.split('`').length - 1
      }
    }
  }

  get isInBlock() {
    return this.#fence !== ''
  }

  /** Between backticks of one line, or in the line that opens a block. */
  get isInSpan() {
    return !this.#fence && this.#ticks % 2 === 1
  }

  #endLine() {
    const [, signs = ''] = fence.exec(this.#line) ?? []
    if (!this.#fence) this.#fence = signs
    else if (signs.startsWith(this.#fence) && this.#line.trim() === signs) this.#fence = ''
    this.#line = ''
    this.#ticks = 0
  }
}
