import { streamAnswer } from '../../model/answer'
import { configuredModel } from '../../model/languageModel'
import { askInSpareTime } from '../../model/spareTime'
import { promptOf, questionOf } from './prompt'
import type { Task } from './writer'

/**
 * Has a model read what the next prompt begins with, up to its first word: servers keep what they have
 * read, and the reply comes sooner. Returns what stops it.
 */
export function readAhead(task: Task): () => void {
  const model = configuredModel(task.settings?.selectModel)
  if (!model) return () => {}
  const reading = new AbortController()
  const question = { ...questionOf(promptOf(task)), canWait: true }
  const read = async (signal: AbortSignal) => {
    for await (const { text, thought } of streamAnswer(model, { ...question, signal }))
      if (text || thought) reading.abort()
  }
  // Whatever is wrong there, the reply itself will tell.
  askInSpareTime(read, reading.signal).catch(() => {})
  return () => reading.abort()
}
