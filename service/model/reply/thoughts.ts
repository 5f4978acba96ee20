import type { Piece } from '../languageModel'
import { CodeFinder } from './CodeFinder'
import { lengthWithoutMark, meaningOf, splitAtMarks } from './marks'

/**
 * Tells the thoughts in an answer from its text:
 *
 *     <think>Hm.</think>Hi.       →  thought "Hm.", text "Hi."
 *     Hm.</think>Hi.              →  text "Hm.", which turns out to be a thought, then text "Hi."
 *     Hi.<|im_end|>\nUser: Hello  →  text "Hi.", and the answer ends
 */
export class Thoughts {
  /** Some models mark only the end of their thoughts. */
  marksOnlyEnd = false
  #isThinking = false
  /** Thoughts were marked before: a lone mark of their end says nothing of the text so far. */
  #areMarked = false
  /**
   * Text that is taken for thoughts, since earlier answers began with thoughts and marked only
   * their end.
   */
  #expected?: string
  /** Blank lines part the thoughts from the text. */
  #skipsSpace = false
  #hasText = false
  #hasEnded = false
  #code = new CodeFinder()
  /** The end of the text so far, which may be the beginning of a mark. */
  #rest = ''
  /** Marks that end the answer, unless it goes on: then they are its text. */
  #doubtful = ''

  constructor(isExpectedToThink = false) {
    if (isExpectedToThink) this.#expected = ''
  }

  *read({ text, thought, ...piece }: Piece): Generator<Piece> {
    if (thought) {
      this.#areMarked = true
      this.#expected = undefined
      yield { thought }
    }
    if (text) yield* this.#split(this.#rest + text)
    if (!this.#hasEnded && !piece.finishReason) return
    if (!this.#hasEnded) yield* this.#tell(this.#rest)
    const end = this.#hasEnded ? { finishReason: 'stop' as const } : piece
    // This time the model did without thoughts.
    if (this.#expected && end.finishReason === 'stop')
      yield { text: this.#expected, wasThought: true }
    yield end
  }

  *#split(text: string): Generator<Piece> {
    const parts = splitAtMarks(text)
    const last = parts.pop()!
    for (const [index, part] of parts.entries()) {
      yield* index % 2 ? this.#heed(part) : this.#tell(part)
      if (this.#hasEnded) return
    }
    const length = lengthWithoutMark(last)
    this.#rest = last.slice(length)
    yield* this.#tell(last.slice(0, length))
  }

  *#heed(mark: string): Generator<Piece> {
    const isCode = !this.#isThinking && (this.#code.isInBlock || this.#code.isInSpan)
    const meaning = meaningOf(mark)
    if (meaning === 'end') this.#heedEnd(mark, isCode)
    else if (meaning === 'thoughts' && !isCode) this.#begin()
    // A mark within code is text. But in a block it may end thoughts whose beginning had no mark:
    // they can break off in the middle of a block.
    else if (isCode && (meaning === 'thoughts' || this.#areMarked || this.#code.isInSpan)) {
      this.#areMarked = true
      yield* this.#tell(mark)
    } else if (this.#isThinking) this.#end()
    else if (!this.#areMarked && (this.#hasText || this.#expected !== undefined)) {
      this.marksOnlyEnd = true
      if (this.#expected === undefined) yield { textWasThought: true }
      this.#end()
    }
  }

  #heedEnd(mark: string, isCode: boolean) {
    if (this.#isThinking && mark === '<|end|>') this.#end()
    else if (!this.#isThinking && !this.#hasText && !this.#expected) this.#skipsSpace = true
    else if (isCode || mark === '</s>') this.#doubtful += mark
    else this.#hasEnded = true
  }

  #begin() {
    this.#isThinking = true
    this.#areMarked = true
    this.#expected = undefined
  }

  #end() {
    this.#isThinking = false
    this.#areMarked = true
    this.#expected = undefined
    this.#skipsSpace = true
    this.#code = new CodeFinder()
  }

  *#tell(text: string): Generator<Piece> {
    if (this.#isThinking) {
      if (text) yield { thought: text }
      return
    }
    if (this.#doubtful && !text.trim()) {
      this.#doubtful += text
      return
    }
    const told = this.#doubtful + (this.#skipsSpace ? text.trimStart() : text)
    this.#doubtful = ''
    if (!told) return
    this.#skipsSpace = false
    if (this.#expected !== undefined) {
      this.#expected += told
      return yield { thought: told }
    }
    this.#hasText ||= told.trim() !== ''
    this.#code.read(told)
    yield { text: told }
  }
}
