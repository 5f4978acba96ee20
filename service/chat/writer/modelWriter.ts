import { streamAnswer } from '../../model/answer'
import { ModelFailure, type LanguageModel } from '../../model/languageModel'
import { BlockKeeper } from './BlockKeeper'
import { plannedQuestion, statusAfter } from './passes'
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
  const hasPasses = task.multiPass && !task.isRecap
  const question = hasPasses
    ? await plannedQuestion(model, task, pen, signal)
    : questionOf(promptOf(task))
  let finishReason: string | undefined
  let blocks = new BlockKeeper(task)
  let text = ''
  const write = (piece: string) => {
    text += piece
    if (piece) pen.write(piece)
  }
  for await (const piece of streamAnswer(model, { ...question, signal, isFinal: task.isPlain })) {
    if (signal.aborted) return
    if (piece.retrying) pen.retry(piece.retrying)
    if (piece.textWasThought) {
      pen.takeForThoughts()
      blocks = new BlockKeeper(task)
      text = ''
    }
    if (piece.thought) pen.think(piece.thought)
    if (piece.text) write(blocks.take(piece.text))
    finishReason = piece.finishReason ?? finishReason
  }
  if (signal.aborted) return
  write(blocks.end(finishReason === 'stop'))
  if (hasPasses && text.trim() && finishReason === 'stop') {
    pen.endText(finishReason)
    const status = await statusAfter(model, task, text, signal)
    if (signal.aborted) return
    pen.attach(status)
  }
  pen.finish(finishReason)
}
