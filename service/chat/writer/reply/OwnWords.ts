import { CodeFinder } from '../../../model/CodeFinder'
import { MarkupFinder } from './MarkupFinder'
import { lineFor, mayBeginWith, nameOf } from './namesInFront'

interface Known {
  /** What the character is called. */
  names: string[]
  /** What models call the user. */
  users: string[]
  /** What the model was told beside the talk. */
  asides: string[]
  /** It writes cards or pages, and they may say anything. */
  hasMarkup: boolean
}

/**
 * Lets through what the character itself says: without its name in front, a line for the user and
 * all that follows, and what the model only repeats. Code is left alone.
 */
export class OwnWords {
  /** The reply is over, whatever else the model writes. */
  hasEnded = false
  /** From the beginning of a line on, as long as that may become something else. */
  #held = ''
  #gap = ''
  #isWithinLine = false
  #hasShown = false
  /** It began with a line for the user. The character’s own may follow. */
  #isSkipping = false
  readonly #code = new CodeFinder()
  readonly #markup = new MarkupFinder()
  readonly #ownName: RegExp
  readonly #lineForUser: RegExp

  constructor(readonly known: Known) {
    this.#ownName = nameOf(known.names)
    this.#lineForUser = lineFor(known.users)
  }

  take(text: string, isLast = false): string {
    this.#held += text
    let shown = ''
    while (this.#held && !this.hasEnded)
      if (this.#isWithinLine) shown += this.#goOn()
      else if (!this.#judge(isLast)) break
    return shown
  }

  end = () => this.take('', true)

  get #isWithinCode() {
    return this.#code.isInBlock || this.#markup.isOpen
  }

  /** Decides on the beginning of a line, or waits for more of it. */
  #judge(isLast: boolean): boolean {
    const line = this.#held.trimStart()
    const gap = this.#held.slice(0, this.#held.length - line.length)
    this.#code.read(gap)
    this.#gap += gap
    this.#held = line
    if (!line || (!isLast && this.#mayBeStrange(line))) return false
    const length = this.#isWithinCode ? 0 : this.#lengthOfStrange(line)
    this.#held = line.slice(length)
    this.#isWithinLine = !length
    return true
  }

  #mayBeStrange(line: string): boolean {
    if (this.#isWithinCode) return false
    const { names, users, asides } = this.known
    return (
      mayBeginWith(this.#hasShown ? users : [...names, ...users], line) ||
      asides.some(
        (aside) =>
          aside.startsWith(line) ||
          (line.startsWith(aside) && !/\S|\n/.test(line.slice(aside.length))),
      )
    )
  }

  #lengthOfStrange(line: string): number {
    const [name] = (!this.#hasShown && this.#ownName.exec(line)) || []
    if (name) this.#isSkipping = false
    if (name || this.#isSkipping) return name?.length ?? 0
    if (this.#lineForUser.test(line)) {
      this.hasEnded = this.#hasShown
      this.#isSkipping = true
      return 0
    }
    const isWhole = (aside: string) => /^[ \t]*(\n|$)/.test(line.slice(aside.length))
    return this.known.asides.find((one) => line.startsWith(one) && isWhole(one))?.length ?? 0
  }

  #goOn(): string {
    const end = this.#held.indexOf('\n')
    const text = end < 0 ? this.#held : this.#held.slice(0, end)
    const shown = (this.#hasShown ? this.#gap : '') + text
    this.#held = this.#held.slice(text.length)
    this.#isWithinLine = end < 0
    this.#gap = ''
    if (this.#isSkipping) return ''
    this.#hasShown = true
    this.#code.read(text)
    if (this.known.hasMarkup) this.#markup.read(text)
    return shown
  }
}
