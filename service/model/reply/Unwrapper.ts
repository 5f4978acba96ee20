import { CodeFinder } from './CodeFinder'

const openingFence = /(?<!\s)\s+`{3,}(?:[ \t]*[\w-]+)?\s*(?=<[a-z!])/i
const maybeOpeningFence = /(?<!\s)\s+(?:`{1,2}|`{3,}(?:[ \t]*[\w-]+)?\s*<?)?$/
const closingFence = /(?<!`)`{3,}[ \t]*(?=\n)/
/** A longer run of signs opens no fence. */
const longestFence = 100

/** The text without an end that may open a fence. */
function withoutOpening(text: string): string {
  const begin = text.search(maybeOpeningFence)
  return begin < 0 || text.length - begin > longestFence ? text : text.slice(0, begin)
}

/** The text without an end that may be a closing fence. */
function withoutFence(text: string): string {
  let end = text.trimEnd().length
  while (text[end - 1] === '`') end -= 1
  return text.slice(0, end).trimEnd()
}

/**
 * Takes markup out of its fence:
 *
 *     ```xml\n<scene>…</scene>\n```        →  <scene>…</scene>
 *     Sure!\n```\n<scene>…</scene>\n```    →  Sure!\n<scene>…</scene>
 *     ```\nls -a\n```                      →  the same
 */
export class Unwrapper {
  /** An answer begins like any other line. */
  #held = '\n'
  #isFenced = false
  readonly #code = new CodeFinder()

  take(text: string): string {
    this.#held += text
    let shown = ''
    for (;;) {
      const fence = (this.#isFenced ? closingFence : openingFence).exec(this.#held)
      if (!fence) break
      const before = this.#held.slice(0, fence.index)
      this.#held = this.#held.slice(fence.index + fence[0].length)
      if (this.#isFenced) {
        this.#isFenced = false
        shown += before.trimEnd()
        continue
      }
      shown += this.#tell(before)
      // A block of code can end right above a card.
      this.#isFenced = !this.#code.isInBlock
      shown += this.#tell(this.#isFenced ? '\n' : fence[0])
    }
    const passed = this.#isFenced ? withoutFence(this.#held) : withoutOpening(this.#held)
    this.#held = this.#held.slice(passed.length)
    return shown + (this.#isFenced ? passed : this.#tell(passed))
  }

  end(): string {
    const rest = this.#isFenced ? withoutFence(this.#held) : this.#held
    this.#held = ''
    return rest
  }

  #tell(text: string): string {
    this.#code.read(text)
    return text
  }
}

export function unwrapped(text: string): string {
  const unwrapper = new Unwrapper()
  return (unwrapper.take(text) + unwrapper.end()).trim()
}
