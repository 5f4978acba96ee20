/*
 * Asks a model for one sentence worth keeping from the latest messages and turns its JSON answer
 * into a note. The messages are first cut to the room that the rest of the prompt leaves, then the
 * finished wish goes to the model together with that prompt. An answer without usable text gives
 * no note.
 */
import { isRecord } from '../../frame/fields'
import { wholeAnswer } from '../../model/answer'
import { roomForPrompt } from '../../model/context'
import { jsonIn } from '../../model/json'
import type { LanguageModel } from '../../model/languageModel'
import type { MemoryAtom } from '../memory'
import type { Message } from '../message'
import { namesIn, userIn } from '../writer/prompt/names'
import { promptOf, questionOf } from '../writer/prompt/prompt'
import type { Prompt } from '../writer/prompt/section'
import { roomForAsides, sizeOf } from '../writer/prompt/tokenBudget'
import { transcriptOf } from '../writer/prompt/transcript'
import type { Task } from '../writer/writer'

export type Note = Pick<MemoryAtom, 'atomType' | 'atomValue' | 'importance'>

const atomTypes = ['fact', 'event', 'trait', 'promise', 'language'] as const

/**
 * What a model finds worth a note in these messages, if anything. The rest of the prompt is what it
 * has just read, so that it needs no time for it.
 */
export async function askForNote(
  model: LanguageModel,
  task: Task,
  latest: Message[],
): Promise<Note | undefined> {
  const prompt = promptOf(task, wishFor(task, latest))
  // A model may answer with a list instead of one object; flat unwraps it and the first entry is
  // used. An empty list leaves undefined, and so no note.
  const [answer] = [
    jsonIn(await wholeAnswer(model, { ...questionOf(prompt), mustEnd: true, canWait: true })),
  ].flat()
  if (!isRecord(answer) || typeof answer.text !== 'string' || !answer.text.trim()) return undefined
  // An unknown type becomes a fact. Importance is held between 0 and 1: 7 gives 1 and -2 gives 0,
  // while a missing value, a word or 0 itself gives 0.5.
  return {
    atomType: atomTypes.find((type) => type === answer.type) ?? 'fact',
    atomValue: answer.text.trim(),
    importance: Math.min(1, Math.max(0, Number(answer.importance) || 0.5)),
  }
}

/** Asked about a whole talk, models tell who their character is. */
function wishFor(task: Task, latest: Message[]): string {
  const { name } = namesIn(task)
  const wish = (talk: string) =>
    `(Leave the story for a moment. This was said last:\n\n${talk}\n\nSum up in one sentence what ${userIn(task)} and ${name} have told, given or promised here. Call everybody by name. Answer with JSON only, in the language of the conversation: {"type": "${atomTypes.join('|')}", "text": "", "importance": 0.5}. Nothing worth a note: {"text": ""}.)`
  // Measured with an empty talk, so that the wish's own words are already taken off before each
  // message gets an equal share.
  const room = roomBeside(promptOf(task, wish('')), task)
  const talk = transcriptOf(latest, task, room / latest.length)
  return wish(talk.map(({ text }) => text).join('\n\n'))
}

const roomBeside = ({ told, said }: Prompt, { holds }: Task) =>
  holds ? roomForPrompt(holds) - sizeOf([...told, ...said]) : roomForAsides()
