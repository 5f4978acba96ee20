/*
 * Turns a task into calls on a pen while a language model answers. The work starts at once and
 * isn't awaited; the caller gets a function that aborts it. A reply may take three passes, a plan,
 * the text and a status, which share one signal, and each stream of text goes through a reader of
 * its own. After an abort the pen hears of neither an end nor a failure.
 */
import { streamAnswer } from '../../model/answer'
import { ModelFailure, type LanguageModel } from '../../model/languageModel'
import { modsWithCards, withoutCards } from '../mods/stateBlocks'
import { hiddenIn } from './prompt/asides'
import { formOf } from './prompt/forms'
import { writeRecap } from './recaps/modelRecap'
import { planned, statusAfter } from './passes'
import { promptOf, questionOf } from './prompt/prompt'
import type { Prompt } from './prompt/section'
import { ReplyReader } from './reply/ReplyReader'
import type { Pen, Task, Writer } from './writer'

/** Has a language model write the replies, and sum up what they no longer read. */
export const modelWriter =
  (model: LanguageModel): Writer =>
  (task, pen) => {
    const request = new AbortController()
    const work = task.isRecap ? writeRecap : writeReply
    work(model, task, pen, request.signal).catch((error) => {
      // An abort can surface as an error too, which is no failure to report.
      if (request.signal.aborted) return
      if (!(error instanceof ModelFailure)) console.error('The reply failed', error)
      pen.fail(error instanceof ModelFailure ? error.kind : 'server_error')
    })
    return () => request.abort()
  }

async function writeReply(model: LanguageModel, asked: Task, pen: Pen, signal: AbortSignal) {
  // The plan comes back inside a new task, so the prompt and the status must be made from that
  // one, not from what was asked.
  const task = asked.multiPass ? await planned(model, asked, pen, signal) : asked
  let { text, finishReason } = await writeText(model, task, promptOf(task), pen, signal)
  // Now and then a model fills in the cards of mods, and forgets to answer.
  if (!text.trim() && finishReason === 'stop' && modsWithCards(task).length)
    ({ text, finishReason } = await writeText(
      model,
      task,
      promptOf(withoutCards(task)),
      pen,
      signal,
    ))
  if (signal.aborted) return
  // Only a whole reply gets a status; one cut off by its length goes straight to finish. The text
  // is ended before the model is asked again, and a failed status is attached as such, so finish
  // still follows.
  if (task.multiPass && text.trim() && finishReason === 'stop') {
    pen.endText(finishReason)
    const status = await statusAfter(model, task, text, signal)
    if (signal.aborted) return
    pen.attach(status)
  }
  pen.finish(finishReason)
}

async function writeText(
  model: LanguageModel,
  task: Task,
  prompt: Prompt,
  pen: Pen,
  signal: AbortSignal,
) {
  // Thoughts would tell what their reader must not know, and what a card hides.
  const isFinal = task.isPlain || hiddenIn(task).length > 0 || formOf(task) !== 'text'
  const question = { ...questionOf(prompt), signal, isFinal }
  let finishReason: string | undefined
  let reply = new ReplyReader(task, prompt)
  let text = ''
  const write = (piece: string) => {
    text += piece
    if (piece) pen.write(piece)
  }
  for await (const piece of streamAnswer(model, question)) {
    // Without a finishReason the caller can't mistake an aborted, empty text for a forgotten
    // answer and ask again.
    if (signal.aborted) return { text }
    if (piece.retrying) pen.retry(piece.retrying)
    // What was written so far turned out to be thought. Reader and text start anew before this
    // piece's own text is taken: after "Hm" and then "Hello", only "Hello" is returned.
    if (piece.textWasThought) {
      pen.takeForThoughts()
      reply = new ReplyReader(task, prompt)
      text = ''
    }
    if (piece.thought) pen.think(piece.thought)
    if (piece.wasThought) pen.takeForText(piece.text!)
    if (piece.text) write(reply.take(piece.text))
    // Later pieces may carry no reason, and must not wipe out one that came before.
    finishReason = piece.finishReason ?? finishReason
  }
  // The reader may still hold something back, and learns here whether the answer came to its
  // proper end.
  if (!signal.aborted) write(reply.end(finishReason === 'stop'))
  // A secret that was cut off doesn’t replace a whole one.
  if (reply.secret !== undefined && finishReason === 'stop') pen.keepSecret(reply.secret)
  return { text, finishReason }
}
