import type { LanguageModel, Piece } from '../languageModel'
import { habitsOf } from '../learned'

/** A card or a page, perhaps in a fence. No model thinks in these. */
const markup = /^\s*(?:`{3}\w*\s*)?<[a-z]/i

/**
 * Leaves out the thoughts. Until it is known whether a model marks them, its text is held back to
 * the end of the answer, since all of it may turn out to be a thought.
 */
export async function* finalText(
  model: LanguageModel,
  pieces: AsyncIterable<Piece>,
): AsyncGenerator<Piece> {
  let isSure: boolean | undefined
  let text = ''
  for await (const piece of pieces) {
    // The answer has to begin first: only then has the server told which model writes.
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
