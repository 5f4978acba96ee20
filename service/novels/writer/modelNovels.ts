/*
 * Feeds a model's streamed answer to a turn reader that is given the pen, and returns a function
 * that aborts the request.
 */
import { streamAnswer } from '../../model/answer'
import { capacityOf } from '../../model/context'
import type { LanguageModel } from '../../model/languageModel'
import { novelPrompt } from './novelPrompt'
import type { NovelPen, NovelTask, NovelWriter } from './novelWriter'
import { turnReader } from './turnReader'

/** Has a language model write the turns. It answers in records, one a line. */
export const modelNovels =
  (model: LanguageModel): NovelWriter =>
  (task, pen) => {
    const request = new AbortController()
    write(model, task, pen, request.signal).catch((error) => {
      // Aborting can make the stream reject. The caller gave the turn up itself, so that is
      // neither logged nor reported as a failure.
      if (request.signal.aborted) return
      console.error('The turn failed', error)
      pen.fail()
    })
    return () => request.abort()
  }

async function write(model: LanguageModel, task: NovelTask, pen: NovelPen, signal: AbortSignal) {
  const reader = turnReader(task, pen)
  const question = { ...novelPrompt(task, capacityOf(model)), signal, isFinal: true }
  for await (const { text = '' } of streamAnswer(model, question)) {
    if (signal.aborted) return
    reader.take(text)
  }
  // Checked again, since a stream may also end quietly after an abort. The choices are read only
  // now, when all text has been taken.
  if (!signal.aborted) pen.finish(reader.choices)
}
