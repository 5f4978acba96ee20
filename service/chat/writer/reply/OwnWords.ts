import { mayBeginWith, nameInFront } from '../../../model/reply/namesInFront'

interface Known {
  /** What the character is called. */
  names: string[]
  /** What the service told the model in brackets, or as lines of a form. */
  asides: string[]
}

/**
 * Takes out of a reply what isn’t the character’s own:
 *
 *     Lantern Mei: Hi.             →  Hi.
 *     Hi.\n(Go on from there.)     →  Hi.         The service had told the model so.
 *     Hi.\nLantern Mei: Who’s he?  →  the same    Only the very start says whose words follow.
 */
export class OwnWords {
  /** The beginning of a line, as long as it may become something that isn’t the character’s. */
  #held = ''
  #gap = ''
  #isWithinLine = false
  #hasShown = false
  readonly #ownName: RegExp

  constructor(readonly known: Known) {
    this.#ownName = nameInFront(known.names)
  }

  take(text: string, isLast = false): string {
    this.#held += text
    let shown = ''
    while (this.#held)
      if (this.#isWithinLine) shown += this.#goOn()
      else if (!this.#judge(isLast)) break
    return shown
  }

  end = () => this.take('', true)

  /** Decides on the beginning of a line, or waits for more of it. */
  #judge(isLast: boolean): boolean {
    const line = this.#held.trimStart()
    this.#gap += this.#held.slice(0, this.#held.length - line.length)
    this.#held = line
    if (!line || (!isLast && this.#mayBeStrange(line))) return false
    const length = this.#lengthOfStrange(line)
    this.#held = line.slice(length)
    if (length) this.#gap = ''
    this.#isWithinLine = !length
    return true
  }

  #mayBeStrange(line: string): boolean {
    const { names, asides } = this.known
    const mayBe = (aside: string) =>
      aside.startsWith(line) || (line.startsWith(aside) && !/[\S\n]/.test(line.slice(aside.length)))
    return (!this.#hasShown && mayBeginWith(names, line)) || asides.some(mayBe)
  }

  #lengthOfStrange(line: string): number {
    const [name] = (!this.#hasShown && this.#ownName.exec(line)) || []
    if (name) return name.length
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
    this.#hasShown = true
    return shown
  }
}
