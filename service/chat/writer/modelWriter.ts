import { streamAnswer } from '../../model/answer'
import { ModelFailure, type LanguageModel } from '../../model/languageModel'
import { BlockKeeper } from './BlockKeeper'
import { promptOf, questionOf } from './prompt'
import type { Pen, Task, Writer } from './writer'

/** Has a language model write the replies. */
export const modelWriter =
  (model: LanguageModel): Writer =>
  (task, pen) => {
    const request = new AbortController()
    write(model, task, pen, request.signal).catch((error) => {
      if (request.signal.aborted) return
      if (!(error instanceof ModelFailure)) console.error('The reply failed', error)
      pen.fail(error instanceof ModelFailure ? error.kind : 'server_error')
    })
    return () => request.abort()
  }

async function write(model: LanguageModel, task: Task, pen: Pen, signal: AbortSignal) {
  let finishReason: string | undefined
  let blocks = new BlockKeeper(task)
  const write = (text: string) => text && pen.write(text)
  const question = { ...questionOf(promptOf(task)), signal, isFinal: task.isPlain }
  for await (const piece of streamAnswer(model, question)) {
    if (signal.aborted) return
    if (piece.retrying) pen.retry(piece.retrying)
    if (piece.textWasThought) {
      pen.takeForThoughts()
      blocks = new BlockKeeper(task)
    }
    if (piece.thought) pen.think(piece.thought)
    if (piece.text) write(blocks.take(piece.text))
    finishReason = piece.finishReason ?? finishReason
  }
  if (signal.aborted) return
  write(blocks.end(finishReason === 'stop'))
  pen.finish(finishReason)
}
