const fewestRounds = 3
/**
 * How much of the end is searched for a loop. Of boards and tables it is more: in those, a thousand
 * letters of the same cells are no fault.
 */
const lettersRead = { words: 1000, tags: 4000 }

/** Tells, while an answer grows, whether it goes round in circles. Small models find no way out. */
export class LoopFinder {
  #end = ''

  read(text: string) {
    this.#end = (this.#end + text).slice(-lettersRead.tags)
  }

  get isInLoop() {
    const words = this.#end.slice(-lettersRead.words)
    return words.includes('<')
      ? isRepeated(this.#end, lettersRead.tags)
      : isRepeated(words, lettersRead.words)
  }
}

function isRepeated(end: string, length: number) {
  if (end.length < length) return false
  // What repeats itself three times has its first two thirds once more, one round later.
  const round = end.indexOf(end.slice(0, -length / fewestRounds), 1)
  return round > 0 && end.startsWith(end.slice(round))
}
