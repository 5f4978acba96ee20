const tag = /<(\/?)([a-z][\w-]*)(?:[^\w<>-][^<>]*)?>/gi
const withoutEnd = ['br', 'hr', 'img', 'input']

/** Tells, while a text grows, whether what comes next belongs to an element that is still open. */
export class MarkupFinder {
  #rest = ''
  /** The outermost element. Whatever is within it counts only if it is of the same name. */
  #root = ''
  #depth = 0

  read(text: string) {
    this.#rest += text
    const end = this.#rest.lastIndexOf('>') + 1
    for (const [whole, slash, name] of this.#rest.slice(0, end).matchAll(tag)) {
      if (whole.endsWith('/>') || withoutEnd.includes(name!)) continue
      if (!this.#depth) this.#root = name!
      if (name === this.#root) this.#depth = Math.max(0, this.#depth + (slash ? -1 : 1))
    }
    const begin = this.#rest.indexOf('<', end)
    this.#rest = begin < 0 ? '' : this.#rest.slice(begin)
  }

  get isOpen() {
    return this.#depth > 0
  }
}
