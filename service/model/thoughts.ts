import type { Piece } from './languageModel'

const tags = ['<think>', '</think>']

/** Tells the thoughts that a model marks within its text. Some mark only their end. */
export class Thoughts {
  #isThinking = false
  /** Thoughts were told apart once, so that the text before was none. */
  #areMarked = false
  /** Blank lines part the thoughts from the text. */
  #skipsSpace = false
  #hasText = false
  /** May be the beginning of a tag. */
  #rest = '';

  *read({ text, thought, ...piece }: Piece): Generator<Piece> {
    if (thought) {
      this.#areMarked = true
      yield { thought }
    }
    if (text) yield* this.#split(this.#rest + text)
    if (!piece.finishReason) return
    yield* this.#tell(this.#rest)
    yield piece
  }

  *#split(text: string): Generator<Piece> {
    const parts = text.split(/(<\/?think>)/)
    for (const part of parts.slice(0, -1)) {
      if (part === '<think>') this.#begin()
      else if (part !== '</think>') yield* this.#tell(part)
      else if (this.#isThinking) this.#end()
      else if (!this.#areMarked && this.#hasText) {
        yield { textWasThought: true }
        this.#end()
      }
    }
    const last = parts.at(-1)!
    const length = Math.max(...tags.map((tag) => overlap(last, tag)))
    this.#rest = last.slice(last.length - length)
    yield* this.#tell(last.slice(0, last.length - length))
  }

  #begin() {
    this.#isThinking = true
    this.#areMarked = true
  }

  #end() {
    this.#isThinking = false
    this.#areMarked = true
    this.#skipsSpace = true
  }

  *#tell(text: string): Generator<Piece> {
    if (this.#isThinking) {
      if (text) yield { thought: text }
      return
    }
    const told = this.#skipsSpace ? text.trimStart() : text
    if (!told) return
    this.#skipsSpace = false
    this.#hasText ||= told.trim() !== ''
    yield { text: told }
  }
}

/** How much of the text's end is the beginning of the tag. */
function overlap(text: string, tag: string): number {
  for (let length = Math.min(text.length, tag.length - 1); length > 0; length--)
    if (text.endsWith(tag.slice(0, length))) return length
  return 0
}
