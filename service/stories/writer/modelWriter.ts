/*
 * Streams a model’s answer into a Scribe, which is given the task and the pen. Stopping is silent:
 * an aborted request neither finishes the scribe nor fails the pen.
 */
import { streamAnswer } from '../../model/answer'
import { capacityOf } from '../../model/context'
import type { LanguageModel } from '../../model/languageModel'
import { Scribe } from './Scribe'
import { storyPrompt } from './storyPrompt'
import type { StoryPen, StoryTask, StoryWriter } from './storyWriter'

/** Has a language model write the turns. */
export const modelStoryWriter =
  (model: LanguageModel): StoryWriter =>
  (task, pen) => {
    const request = new AbortController()
    // Not awaited, as the caller needs the function that stops it at once; errors therefore end up
    // in this catch.
    write(model, task, pen, request.signal).catch((error) => {
      if (request.signal.aborted) return
      console.error('A turn of a story failed', error)
      pen.fail()
    })
    return () => request.abort()
  }

async function write(model: LanguageModel, task: StoryTask, pen: StoryPen, signal: AbortSignal) {
  const scribe = new Scribe(task, pen)
  const question = { ...storyPrompt(task, capacityOf(model)), signal, isFinal: true }
  for await (const { text = '' } of streamAnswer(model, question)) {
    // Text can still arrive after the abort and must not be taken.
    if (signal.aborted) return
    scribe.take(text)
  }
  if (!signal.aborted) scribe.finish()
}
