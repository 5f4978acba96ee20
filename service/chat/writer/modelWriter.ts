import { streamAnswer } from '../../model/answer'
import { ModelFailure, type LanguageModel } from '../../model/languageModel'
import { promptOf, questionOf } from './prompt'
import { missingBlocks } from './stateBlocks'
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
  let text = ''
  const question = { ...questionOf(promptOf(task)), signal, isFinal: task.isPlain }
  for await (const piece of streamAnswer(model, question)) {
    if (signal.aborted) return
    if (piece.retrying) pen.retry(piece.retrying)
    if (piece.textWasThought) {
      pen.takeForThoughts()
      text = ''
    }
    if (piece.thought) pen.think(piece.thought)
    if (piece.text) pen.write(piece.text)
    text += piece.text ?? ''
    finishReason = piece.finishReason ?? finishReason
  }
  if (signal.aborted) return
  const isWhole = text && finishReason === 'stop'
  const missing = isWhole && !task.isRecap ? missingBlocks(task, text) : ''
  if (missing) pen.write(missing)
  pen.finish(finishReason)
}
