import { isRecord } from '../../frame/fields'
import { wholeAnswer } from '../../model/answer'
import { sizeOfLine } from '../../model/context'
import { jsonIn } from '../../model/json'
import type { LanguageModel, Line } from '../../model/languageModel'
import type { Memory, MemoryAtom } from '../memory'
import { promptOf, questionOf, type Prompt } from '../writer/prompt'
import { fitting, roomForAsides } from '../writer/rooms'
import type { Task } from '../writer/writer'

export type Note = Pick<MemoryAtom, 'atomType' | 'atomValue' | 'importance'>

const atomTypes = ['fact', 'event', 'trait', 'promise', 'language'] as const

/** The rest of the prompt is what the model has just read, so that it needs no time for it. */
const wish = `(Leave the story for a moment. What in this conversation should your character still know in a month? Answer with JSON only: one sentence, in the language of the conversation, as {"type": "${atomTypes.join('|')}", "text": "", "importance": 0.5}. Nothing worth it: {"text": ""}.)`

/** What a model finds worth a note, if anything. */
export async function askForNote(model: LanguageModel, task: Task): Promise<Note | undefined> {
  const prompt = promptOf(task, wish)
  const question = questionOf(prompt)
  const messages = [...question.messages, ...notedBesides(prompt, task)]
  const [answer] = [jsonIn(await wholeAnswer(model, { ...question, messages }))].flat()
  if (!isRecord(answer) || typeof answer.text !== 'string' || !answer.text.trim()) return undefined
  return {
    atomType: atomTypes.find((type) => type === answer.type) ?? 'fact',
    atomValue: answer.text.trim(),
    importance: Math.min(1, Math.max(0, Number(answer.importance) || 0.5)),
  }
}

/** The latest notes that the prompt doesn’t show. Without them, a model notes the same again. */
function notedBesides({ told }: Prompt, { memories = [], holds }: Task): Line[] {
  const isTold = ({ atomValue }: Memory) => told.some(({ text }) => text.includes(atomValue))
  const notes = memories
    .filter((memory) => !isTold(memory))
    .reverse()
    .map(({ atomValue: text }) => ({ key: 'memory' as const, text }))
  const noted = fitting(notes, roomForAsides(holds) - sizeOfLine(wish))
  if (!noted.length) return []
  const content = `(You have noted already: ${noted.map(({ text }) => text).join(' ')})`
  return [{ role: 'user', content }]
}
