/** An opening one, then a closing one. Those of a sum, a list and a style sheet mean something else. */
const aroundWords = /(?<![*\w/])\*{1,2}(?![*\s/{,:])|(?<=[^\s*/])\*{1,2}(?![*\w/{])/g

/**
 * Takes out the stars around words, which a card or a page would show. Before the first tag they stay:
 * it may come to none.
 */
export class Stars {
  #isMarkup = false
  /** The last sign that was passed on, by which the next one is judged. */
  #before = ''
  /** What the next sign decides on. */
  #held = ''

  take(text: string, isLast = false): string {
    const all = this.#before + this.#held + text
    const end = isLast ? all.length : lengthWithoutEnd(all)
    const begin = this.#isMarkup ? 0 : all.search(/<[a-z!]/i)
    this.#held = all.slice(Math.max(end, this.#before.length))
    const passed = all.slice(0, end)
    const shown =
      begin < 0 ? passed : passed.slice(0, begin) + passed.slice(begin).replace(aroundWords, '')
    this.#isMarkup ||= begin >= 0
    const length = this.#before.length
    this.#before = passed.slice(-1)
    return shown.slice(length)
  }

  end = () => this.take('', true)
}

/** A star or an opening bracket at the end may mean anything. */
function lengthWithoutEnd(text: string): number {
  let end = text.length
  while (text[end - 1] === '*' || text[end - 1] === '<') end -= 1
  return end
}
