/**
 * Stars that have a word on one side. Those between blanks begin a line of a list, those of a sum have
 * numbers on both sides, and those beside a slash are a comment. Style sheets and programs keep all of
 * theirs, so their tags are found, too.
 */
const aroundWords =
  /<\/?(?:style|pre|code)\b|(?<![*/])(?!(?<!\S)\*+(?!\S)|(?<=[\w)%])\*+[\w(])\*{1,3}(?![*/])/gi
/** The end of a text that may become another sign or tag, with the stars before it. */
const undecided = /(?:(?<!\*)\*+)?(?:<\/?[a-z]{0,5})?$/i

/**
 * Takes out the stars around words, which a card or a page would show. Before the first tag they stay:
 * the reply may turn out to be plain text.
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
