import { areAboutReply } from './wordsAbout'

const openingFence = /(?:^|\n)[ \t]*`{3,}(?:[ \t]*[\w-]+)?\s*(?=<[a-z!])/i
const maybeOpeningFence = /(?:^|\n)[ \t]*(?:`{1,2}|`{3,}(?:[ \t]*[\w-]+)?\s*<?)?$/
const closingFence = /(?<!`)`{3,}[ \t]*(?=\n)/
/** Signs without end open nothing. */
const longestFence = 100
const markup = /<[a-z!]/i
const markupOrFence = /<[a-z!]|`{3}/i
/** Longer words are no remark, and neither is speech or what happens. */
const longestRemark = 160
const story = /^\s*(?:["“「『]|[*_][^*_])/

/** Without the end that may open a fence. */
function withoutOpening(text: string): string {
  const begin = text.search(maybeOpeningFence)
  return begin < 0 || text.length - begin > longestFence ? text : text.slice(0, begin)
}

/** Without the end that may be a closing fence. */
function withoutFence(text: string): string {
  let end = text.trimEnd().length
  while (text[end - 1] === '`') end -= 1
  return text.slice(0, end).trimEnd()
}

/** Frees cards and HTML of the fence around them, and of "Sure! Here is…", while they are written. */
export class Unwrapper {
  #held = ''
  #isFenced = false
  #hasMarkup = false
  /** Words beside the markup, as long as they may turn out to be about it. */
  #words?: string = ''

  take(text: string): string {
    this.#held += text
    let shown = ''
    for (;;) {
      const fence = (this.#isFenced ? closingFence : openingFence).exec(this.#held)
      if (!fence) break
      const before = this.#held.slice(0, fence.index)
      shown += this.#isFenced ? before.trimEnd() : this.#pass(before) + this.#decide()
      this.#held = this.#held.slice(fence.index + fence[0].length)
      this.#isFenced = !this.#isFenced
      this.#hasMarkup = true
      this.#words = this.#isFenced ? undefined : ''
    }
    const passed = this.#isFenced ? withoutFence(this.#held) : withoutOpening(this.#held)
    this.#held = this.#held.slice(passed.length)
    return shown + this.#pass(passed)
  }

  end(): string {
    const rest = this.#isFenced ? withoutFence(this.#held) : this.#held
    this.#held = ''
    const shown = this.#pass(rest)
    // Without markup, they are the reply itself.
    return shown + (this.#hasMarkup ? this.#decide() : (this.#words ?? ''))
  }

  #pass(text: string): string {
    if (this.#words === undefined) return text
    const words = this.#words + text
    const end = words.search(this.#hasMarkup ? markupOrFence : markup)
    this.#words = end < 0 ? words : words.slice(0, end)
    if (end >= 0) {
      this.#hasMarkup = true
      return this.#decide() + words.slice(end)
    }
    const mayBeRemark = !words.trim().includes('\n') || areAboutReply(words)
    if (mayBeRemark && words.length <= longestRemark && !story.test(words)) return ''
    this.#words = undefined
    return words
  }

  #decide(): string {
    const words = this.#words ?? ''
    this.#words = undefined
    return areAboutReply(words) ? '' : words
  }
}

export function unwrapped(text: string): string {
  const unwrapper = new Unwrapper()
  return unwrapper.take(text) + unwrapper.end()
}
