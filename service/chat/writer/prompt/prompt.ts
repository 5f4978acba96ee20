import { alternating, opening } from '../../../model/alternating'
import { endsOf } from '../../../model/endsOf'
import type { Question } from '../../../model/languageModel'
import type { Message } from '../../message'
import { withoutCards } from '../../mods/stateBlocks'
import type { Task } from '../writer'
import { hiddenIn, takenBackIn } from './asides'
import { formReminder, inItsForm, lacksForm } from './forms'
import { loreIn } from './lore'
import { markedIn } from './marked'
import { afterTalk, blocksNow } from './mods'
import { namesIn } from './names'
import { notebookIn } from './notebook'
import { rememberedBefore } from './remembered'
import { roomForCharacter, budgetFor, sizeOf } from './tokenBudget'
import { characterOf, rulesBefore, standingInstructions } from './rules'
import type { Prompt, Said, Section } from './section'
import { leftOutIn } from './standing'
import { recapIn, talkIn } from './talk'

const goOn = '(Go on from there.)'

/** With a request, the model is asked for that in place of a reply. */
export function promptOf(task: Task, request?: string): Prompt {
  const { name } = namesIn(task)
  const { rules, marked, standing, blocks, rulesAfter, budget, talk } = layOut(task)
  const told = [
    ...rules,
    ...marked,
    ...notebookIn(task, budget.notebook),
    ...recapIn(task, budget.recap),
    ...rememberedBefore(talk[0]?.message, task, budget.memories),
  ]
  const said = talk.map(({ message, text }): Said =>
    message.chatRole === 'AI'
      ? { key: 'history', role: 'assistant', text: inItsForm(task, name, text) }
      : { key: 'history', role: 'user', text },
  )
  putBehindReply(said, standing)
  if (request) return { told, said: [...said, spoken({ key: 'currentInput', text: request })] }
  if (said.at(-1)?.role === 'assistant') said.push(spoken({ key: 'history', text: goOn }))
  const last = said.pop()
  if (!last) return { told, said }
  putBehindReply(said, blocks)
  // Remarks that change with each message stand late: a model reads anew all that follows a change.
  const [takenBack, hidden] = [takenBackIn(task), hiddenIn(task)]
  const lore = loreIn(task, budget.lore - sizeOf([...takenBack, ...hidden]))
  const current: Said = { ...last, key: 'currentInput' }
  return {
    told,
    said: [
      ...said,
      ...[...lore, ...takenBack].map(spoken),
      current,
      // Secrets never come last: small models go on from what they read last, and would tell them.
      ...[...hidden, ...rulesAfter].map(spoken),
    ],
  }
}

/** A model goes by what it seems to have written last. */
function putBehindReply(said: Said[], sections: Section[]) {
  const reply = said.findLastIndex(({ role }) => role === 'assistant')
  said.splice(reply + 1, 0, ...sections.map((one) => ({ ...one, role: 'assistant' as const })))
}

const spoken = (section: Section): Said => ({ ...section, role: 'user' })

/** The first message that the next reply still reads. */
export const firstReadIn = (task: Task): Message | undefined => layOut(task).talk[0]?.message

function layOut(asked: Task) {
  // If the last reply lacks its form, a model would copy nothing but the blocks of mods below it.
  const task = lacksForm(asked) ? withoutCards(asked) : asked
  const blocks = blocksNow(task)
  const rulesAfter = [...standingInstructions(task), ...formReminder(task), ...afterTalk(task)]
  const marked = markedIn(task)
  const others = [
    ...rulesBefore(task, ''),
    ...marked,
    ...blocksNow({ ...task, messages: [] }),
    ...rulesAfter,
  ]
  const rules = rulesBefore(task, endsOf(characterOf(task), roomForCharacter(task, others)))
  const standing = leftOutIn(task)
  const budget = budgetFor(task, [...rules, ...marked, ...standing, ...blocks, ...rulesAfter])
  return { rules, marked, standing, blocks, rulesAfter, budget, talk: talkIn(task, budget.talk) }
}

/** What was told in brackets, and is no part of the story when a model repeats it. */
export const asidesIn = ({ said }: Prompt): string[] => [
  opening.content,
  goOn,
  ...said.filter(({ isAside }) => isAside).map(({ text }) => text),
]

export function questionOf({ told, said }: Prompt): Question {
  const current = said.findIndex(({ key }) => key === 'currentInput')
  const before = said.slice(0, current)
  // All in one message: if others have to be left out, the user’s last words keep their rules.
  const now = said.slice(current).map(({ text }) => text)
  return {
    system: told.map(({ text }) => text).join('\n\n'),
    messages: [
      ...alternating(before.map(({ role, text }) => ({ role, content: text }))),
      { role: 'user', content: now.join('\n\n') },
    ],
  }
}
