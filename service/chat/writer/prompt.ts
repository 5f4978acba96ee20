import { isGameRole } from '@/chat/guest/games'
import type { SegmentKey } from '@/chat/session/breakdown/report'
import { wordsIn } from '../../frame/words'
import { sizeOfLine } from '../../model/context'
import type { Line, Question } from '../../model/languageModel'
import { beginningOf } from '../../model/tokens'
import type { Message } from '../message'
import { formRule, inItsForm } from './forms'
import { afterTalk, beforeTalk, rememberedWith } from './mods'
import { namesIn } from './names'
import { recapPrompt } from './recapPrompt'
import { settingsSections } from './settingsSections'
import { spokenLanguage } from './spokenLanguage'
import { partOfAsides, recapIn, talkOf } from './talk'
import type { Task } from './writer'

/** A part of what a model reads. Its key is that of the prompt breakdown, which counts it. */
export interface Section {
  key: SegmentKey
  text: string
}

/** All that a model reads for one reply: what it is told, then what was said. */
export interface Prompt {
  told: Section[]
  said: Said[]
}

type Said = Section & Pick<Line, 'role'>

/** What seldom changes comes first, since a model reads an unchanged beginning faster. */
const readingOrder: SegmentKey[] = [
  'system',
  'roleCard',
  'mod',
  'userProfile',
  'directive',
  'summary',
]

/** What the talk brings to mind changes often, and stands beside the last message. */
const asideOrder: SegmentKey[] = ['notepad', 'worldbook', 'memory']

const goOn = '(Go on from there.)'

/** With a request, the model is asked for that in place of a reply. */
export function promptOf(task: Task, request?: string): Prompt {
  if (task.isRecap) return recapPrompt(task)
  const { mods = [] } = task
  const { name } = namesIn(task)
  const told = toldTo(task)
  const rulesAfter = afterTalk(task)
  const said = talkOf(task, [...told, ...rulesAfter]).read.map(
    ({ chatRole, chatMessage }): Said => {
      const text = rememberedWith(mods, chatMessage)
      return chatRole === 'AI'
        ? { key: 'history', role: 'assistant', text: inItsForm(task, name, text) }
        : { key: 'history', role: 'user', text }
    },
  )
  if (request) return { told, said: [...said, spoken({ key: 'currentInput', text: request })] }
  if (said.at(-1)?.role === 'assistant') said.push(spoken({ key: 'history', text: goOn }))
  const last = said.pop()
  if (!last) return { told, said }
  const current: Said = { ...last, key: 'currentInput' }
  return {
    told,
    said: [...said, ...asidesOf(task).map(spoken), current, ...rulesAfter.map(spoken)],
  }
}

const spoken = (section: Section): Said => ({ ...section, role: 'user' })

/** What the next reply no longer reads, and no recap tells of. */
export const forgottenIn = (task: Task): Message[] =>
  talkOf(task, [...toldTo(task), ...afterTalk(task)]).forgotten

function toldTo(task: Task): Section[] {
  const { role, language, userName, sections = [], mods = [] } = task
  const { name, user } = namesIn(task)
  const others = userName ? `${userName}, the user` : user
  const character = wordsIn(language, role.roleDetailDesc)
  const told: Section[] = [
    {
      key: 'system',
      text: `You are ${name}, and play everybody but ${others}. Never write what ${user} says, thinks or does. Answer what was said, let something happen, and leave the next step open.`,
    },
    { key: 'system', text: languageRule(task) },
    { key: 'system', text: formRule(task) },
    { key: 'system', text: gameRule(task) },
    { key: 'roleCard', text: character.trim() && `About ${name}:\n${character}` },
    ...settingsSections(task),
    ...beforeTalk(mods),
    ...sections,
    { key: 'summary', text: recapIn(task) },
  ]
  return inOrder(told, readingOrder)
}

/** The sections of these keys that say something. */
const inOrder = (sections: Section[], order: SegmentKey[]) =>
  order.flatMap((key) => sections.filter((one) => one.key === key && one.text.trim()))

/** What a model is taken to hold that doesn’t tell. */
const usualContext = 8192

/** What the talk brings to mind, as far as there is room for it: it is read anew each time. */
function asidesOf({ sections = [], memories = [], holds = usualContext }: Task): Section[] {
  const remembered = memories.map((text): Section => ({
    key: 'memory',
    text: `You remember: ${text}`,
  }))
  let left = holds * partOfAsides
  return inOrder([...sections, ...remembered], asideOrder).flatMap(({ key, text }) => {
    const told = beginningOf(text, left)
    left -= sizeOfLine(told)
    return told ? [{ key, text: `(${told})` }] : []
  })
}

export const questionOf = ({ told, said }: Prompt): Question => ({
  system: told.map(({ text }) => text).join('\n\n'),
  messages: said.map(({ role, text }) => ({ role, content: text })),
})

/** The app counts the games that were played to their end, and knows it by these words. */
const gameRule = ({ role, language }: Task) =>
  isGameRole({
    roleName: wordsIn(language, role.roleName),
    roleDesc: wordsIn(language, role.roleDesc),
  })
    ? 'When a game is played, say “Game Over” once it is won or lost, and never before.'
    : ''

/** Letters tell these languages, and no others. */
const surelyKnown = { 'zh-Hans': 'Chinese', ja: 'Japanese', ko: 'Korean' }

function languageRule(task: Task): string {
  const { user } = namesIn(task)
  const spoken = spokenLanguage(task)
  const known = spoken === 'en' ? `the language ${user} writes in` : surelyKnown[spoken]
  // The app itself shows it in the Traditional script.
  const script = spoken === 'zh-Hans' && task.language === 'zh-Hant' ? 'Simplified ' : ''
  return `Write in ${script}${known}, unless the character or ${user} asks for another.`
}
