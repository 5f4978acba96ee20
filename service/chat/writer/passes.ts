import { streamAnswer, wholeAnswer } from '../../model/answer'
import type { LanguageModel, Piece } from '../../model/languageModel'
import type { PassBlock } from '../message'
import { promptOf, questionOf } from './prompt'
import type { Prompt } from './section'
import type { Pen, Task } from './writer'

/** The rest of each prompt is the chat’s own, so that a model has read it already. */
const planWish =
  '(Leave the story for a moment. What does your character know, want and hide right now, and what should the next reply do? Three short sentences, not the reply itself.)'
const statusWish =
  '(Leave the story for a moment. What would your character note after this reply? Answer with one panel of two to four short fields, in the language of the conversation, and nothing else: <panel title="…"><field label="…" value="…"/></panel>)'

/** What to ask for a reply that its writer has thought over. */
export async function plannedPrompt(
  model: LanguageModel,
  task: Task,
  pen: Pen,
  signal: AbortSignal,
): Promise<Prompt> {
  pen.prepare({ stage: 'deciding' })
  const plan = await wholeAnswer(model, { ...questionOf(promptOf(task, planWish)), signal })
  const prompt = promptOf({ ...task, plan })
  if (signal.aborted) return prompt
  pen.prepare({ stage: 'drafting' })
  pen.prepare({ stage: 'done' })
  pen.think(plan)
  return prompt
}

/** The character’s own record, which stands below the reply. */
export async function statusAfter(
  model: LanguageModel,
  task: Task,
  reply: string,
  signal: AbortSignal,
): Promise<PassBlock> {
  const pass = { passType: 'status', usageRef: `${task.variation}-status` }
  const last = task.messages.at(-1)!
  const told = { ...last, chatRole: 'AI' as const, chatMessage: reply, position: last.position + 1 }
  const after = promptOf({ ...task, messages: [...task.messages, told] }, statusWish)
  try {
    const payload = await panelIn(
      streamAnswer(model, { ...questionOf(after), signal, isFinal: true }),
    )
    if (payload) return { ...pass, outcome: 'ok', format: 'structured_markup', payload }
  } catch (error) {
    if (!signal.aborted) console.error('A pass over a reply failed', error)
  }
  return { ...pass, outcome: 'failed', format: '' }
}

/** The first panel of an answer. Small models write one after the other, and never end. */
async function panelIn(answer: AsyncIterable<Piece>): Promise<string | undefined> {
  let written = ''
  for await (const { text = '' } of answer) {
    written += text
    const panel = text.includes('>') && /<panel[\s>].*?<\/panel>/s.exec(written)?.[0]
    if (panel) return panel
  }
  return undefined
}
