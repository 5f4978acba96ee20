type TagState = 'outside' | 'single' | 'double' | 'maybeClosed' | 'maybeName' | 'maybeEquals'

/** What is skipped whole. The first that fits counts. */
const skipped = [
  { opens: '<!--', closes: '-->' },
  { opens: '<![CDATA[', closes: ']]>' },
  { opens: '<!', closes: '>' },
  { opens: '<?', closes: '?>' },
] as const

export const isSkipped = (unit: string) => unit[1] === '!' || unit[1] === '?'

const blank = /\s/
const nameStart = /[A-Za-z_]/
const namePart = /[\w:-]/
export const closingCjkQuote = /[」』”’]/

/**
 * Finds the end of a construct that began with "<". It takes the text in pieces and looks at each
 * character once, however the reply is cut.
 */
export class UnitScan {
  private length = 1
  private head = '<'
  private lastTwo = '<'
  private state: TagState = 'outside'

  /** Where the construct ends in this piece, or -1 when it goes on. */
  findEnd(piece: string, from: number): number {
    for (let i = from; i < piece.length; i++) if (this.endsWith(piece[i]!)) return i + 1
    return -1
  }

  private endsWith(char: string): boolean {
    this.length++
    if (this.head.length < '<![CDATA['.length) this.head += char
    const ends = isSkipped(this.head) ? this.endsSkipped(char) : this.endsTag(char)
    this.lastTwo = this.lastTwo.slice(-1) + char
    return ends
  }

  private endsSkipped(char: string): boolean {
    if (char !== '>') return false
    const { opens, closes } = skipped.find(({ opens }) => this.head.startsWith(opens))!
    return this.length >= opens.length + closes.length && (this.lastTwo + char).endsWith(closes)
  }

  private endsTag(char: string): boolean {
    if (this.state.startsWith('maybe')) this.state = this.weighCjkQuote(char)
    if (this.state === 'single') {
      if (char === "'") this.state = 'outside'
    } else if (this.state === 'double') {
      if (char === '"') this.state = 'outside'
      else if (closingCjkQuote.test(char)) this.state = 'maybeClosed'
    } else if (this.state === 'outside') {
      if (char === '"') this.state = 'double'
      else if (char === "'") this.state = 'single'
      return char === '>'
    }
    return false
  }

  /**
   * Models open a value with " and close it with a CJK quote. It closes only when the tag ends or
   * another attribute begins behind it; else it belongs to the value.
   */
  private weighCjkQuote(char: string): TagState {
    if (this.state === 'maybeName' && namePart.test(char)) return 'maybeName'
    if (this.state === 'maybeClosed') {
      if (nameStart.test(char)) return 'maybeName'
      if (char === '>' || char === '/') return 'outside'
    } else if (char === '=') {
      return 'outside'
    }
    if (!blank.test(char)) return 'double'
    return this.state === 'maybeName' ? 'maybeEquals' : this.state
  }
}
