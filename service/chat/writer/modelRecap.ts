import { streamAnswer } from '../../model/answer'
import type { LanguageModel } from '../../model/languageModel'
import { tokensIn } from '../../model/tokens'
import { recapQuestion, recapToGoOnWith } from './recapPrompt'
import type { Pen, Task } from './writer'

/** Has a language model sum up what replies no longer read. */
export async function writeRecap(model: LanguageModel, task: Task, pen: Pen, signal: AbortSignal) {
  const question = recapQuestion(task)
  let recap = ''
  let finishReason: string | undefined
  for await (const piece of streamAnswer(model, { ...question, signal, isFinal: true })) {
    recap += piece.text ?? ''
    finishReason = piece.finishReason ?? finishReason
  }
  if (signal.aborted) return
  if (isNone(recap, question.messages[0]!.content)) return pen.fail('empty_response')
  pen.write([recapToGoOnWith(task), recap.trim()].filter(Boolean).join('\n'))
  pen.finish(finishReason)
}

const longTalk = 1000
const shortestOfLongTalk = 20

/** "I’m sorry, I can’t help with that." would take the place of all that happened. */
const isNone = (recap: string, talk: string) =>
  !recap.trim() || (tokensIn(talk) > longTalk && tokensIn(recap) < shortestOfLongTalk)
