import { shortened } from '../../frame/words'
import { streamAnswer, wholeAnswer } from '../../model/answer'
import { endsOf } from '../../model/endsOf'
import type { LanguageModel, Piece } from '../../model/languageModel'
import type { PassBlock } from '../message'
import { hiddenIn, takenBackIn } from './prompt/asides'
import { namesIn } from './prompt/names'
import { promptOf, questionOf } from './prompt/prompt'
import { OwnWords } from './reply/OwnWords'
import type { Pen, Task } from './writer'

/** Each wish stands behind the chat’s own prompt, which the model has read already. */
const planWish =
  '(Leave the story for a moment. What should the next reply do? One or two short sentences that give no secret away, not the reply itself. Below them, list what is true and has not come out yet, each in a line that begins with "- ": who did what, where things are, what your character hides. Repeat what still holds.)'
const statusWish =
  'Leave the story for a moment. What would your character note after this reply, of what has come out so far? Answer with one panel of two to four short fields, in the language of the conversation, and nothing else'
const emptyPanel = '<panel title="…"><field label="…" value="…"/></panel>'

/** Letters of a plan or a panel. Each plan is told to its reply, and each panel to the next one. */
const longest = 1000
/** In tokens, of whole lines: half a clue would be a wrong one. */
const longestSecret = 500
/** Until a model has answered once, nobody knows whether its thoughts stand in front. */
const longestWithThoughts = 8000
/** A panel that has grown too long to go on from is still one to show. */
const longestPanel = 2 * longest

/** The list of secrets may have a heading: "**Hidden:**" */
const hiddenList = /^(?:.*[:：][ \t*_]*\n\s*|[ \t]*)[-*•–—]\s/m

/** The task with a plan. Its list of secrets is kept from the reader, and holds in later turns. */
export async function planned(
  model: LanguageModel,
  task: Task,
  pen: Pen,
  signal: AbortSignal,
): Promise<Task> {
  pen.prepare({ stage: 'deciding' })
  const known = [...takenBackIn(task), ...hiddenIn(task)].map(({ text }) => text)
  const wish = [...known, planWish].join('\n\n')
  const question = { ...questionOf(promptOf(task, wish)), signal, longest: longestWithThoughts }
  // Small models repeat what they were told.
  const words = new OwnWords({ names: [namesIn(task).name], asides: [...known, planWish] })
  const answer = words.take(await wholeAnswer(model, question), true)
  if (signal.aborted) return task
  pen.prepare({ stage: 'drafting' })
  pen.prepare({ stage: 'done' })
  // Without a list, any part may give a secret away: so all of it is kept as one.
  const list = Math.max(0, answer.search(hiddenList))
  const plan = shortened(answer.slice(0, list).trim(), longest)
  const secret = endsOf(answer.slice(list).trim(), longestSecret, 'line')
  if (plan) pen.think(plan)
  if (secret) pen.keepSecret(secret)
  return { ...task, plan, secret: secret || task.secret }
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
  const before = lastPanel(task)
  const form =
    before && before.length <= longest
      ? `. Go on from your last notes: ${before}`
      : `: ${emptyPanel}`
  const after = promptOf({ ...task, messages: [...task.messages, told] }, `(${statusWish}${form})`)
  try {
    const payload = await panelIn(
      streamAnswer(model, { ...questionOf(after), signal, isFinal: true, longest: longestPanel }),
    )
    if (payload) return { ...pass, outcome: 'ok', format: 'structured_markup', payload }
  } catch (error) {
    if (!signal.aborted) console.error('A pass over a reply failed', error)
  }
  return { ...pass, outcome: 'failed', format: '' }
}

const lastPanel = ({ messages }: Task) =>
  messages.flatMap(({ passBlocks = [] }) => passBlocks).findLast(({ payload }) => payload)?.payload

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
