import { streamAnswer } from '../../../model/answer'
import { configuredModel } from '../../../model/languageModel'
import { untilSomebodyAsks } from '../../../model/spareTime'
import { promptOf, questionOf } from '../prompt/prompt'
import type { Task } from '../writer'

/**
 * Has a model read what the next prompt begins with, up to its first word: servers keep what they have
 * read, and the reply comes sooner.
 */
export async function readAhead(task: Task): Promise<void> {
  const model = configuredModel(task.settings?.selectModel)
  if (!model) return
  const reading = new AbortController()
  const signal = AbortSignal.any([reading.signal, untilSomebodyAsks()])
  const question = { ...questionOf(promptOf(task)), canWait: true, signal }
  try {
    for await (const { text, thought } of streamAnswer(model, question))
      if (text || thought) reading.abort()
  } catch {
    // Whatever is wrong there, the reply itself will tell.
  }
}
