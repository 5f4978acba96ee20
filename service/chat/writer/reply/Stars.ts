/**
 * An opening one, then a closing one. Those of a sum and a list mean something else, and so do all
 * in a style sheet or a program, whose tags are found, too.
 */
const aroundWords =
  /<\/?(?:style|pre|code)\b|(?!(?<=[\w)%])\*+[\w(])(?:(?<![*\w/])\*{1,2}(?![*\s/])|(?<=[^\s*/])\*{1,2}(?![*\w/]))/gi
/** The end of a text that may become another sign or tag, with the stars before it. */
const undecided = /(?:(?<!\*)\*+)?(?:<\/?[a-z]{0,5})?$/i

/**
 * Takes out the stars around words, which a card or a page would show. Before the first tag they stay:
 * it may come to none.
 */
export class Stars {
  #isMarkup = false
  #isCode = false
  /** The last sign that was passed on, by which the next one is judged. */
  #before = ''
  /** What the next sign decides on. */
  #held = ''

  take(text: string, isLast = false): string {
    const all = this.#before + this.#held + text
    const end = isLast ? all.length : all.search(undecided)
    const passed = all.slice(0, end)
    const begin = this.#isMarkup ? 0 : passed.search(/<[a-z!]/i)
    const shown =
      begin < 0
        ? passed
        : passed.slice(0, begin) + passed.slice(begin).replace(aroundWords, this.#cut)
    this.#isMarkup ||= begin >= 0
    const length = this.#before.length
    this.#before = passed.slice(-1)
    this.#held = all.slice(end)
    return shown.slice(length)
  }

  end = () => this.take('', true)

  #cut = (sign: string) => {
    if (sign.startsWith('<')) this.#isCode = !sign.startsWith('</')
    return this.#isCode || sign.startsWith('<') ? sign : ''
  }
}
