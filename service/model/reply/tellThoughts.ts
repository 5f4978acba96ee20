import type { LanguageModel, Piece } from '../languageModel'
import { habitsOf } from '../learned'
import { Thoughts } from './thoughts'

/** Tells thoughts from text, and learns from each answer how the model marks them. */
export async function* tellThoughts(
  model: LanguageModel,
  pieces: AsyncIterable<Piece>,
): AsyncGenerator<Piece> {
  let heard: ReturnType<typeof beginToHear> | undefined
  for await (const { writtenBy, ...received } of pieces) {
    heard ??= beginToHear(model, writtenBy)
    for (const piece of heard.thoughts.read(received)) {
      if (piece.finishReason) learn(heard, piece.finishReason)
      yield piece
      if (piece.finishReason) return
    }
  }
}

function beginToHear(model: LanguageModel, writtenBy: string | undefined) {
  const habits = habitsOf(model, writtenBy)
  const before = habits.marksOnlyEnd
  return { habits, before, thoughts: new Thoughts(before) }
}

/**
 * An answer that was cut off shows nothing: it may have been thinking still. And if another answer
 * has shown something since this one began, that holds.
 */
function learn(
  { habits, before, thoughts }: ReturnType<typeof beginToHear>,
  finishReason: Piece['finishReason'],
) {
  if (thoughts.marksOnlyEnd) habits.marksOnlyEnd = true
  else if (finishReason === 'stop' && habits.marksOnlyEnd === before)
    habits.marksOnlyEnd = before ? undefined : false
}
