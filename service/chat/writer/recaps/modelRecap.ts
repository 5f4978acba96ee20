import { wholeAnswer } from '../../../model/answer'
import type { LanguageModel } from '../../../model/languageModel'
import { tokensIn } from '../../../model/tokens'
import type { Pen, Task } from '../writer'
import { recapQuestion, recapToGoOnWith } from './recapPrompt'

/** Has a language model sum up what replies no longer read. */
export async function writeRecap(model: LanguageModel, task: Task, pen: Pen, signal: AbortSignal) {
  const question = recapQuestion(task)
  // If a reply waits for the recap, `Recaps` has called `startWaiting`.
  const answer = await wholeAnswer(model, { ...question, signal, mustEnd: true, canWait: true })
  if (signal.aborted) return
  const recap = answer.trim()
  if (isNone(recap, question.messages[0]!.content)) return pen.fail('empty_response')
  const before = recapToGoOnWith(task) ?? ''
  // Some models tell the last recap again, whatever they were asked for.
  pen.write(recap.startsWith(before) ? recap : `${before}\n${recap}`)
  pen.finish()
}

const longTalk = 1000
const shortestOfLongTalk = 20

/** "I’m sorry, I can’t help with that." would take the place of all that happened. */
const isNone = (recap: string, talk: string) =>
  !recap || (tokensIn(talk) > longTalk && tokensIn(recap) < shortestOfLongTalk)
