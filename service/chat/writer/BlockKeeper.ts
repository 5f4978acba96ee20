import { readBlocks } from './readBlocks'
import { blocksAfter, modsWithCards } from './stateBlocks'
import type { Task } from './writer'

/** What may open a block, with or without its fence. */
const opener = /(?<!\s)\s*(?:`{3}|\n[ \t]*(?:velmmod|\{))/
/** The end of a text that may become one. */
const maybeOpener = /(?<!\s)\s*(?:`{1,2}|\n[ \t]*v[elmod]*)?$/

/**
 * Keeps the blocks of mods back until a reply is over: small models break them in many ways, and
 * readers are to see their cards only.
 */
export class BlockKeeper {
  /** The reply begins like any other line. */
  #kept = '\n'
  #shown = ''
  readonly #hasCards: boolean

  constructor(readonly task: Task) {
    this.#hasCards = modsWithCards(task).length > 0
  }

  /** What may be shown of the reply so far, beside what was before. */
  take(piece: string): string {
    if (!this.#hasCards) return piece
    this.#kept += piece
    const opened = this.#kept.search(opener)
    return this.#show(opened < 0 ? this.#kept.search(maybeOpener) : opened)
  }

  /** The rest, with a whole block for each card when the reply itself is whole. */
  end(isWhole: boolean): string {
    if (!this.#hasCards) return ''
    const { text, said } = readBlocks(this.#kept, modsWithCards(this.task))
    this.#kept = text.trimEnd()
    const rest = this.#show(this.#kept.length)
    return isWhole && this.#shown ? rest + blocksAfter(this.task, this.#shown, said) : rest
  }

  #show(length: number): string {
    const text = this.#kept.slice(0, length)
    this.#kept = this.#kept.slice(length)
    const shown = this.#shown ? text : text.trimStart()
    this.#shown += shown
    return shown
  }
}
