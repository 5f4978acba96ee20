/** The words that begin alike, by their next letter. */
interface Branch {
  next: Map<string, Branch>
  /** The word that ends here. */
  word?: string
}

const isLatin = (letter = '') => /\p{Script=Latin}/u.test(letter)

/** Finds any number of words in one walk through a text. */
export class WordFinder {
  readonly #root: Branch = { next: new Map() }

  constructor(words: string[]) {
    for (const word of words) this.#add(word)
  }

  #add(word: string) {
    let branch = this.#root
    for (let at = 0; at < word.length; at++) {
      const letter = word.charAt(at)
      const known = branch.next.get(letter) ?? { next: new Map() }
      branch.next.set(letter, known)
      branch = known
    }
    branch.word = word
  }

  /** "cat" is named by "cats", not by "concatenate". */
  namedIn(said: string): Set<string> {
    const text = said.toLowerCase()
    const found = new Set<string>()
    for (let start = 0; start < text.length; start++) {
      if (!this.#root.next.has(text.charAt(start))) continue
      if (isLatin(text[start]) && isLatin(text[start - 1])) continue
      let branch: Branch | undefined = this.#root
      for (let at = start; (branch = branch.next.get(text.charAt(at))); at++)
        if (branch.word !== undefined) found.add(branch.word)
    }
    return found
  }
}
