import { openingOf } from '../../mods/stateCard'
import { blocksAfter, modsWithCards, type Block } from '../../mods/stateBlocks'
import type { Task } from '../writer'
import { readBlocks } from './readBlocks'

/** What may open a block, with or without its fence, below a line of dashes or none. */
const opener = /(?<!\s)(?:\s|(?<=\n)-{3,}(?=\s))*(?:`{3}|\n[ \t]*(?:velmmod|\{))/
/** The end of a text that may become an opener. */
const maybeOpener = /(?<!\s)(?:\s|(?<=\n)-{3,}(?=\s))*(?:`{1,2}|(?<=\n)-+|\n[ \t]*v[elmod]*)?$/
const named = /^[\s`-]*velmmod[ \t]*:[ \t]*([^\s`{]+)[\s`{]/

/**
 * Keeps the blocks of mods back until a reply is over: small models break them in many ways, and
 * readers are to see their cards only.
 */
export class BlockKeeper {
  /** Begins with a line break, since blocks are known by the one in front of them. */
  #kept = '\n'
  #shown = ''
  /** The mod whose block was begun on the screen, where a card is seen to be on its way. */
  #open?: string
  readonly #mods

  constructor(readonly task: Task) {
    this.#mods = modsWithCards(task)
  }

  /** What may be shown of the reply so far, beside what was before. */
  take(piece: string): string {
    if (!this.#mods.length) return piece
    this.#kept += piece
    if (this.#open) return ''
    const opened = this.#kept.search(opener)
    if (opened < 0) return this.#show(this.#kept.search(maybeOpener))
    return this.#show(opened) + this.#begin()
  }

  /** The rest, with a whole block for each card when the reply itself is whole. */
  end(isWhole: boolean): string {
    if (!this.#mods.length) return ''
    const { text, said } = readBlocks(this.#kept, this.#mods)
    const blocks = blocksAfter(this.task, said)
    if (this.#open) return this.#close(blocks, text.trim())
    this.#kept = text.trimEnd()
    const rest = this.#show(this.#kept.length)
    return isWhole && this.#shown ? [rest, ...blocks.map((one) => one.text)].join('\n\n') : rest
  }

  #begin(): string {
    const [, modId] = named.exec(this.#kept) ?? []
    if (!modId || !this.#shown || !this.#mods.some(({ mod }) => mod.modId === modId)) return ''
    this.#open = modId
    return `\n\n${openingOf(modId)}`
  }

  #close(blocks: Block[], wordsBehind: string): string {
    const begun = blocks.find(({ modId }) => modId === this.#open)!
    const others = blocks.filter((one) => one !== begun).map(({ text }) => text)
    const rest = begun.text.slice(openingOf(begun.modId).length)
    return [rest, ...others, wordsBehind].filter(Boolean).join('\n\n')
  }

  #show(length: number): string {
    const text = this.#kept.slice(0, length)
    this.#kept = this.#kept.slice(length)
    const shown = this.#shown ? text : text.trimStart()
    this.#shown += shown
    return shown
  }
}
