const lettersRead = 1000
const fewestRounds = 3

/** Tells, while an answer grows, whether it goes round in circles. Small models find no way out. */
export class LoopFinder {
  #end = ''

  read(text: string) {
    this.#end = (this.#end + text).slice(-lettersRead)
  }

  /** Boards and tables repeat themselves, too: they have tags in them, or no word. */
  get isInLoop() {
    const end = this.#end
    if (end.length < lettersRead || end.includes('<') || !/\p{L}/u.test(end)) return false
    // What stands here often enough begins anew before its last round.
    const round = end.indexOf(end.slice(0, -lettersRead / fewestRounds), 1)
    return round > 0 && end.startsWith(end.slice(round))
  }
}
