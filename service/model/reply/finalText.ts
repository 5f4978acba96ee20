import type { LanguageModel, Piece } from '../languageModel'
import { habitsOf } from '../learned'

/** A card or a page, perhaps in a fence. Nobody thinks in these. */
const markup = /^\s*(?:`{3}\w*\s*)?<[a-z]/i

/**
 * Leaves out the thoughts. As long as nobody knows whether a model marks them, its text waits for
 * the end of its first answer: it might be one.
 */
export async function* finalText(
  model: LanguageModel,
  pieces: AsyncIterable<Piece>,
): AsyncGenerator<Piece> {
  let isSure: boolean | undefined
  let text = ''
  for await (const piece of pieces) {
    // Once it answers, its server has told which model it is.
    if (!piece.retrying) isSure ??= habitsOf(model).marksOnlyEnd === false
    if (piece.textWasThought) text = ''
    if (piece.thought || piece.textWasThought || piece.finishReason) isSure = true
    if (piece.text) text += piece.text
    isSure ||= markup.test(text)
    if (isSure && text) {
      yield { text }
      text = ''
    }
    if (piece.retrying || piece.finishReason) yield piece
  }
}
