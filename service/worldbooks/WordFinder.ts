/** The words that begin alike, by their next letter. */
interface Branch {
  /** What they share beyond the branch before. */
  letters: string
  next: Map<string, Branch>
  /** The word that ends here. */
  word?: string
}

/** Branches that are walked for each letter: words and texts can be made to take long. */
const mostBranches = 5

const isLatin = (letter = '') => /\p{Script=Latin}/u.test(letter)

/** Finds any number of words in one walk through a text. */
export class WordFinder {
  readonly #root: Branch = { letters: '', next: new Map() }

  constructor(words: string[]) {
    for (const word of words) this.#add(word)
  }

  #add(word: string) {
    let branch = this.#root
    let at = 0
    while (at < word.length) {
      const next = branch.next.get(word.charAt(at)) ?? { letters: word.slice(at), next: new Map() }
      const shared = sharedLetters(next.letters, word, at)
      branch.next.set(word.charAt(at), (branch = splitAfter(shared, next)))
      at += shared
    }
    branch.word = word
  }

  /** "cat" is named by "cats", not by "concatenate". */
  namedIn(said: string): Set<string> {
    const text = said.toLowerCase()
    const found = new Set<string>()
    let left = mostBranches * (text.length + 100)
    for (let start = 0; start < text.length; start++) {
      if (!this.#root.next.has(text.charAt(start))) continue
      if (isLatin(text[start]) && isLatin(text[start - 1])) continue
      let branch = this.#root.next.get(text.charAt(start))
      for (let at = start; branch && text.startsWith(branch.letters, at);) {
        if (left-- < 0) return found
        if (branch.word !== undefined) found.add(branch.word)
        at += branch.letters.length
        branch = branch.next.get(text.charAt(at))
      }
    }
    return found
  }
}

function sharedLetters(letters: string, word: string, at: number): number {
  if (word.startsWith(letters, at)) return letters.length
  let shared = 0
  while (letters.charCodeAt(shared) === word.charCodeAt(at + shared)) shared++
  return shared
}

/** The branch up to there. What goes on behind becomes one of its own. */
function splitAfter(length: number, branch: Branch): Branch {
  const { letters } = branch
  if (length === letters.length) return branch
  const rest = { ...branch, letters: letters.slice(length) }
  return { letters: letters.slice(0, length), next: new Map([[letters.charAt(length), rest]]) }
}
